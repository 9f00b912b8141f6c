using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Hands the icon of an offer to the column, keeps its countdown going, and goes with the offer. A derived class says when the
/// offer runs and calls <see cref="Show"/>.
/// </summary>
public abstract class OfferButtonMediator : UIWindowMediator
{
    private readonly ActivePromotionDataVO _promotion;

    protected OfferButtonMediator(string name, OfferButton button, IFacade facade)
        : base(name, facade)
    {
        this.button = button;
        button.IsVisible = false;
        button.Button.Click += (_, _) => Open();
        _promotion = new ActivePromotionDataVO { promotionId = name, icon = button, onShown = OnShown };
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (button.IsEffectivelyVisible)
                button.RefreshTimer(timeLeft);
        });
        On(LobbyShownAfterLaunchOrChapterCommand.Name, () =>
        {
            if (!isActive)
                return;
            button.ResetBlink();
            button.Blink();
        });
        On(LoadChapterContentsCommand.OnChapterLoadingCompleted, button.ResetBlink);
    }

    public OfferButton button { get; }

    protected abstract bool isActive { get; }

    protected abstract DateTime startDate { get; }

    protected abstract TimeSpan timeLeft { get; }

    public override void Close(Action? onComplete = null)
    {
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, mediatorName);
        onComplete?.Invoke();
    }

    public override void OnRemove() => button.Destroy();

    /// <summary>What a tap on the icon does.</summary>
    protected abstract void Open();

    protected void Show()
    {
        button.RefreshTimer(timeLeft);
        _promotion.startTime = startDate;
        SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, _promotion);
    }

    private void OnShown(bool isNew)
    {
        if (isNew)
            button.Blink();
        else if (!isActive)
            facade.RemoveMediatorIfExists(mediatorName);
    }
}
