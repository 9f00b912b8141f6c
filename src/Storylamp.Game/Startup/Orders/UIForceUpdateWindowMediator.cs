/*
 * Drives the window that asks for an update: it is shown with a short fade, its button sends the
 * update notification, and closing only hides it. The window itself is destroyed when the mediator
 * is removed, so it can be shown again until then.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

public sealed class UIForceUpdateWindowMediator : UIWindowMediator
{
    public const string Name = "UIForceUpdateWindowMediator";

    private const double FadeSeconds = 0.3;

    private readonly UIForceUpdateWindow _window;

    public UIForceUpdateWindowMediator(UIForceUpdateWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        var canvas = facade.GetCommonCanvasMediator();
        window.window.InsertSizeOffsets(canvas.topOffset, canvas.bottomOffset);
        window.UpdateButton.Click += (_, _) => OnButtonClick();
    }

    public void Show(string newVersion)
    {
        _window.IsVisible = true;
        _window.PutOnTop();
        // Opacity starts at 0 on each showing; otherwise a second one would have nothing to fade.
        _window.canvasGroup.Opacity = 0;
        _window.Tweens().FadeTo(_window.canvasGroup, 1, FadeSeconds).Unscaled();
        _window.text.SetText(newVersion);
    }

    public void OnButtonClick() => SendNotification(UpdateGameCommand.UpdateGame);

    public override void Close(Action? onComplete = null)
    {
        // Hides at once, without a fade, so onComplete runs before this method returns.
        _window.IsVisible = false;
        onComplete?.Invoke();
    }

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove() => _window.Destroy();
}
