/*
 * Shows the festival's promo texts with a sound, and leads on to the window that fits its state.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Announces the festival to who meets it for the first time.</summary>
public sealed class UINovelPromoWindowMediator : ClosableWindowMediator<UINovelPromoWindow>
{
    public const string Name = "UINovelPromoWindowMediator";

    public UINovelPromoWindowMediator(UINovelPromoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        // Sent from the callback of Close, so the next window is asked for as part of closing this
        // one.
        window.MainButton.Click += (_, _) => Close(() => SendNotification(OpenNovelFestivalInfoCommand.Name));
    }

    public override void Show(Action? onShown = null)
    {
        // Without a festival neither window nor sound comes, and onShown is not called.
        if (facade.GetNovelFestivalProxy().novelFestival is not { } festival)
            return;
        window.ShowTexts(
            festival.config.promoHeader.OrDefault("#festival_title"), festival.config.promoDescription.OrDefault("#festival_promo"), facade);
        window.Light.animationDelay = festival.config.animationStartDelay;
        base.Show(onShown);
        facade.GetSoundEffectsMediator().Play("festival");
    }
}
