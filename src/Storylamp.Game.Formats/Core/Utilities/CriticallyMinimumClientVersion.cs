namespace Storylamp.Game.Core;

/// <summary>The lowest version of the game that the published content works with.</summary>
public sealed class CriticallyMinimumClientVersion
{
    public Version version;
}
