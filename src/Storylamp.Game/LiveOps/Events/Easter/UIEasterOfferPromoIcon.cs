using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The basket of the egg hunt. It glows while a reward waits.</summary>
[WindowTemplate("UIEasterOfferPromoIcon")]
public sealed class UIEasterOfferPromoIcon() : OfferButton("egg_hunt_icon", OfferPalette.Meadow, "EggBasketPicture", "#egg_hunt_title")
{
    private const double GlowTime = 2;

    private bool _isGlowing;

    public override IMediator GetMediator(IFacade facade) => new UIEasterOfferPromoIconMediator(this, facade);

    public void AnimateGlow(bool isGlowing)
    {
        if (isGlowing == _isGlowing)
            return;
        _isGlowing = isGlowing;
        this.Tweens().Kill(Glow);
        Glow.Opacity = 0;
        if (isGlowing)
            this.Tweens().FadeTo(Glow, 1, GlowTime).Yoyo(-1);
    }
}
