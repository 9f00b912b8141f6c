/*
 * Keeps the lobby icon in step with the festival. Each second, and after a purchase, Refresh sets
 * the timer's visibility or, once the festival is no longer active, removes this mediator.
 * OnRemove then takes the icon off the panel.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The festival among the lobby's icons, with the time of what is sold now.</summary>
public sealed class UINovellFestivallButtonMediator : OfferButtonMediator
{
    public const string Name = "UINovellFestivallButtonMediator";

    private readonly UINovellFestivallButton _button;
    /// <summary>
    /// When this mediator was made, by the server's clock; it serves as the icon's start date.
    /// </summary>
    private readonly DateTime _shownSince;

    public UINovellFestivallButtonMediator(UINovellFestivallButton button, IFacade facade)
        : base(Name, button, facade)
    {
        _button = button;
        _shownSince = facade.GetTimeServerProxy().GetUtcDateNow();
        OnAny(Refresh, TickerCommand.OneSecondHasPassed, NovelFestivalProxy.NovelOfferPurchased);
    }

    protected override bool isActive => Festival.IsFestivalActive();

    protected override DateTime startDate => _shownSince;

    /// <summary>
    /// Asks in the same order as OpenNovelFestivalInfoCommand, so the time belongs to the offer
    /// that a tap opens. Zero means that nothing is sold now, which hides the timer but keeps the
    /// icon.
    /// </summary>
    protected override TimeSpan timeLeft =>
        Festival.IsDiscountAvailable() ? Festival.GetDiscountOfferTimeLeft()
        : Festival.IsSpecialOfferAvailable() ? Festival.GetSpecialOfferTimeLeft()
        : TimeSpan.Zero;

    private NovelFestivalProxy Festival => facade.GetNovelFestivalProxy();

    public override void OnRegister()
    {
        base.OnRegister();
        Refresh();
        Show();
    }

    public override void OnRemove()
    {
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, Name);
        base.OnRemove();
    }

    protected override void Open() => SendNotification(OpenNovelFestivalInfoCommand.Name);

    private void Refresh()
    {
        if (isActive)
            _button.SetTimerVisible(timeLeft > TimeSpan.Zero);
        else
            facade.RemoveMediatorIfExists(Name);
    }
}
