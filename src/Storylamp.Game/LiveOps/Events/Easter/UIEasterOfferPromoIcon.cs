using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The basket of the egg hunt. It glows while a reward waits.</summary>
[WindowTemplate("UIEasterOfferPromoIcon")]
public sealed class UIEasterOfferPromoIcon() : OfferButton("egg_hunt_icon", OfferPalette.Meadow, "EggBasketPicture", "#egg_hunt_title")
{
    public override IMediator GetMediator(IFacade facade) => new UIEasterOfferPromoIconMediator(this, facade);

    public void AnimateGlow(bool isGlowing) => Glow.SetGlowing(isGlowing);
}
