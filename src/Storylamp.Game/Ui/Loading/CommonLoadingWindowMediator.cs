/*
 * Drives a loading window from notifications: progress moves its bar, and a language refresh
 * renews its texts. SetActive shows and hides it; showing zeroes the bar and starts WelcomeAsync,
 * which waits for the localized texts and then lets RefreshTexts set the loading text and start
 * the tip loop. Hiding cancels that loop through _tips, which holds the token source of the latest
 * one.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>What all loading windows do: follow the progress, show tips, and tell the game when they come and go.</summary>
public abstract class CommonLoadingWindowMediator : UIWindowMediator
{
    /// <summary>Seconds of real time between two tips.</summary>
    public const double TipsChangeDelay = 5;

    /// <summary>Most of what loads is there by then, and needs no words.</summary>
    private const double SecondsUntilTold = 1.5;

    public const string LoadscreenShown = "CommonLoadingWindowMediator.LoadscreenShown";
    public const string LoadscreenHidden = "CommonLoadingWindowMediator.LoadscreenHidden";

    private CancellationTokenSource? _tips;

    protected CommonLoadingWindowMediator(string name, UILoadingWindow window, IFacade facade)
        : base(name, facade)
    {
        _window = window;
        OnWhileShown(LoadingProgressTrackerProxy.ChangeLoadingProgress, SetTargetProgress);
        OnWhileShown(LoadingProgressTrackerProxy.ChangeLoadingProgressImmediately, ForceSetProgress);
        OnWhileShown(ResourcesLocalizationProxy.LocalizationRefreshedEvent, _ => RefreshTexts());
    }

    protected UILoadingWindow _window { get; }

    private ResourcesLocalizationProxy texts => facade.GetResourcesLocalizationProxy();

    /// <summary>Shows or hides the window. Showing one that is shown already starts its bar anew.</summary>
    public void SetActive(bool isActive)
    {
        // Compared before IsVisible is set, so the promotions lock is sent only on a change;
        // showing twice locks once.
        if (isActive != _window.IsVisible)
            AnnounceLock(isActive);
        _window.IsVisible = isActive;
        if (isActive)
        {
            ResetLoadingProgress();
            facade.host.Loop.Start(WelcomeAsync);
            return;
        }
        SendNotification(LoadscreenHidden);
        _window.SetTipText("");
        _tips?.Cancel();
    }

    /// <summary>
    /// Needs the refresh because the bar redraws itself only while it moves, and the percentage
    /// appears or vanishes with this text.
    /// </summary>
    public void SetLoadingText(string text)
    {
        _window.loadingText = text;
        _window.RefreshLoadingWindow();
    }

    /// <summary>
    /// The body must be a boxed float; a double or an int fails the cast. The bar then climbs 0.01
    /// a frame, so 0 to 0.5 takes about 50 frames, and a target below the current progress leaves
    /// it standing.
    /// </summary>
    public void SetTargetProgress(object? body) => _window.targetProgress = (float)body!;

    public void ForceSetProgress(object? body)
    {
        _window.currentProgress = _window.targetProgress = (float)body!;
        _window.RefreshLoadingWindow();
    }

    public void ResetLoadingProgress() => ForceSetProgress(0f);

    public void TranslateTextLoading() => SetLoadingText(texts.GetLocalizedStringOrEmpty("#loading"));

    public override void Close(Action? onComplete = null) => SetActive(false);

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove()
    {
        _tips?.Cancel();
        _window.Destroy();
    }

    private void AnnounceLock(bool isShown)
    {
        if (isShown)
            SendNotification(ActivePromotionsPanelMediator.ShowLockedSequence, new ActivePromotionDataVO { promotionId = mediatorName });
        else
            SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, true);
    }

    private async Task WelcomeAsync()
    {
        SendNotification(LoadscreenShown);
        if (!texts.isInitialized)
            await facade.host.Loop.Until(() => texts.isInitialized);
        // The window may have been hidden during the wait; tips started then would run on after
        // the hiding that should cancel them.
        if (_window.IsVisible)
            RefreshTexts();
    }

    private void RefreshTexts()
    {
        Localized.Refresh(_window);
        TranslateTextLoading();
        // Ends the loop of an earlier showing or language, so two never change the tip in turns.
        _tips?.Cancel();
        _tips = new CancellationTokenSource();
        var cancel = _tips.Token;
        facade.host.Loop.Start(() => ShowTipsAsync(cancel));
    }

    private async Task ShowTipsAsync(CancellationToken cancel)
    {
        while (true)
        {
            ShowRandomTip();
            // The tip comes at 0 seconds, the announcement at 1.5, the next tip 3.5 later at 5.
            // The loop has no exit of its own and relies on a cancelled wait to end it.
            await facade.host.Loop.RealSeconds(SecondsUntilTold, cancel);
            TellProgress();
            await facade.host.Loop.RealSeconds(TipsChangeDelay - SecondsUntilTold, cancel);
        }
    }

    /// <summary>Says with each tip that the game still loads, unless something else has come before it.</summary>
    private void TellProgress()
    {
        if (FrontPage.Find(facade.host.Canvas).Window == _window)
            _window.Announce($"{_window.loadingText}: {_window.textLoading.Text}\n{_window.textTip.Text}");
    }

    private void ShowRandomTip()
    {
        if (texts.GetLocalizedTips() is { Length: > 0 } tips)
            _window.SetTipText(tips[Random.Shared.Next(tips.Length)]);
    }

    /// <summary>
    /// What arrives while the window or a parent is hidden is dropped, not kept for later.
    /// </summary>
    private void OnWhileShown(string notification, Action<object?> handle) => On(notification, heard =>
    {
        if (_window.IsEffectivelyVisible)
            handle(heard.body);
    });
}
