/*
 * Runs the agreement window: two buttons open the legal pages, and only OK closes it. Show keeps
 * the caller's callback until Close has finished, which is how QeltController learns of the
 * agreement.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

public sealed class GdprWindowMediator : ClosableWindowMediator<GdprWindow>
{
    public const string Name = "GdprWindowMediator";

    private Action? _onClose;

    public GdprWindowMediator(GdprWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.okButton.Click += (_, _) => Close();
        window.termsButton.Click += (_, _) => facade.host.Pages.OpenOwn("terms");
        window.privacyPolicyButton.Click += (_, _) => facade.host.Pages.OpenOwn("privacy");
    }

    /// <param name="onClose">Called when the player has agreed and the window is gone.</param>
    public new void Show(Action onClose)
    {
        _onClose = onClose;
        base.Show();
    }

    /// <summary>Only the button agrees; "back" does not.</summary>
    public override bool CanCloseNow() => false;

    public override void Close(Action? onComplete = null) => base.Close(() =>
    {
        onComplete?.Invoke();
        var onClose = _onClose;
        // Cleared before the call, so that a second Close cannot run it again; QeltController
        // passes SetResult, which throws when called twice.
        _onClose = null;
        onClose?.Invoke();
    });
}
