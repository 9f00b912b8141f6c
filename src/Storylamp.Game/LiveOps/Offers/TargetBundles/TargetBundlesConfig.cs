namespace Storylamp.Game.LiveOps.Offers;

public sealed class TargetBundlesConfig
{
    /// <summary>The lowest rung first.</summary>
    public TargetBundlePackVO[] packs = [];
}
