namespace Storylamp.Game.LiveOps.Offers;

public sealed class TargetBundlesConfig
{
    /// <summary>The lowest rung first; null is one that cannot be sold.</summary>
    public TargetBundlePackVO?[] packs = [];
}
