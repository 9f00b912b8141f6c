namespace Storylamp.Game.Operator;

/// <summary>The outside service that hands out configuration values by key.</summary>
public interface IRemoteConfigService
{
    /// <summary>All values that the operator set, as texts.</summary>
    Task<IReadOnlyDictionary<string, string>> FetchAsync();

    /// <summary>Whether it is so near that it is asked at every start.</summary>
    bool isAtHand => false;
}
