namespace Storylamp.Game.Operator;

/// <summary>Where a value of the remote configuration came from.</summary>
public enum ConfigValueSource
{
    /// <summary>Nobody knows the key.</summary>
    Static,
    Remote,
    Default,
}
