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
    private bool _isOffered;

    protected OfferButtonMediator(string name, OfferButton button, IFacade facade)
        : base(name, facade)
    {
        this.button = button;
        button.IsVisible = false;
        button.Button.Click += (_, _) => Open();
        promotion = new ActivePromotionDataVO { promotionId = name, icon = button, onShown = OnShown };
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (button.IsEffectivelyVisible)
                RefreshTimer();
        });
        On(LobbyShownAfterLaunchOrChapterCommand.Name, () =>
        {
            if (!isActive)
            {
                // The player may have other progress since the lobby was left.
                if (_isOffered)
                    Close();
                return;
            }
            button.ResetBlink();
            button.Blink();
        });
        On(LoadChapterContentsCommand.OnChapterLoadingCompleted, button.ResetBlink);
    }

    public OfferButton button { get; }

    /// <summary>What the column is told; a derived class may say there over which windows the icon is seen.</summary>
    protected ActivePromotionDataVO promotion { get; }

    protected abstract bool isActive { get; }

    protected abstract DateTime startDate { get; }

    protected abstract TimeSpan timeLeft { get; }

    public override void Close(Action? onComplete = null)
    {
        _isOffered = false;
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, promotion.promotionId);
        onComplete?.Invoke();
    }

    public override void OnRemove() => button.Destroy();

    /// <summary>What a tap on the icon does.</summary>
    protected abstract void Open();

    protected void Show()
    {
        _isOffered = true;
        RefreshTimer();
        promotion.startTime = startDate;
        SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, promotion);
    }

    protected virtual string Write(TimeSpan left) => left.ConvertToShortTimerText();

    private void RefreshTimer()
    {
        if (timeLeft > TimeSpan.Zero)
            button.SetTimer(Write(timeLeft));
    }

    private void OnShown(bool isNew)
    {
        if (isNew)
            button.Blink();
        else if (!isActive)
            facade.RemoveMediatorIfExists(mediatorName);
    }
}
