namespace Storylamp.Game.LiveOps.Events;

/// <summary>A wheel with prizes, free once a day.</summary>
[Inactive]
public sealed class WheelOfFortuneProxy : StorageFileProxy<WheelOfFortuneVo>
{
    public const string Name = "WheelOfFortuneProxy";

    public WheelOfFortuneProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("whllffrtn");

    public void SetPaidSpinAvailable()
    {
    }

    protected override WheelOfFortuneVo GetDefault() => new();
}
