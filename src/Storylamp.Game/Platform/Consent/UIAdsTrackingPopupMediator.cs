using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Tells what the question about advertising, which comes next, is for.</summary>
public sealed class UIAdsTrackingPopupMediator(UIAdsTrackingPopup window, IFacade facade)
    : ClosableWindowMediator<UIAdsTrackingPopup>(Name, window, facade)
{
    public const string Name = "UIAdsTrackingPopupMediator";

    private TaskCompletionSource _closed = new();

    /// <summary>Ends when the player has read it and the window is gone.</summary>
    public Task ShowAndWait()
    {
        _closed = new TaskCompletionSource();
        Show();
        return _closed.Task;
    }

    public override void Close(Action? onComplete = null) => base.Close(() =>
    {
        onComplete?.Invoke();
        _closed.TrySetResult();
    });
}
