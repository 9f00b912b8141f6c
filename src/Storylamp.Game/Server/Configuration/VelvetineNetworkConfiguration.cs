namespace Storylamp.Game.Server;

/// <param name="addresses">The backend that runs inside the game, or those that the player named.</param>
public sealed class VelvetineNetworkConfiguration(params Uri[] addresses) : INetworkConfiguration
{
    public string project => "storyproject";

    public IReadOnlyList<string> baseConfigServerUrls { get; } =
        [.. addresses.Select(address => address.GetLeftPart(UriPartial.Authority))];

    public bool isBuiltIn { get; init; }
}
