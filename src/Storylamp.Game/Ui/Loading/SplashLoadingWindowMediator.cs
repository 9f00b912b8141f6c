/*
 * Shows and hides the splash on notifications, which it hears even while hidden. Both show events
 * go through PutOnTopAndActivate, which zeroes the bar, raises the window and then runs the
 * inherited SetActive; ShowSplashEvent can also bring a loading text.
 */
namespace Storylamp.Game.Ui;

public sealed class SplashLoadingWindowMediator : CommonLoadingWindowMediator
{
    public const string Name = "SplashLoadingWindowMediator";

    /// <summary>Shows the splash; a text as body becomes its loading text.</summary>
    public const string ShowSplashEvent = "ShowSplashEvent";

    public const string ShowInitialSplashEvent = "ShowInitialSplashEvent";
    public const string HideSplashEvent = "HideSplashEvent";

    public SplashLoadingWindowMediator(SplashLoadingWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        On(ShowInitialSplashEvent, PutOnTopAndActivate);
        // A body that is not a string becomes null here, and Show then sets no text.
        On(ShowSplashEvent, notification => Show(notification.body as string));
        On(HideSplashEvent, () => SetActive(false));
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

    private void Show(string? text)
    {
        PutOnTopAndActivate();
        if (text != null)
            SetLoadingText(text);
    }
}
