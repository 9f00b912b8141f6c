namespace Storylamp.Game.Server;

/// <summary>Where a game begins to look for its servers.</summary>
public interface INetworkConfiguration
{
    string project { get; }

    /// <summary>Scheme and host of each configuration server, without a trailing slash; any of them will do.</summary>
    IReadOnlyList<string> baseConfigServerUrls { get; }

    /// <summary>Whether the server runs inside this very game, for its player alone.</summary>
    bool isBuiltIn { get; }
}
