namespace Storylamp.Game.LiveOps.Events;

/// <summary>A quiz in the last days of October, and the coupon that it earns.</summary>
[Inactive]
public sealed class HalloweenProxy : StorageFileProxy<HalloweenVO>
{
    public const string Name = "HalloweenProxy";

    public HalloweenProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("hlw");

    public void OnCouponBought()
    {
    }

    public void OnBookFinished(string fullBookId)
    {
    }

    public void TryToDeactivateByTimer()
    {
    }

    protected override HalloweenVO GetDefault() => new();
}
