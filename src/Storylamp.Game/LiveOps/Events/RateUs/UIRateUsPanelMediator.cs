using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Asks once how the player likes the game. Whatever they answer, the chapter's end goes on after it. It stands on no stack:
/// after the end of a chapter an empty one leads to the lobby.
/// </summary>
public sealed class UIRateUsPanelMediator : UIWindowMediator
{
    public const string Name = "UIRateUsPanelMediator";

    /// <summary>Sent with a <see cref="CustomUserCommentDataVO"/>.</summary>
    public const string AnalyticsUserSentCustomReviewEvent = "AnalyticsUserSentCustomReviewEvent";
    public const string AnalyticsUserSkippedCustomReviewEvent = "AnalyticsUserSkippedCustomReviewEvent";

    /// <summary>Sent with the number of stars.</summary>
    public const string AnalyticsUserWentToRatingEvent = "AnalyticsUserWentToRatingEvent";
    public const string AnalyticsUserSkippedRatingEvent = "AnalyticsUserSkippedRatingEvent";
    public const string AnalyticsUserSkippedInitialEvent = "AnalyticsUserSkippedInitialEvent";

    private Action? _fullCompleteCallback;

    public UIRateUsPanelMediator(UIRateUsPanel panel, IFacade facade)
        : base(Name, facade)
    {
        window = panel;
        panel.CloseButton.Click += (_, _) => Close();
        panel.FeedbackButton.Click += (_, _) => HandleSendFeedback();
        panel.ReviewButton.Click += (_, _) => HandleReview();
    }

    public UIRateUsPanel window { get; }

    /// <param name="fullCompleteCallback">Called when the player is through with it.</param>
    public void Show(Action fullCompleteCallback)
    {
        _fullCompleteCallback = fullCompleteCallback;
        window.PutOnTop();
        window.AskAfterTheCurtain();
    }

    /// <summary>The player does not want to say more.</summary>
    public override void Close(Action? onComplete = null)
    {
        window.RatingWindow.FadeOut(false, () =>
        {
            onComplete?.Invoke();
            Complete();
        });
        SendNotification(window.starsSelected switch
        {
            0 => AnalyticsUserSkippedInitialEvent,
            < 4 => AnalyticsUserSkippedCustomReviewEvent,
            _ => AnalyticsUserSkippedRatingEvent,
        });
    }

    public override void OnRemove() => window.Destroy();

    private void HandleSendFeedback()
    {
        SendNotification(
            AnalyticsUserSentCustomReviewEvent, new CustomUserCommentDataVO { message = window.feedback, stars = window.starsSelected });
        window.ShowThankYouPopup(Complete);
    }

    private void HandleReview()
    {
        SendNotification(AnalyticsUserWentToRatingEvent, window.starsSelected);
        facade.host.Pages.OpenOwn("rate");
        window.ShowThankYouPopup(Complete);
    }

    private void Complete()
    {
        window.IsVisible = false;
        // The player may have left the chapter meanwhile.
        if (facade.HasMediator(Name))
            _fullCompleteCallback?.Invoke();
    }
}
