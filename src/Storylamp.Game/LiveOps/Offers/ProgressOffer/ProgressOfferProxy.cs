namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The offer whose rewards open with the chapters read.</summary>
[Inactive]
public sealed class ProgressOfferProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "ProgressOfferProxy";

    public void TryToIncreaseChaptersCounter()
    {
    }
}
