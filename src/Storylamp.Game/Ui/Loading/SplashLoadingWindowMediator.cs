namespace Storylamp.Game.Ui;

public sealed class SplashLoadingWindowMediator(SplashLoadingWindow window, IFacade facade)
    : CommonLoadingWindowMediator(Name, window, facade)
{
    public const string Name = "SplashLoadingWindowMediator";

    /// <summary>Shows the splash; a text as body becomes its loading text.</summary>
    public const string ShowSplashEvent = "ShowSplashEvent";

    public const string ShowInitialSplashEvent = "ShowInitialSplashEvent";
    public const string HideSplashEvent = "HideSplashEvent";

    public override IReadOnlyList<string> ListNotificationInterests() =>
        [ShowInitialSplashEvent, ShowSplashEvent, HideSplashEvent, .. LoadingNotificationsInterests];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.name)
        {
            case ShowInitialSplashEvent:
                PutOnTopAndActivate();
                break;
            case ShowSplashEvent:
                PutOnTopAndActivate();
                if (notification.body is string text)
                    SetLoadingText(text);
                break;
            case HideSplashEvent:
                SetActive(false);
                break;
        }
    }

    /// <summary>Starts the bar anew and draws the splash over its siblings.</summary>
    public void PutOnTop()
    {
        ResetLoadingProgress();
        _window.PutOnTop();
    }

    public void PutOnTopAndActivate()
    {
        PutOnTop();
        SetActive(true);
    }

    public SplashLoadingWindow? GetWindow() => _window as SplashLoadingWindow;
}
