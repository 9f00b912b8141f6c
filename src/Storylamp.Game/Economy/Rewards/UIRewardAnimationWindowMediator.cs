/*
 * Runs one showing of a reward window, from Show to Close. Show puts the window on the stack,
 * starts the flight and waits for it on the host's loop; the flight's end or a skip leads to
 * Close, which hides the window and reports back. SetStartPositions must come before Show, and
 * Close clears what it set.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>One of the <see cref="RewardWindows"/>.</summary>
[DontGenerateFacadeExtension]
public sealed class UIRewardAnimationWindowMediator(RewardType type, UIRewardAnimationWindow window, IFacade facade)
    : UIWindowMediator(RewardWindows.MediatorOf(type), facade), IRewardAnimation
{
    private Action? _onFinished;
    private Task? _flight;

    public UIRewardAnimationWindow window { get; } = window;

    public override void OnRegister()
    {
        base.OnRegister();
        window.Skipped += () => Close();
    }

    public void SetStartPositions(Control picture, Control amount) => window.StartPositions = (picture, amount);

    public void Show(int oldValue, int newValue, Action? onFinished)
    {
        // A reward that still flies has arrived.
        Finish();
        _onFinished = onFinished;
        SetBarClear(true);
        // Read before this window joins the stack, or it could count as an open window itself.
        window.IsQuiet = facade.FindUIStoryMediator() != null && !facade.GetCurrentClosableWindowStackProxy().HasSomeWindow;
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        window.IsVisible = true;
        window.PutOnTop();
        facade.GetSoundEffectsMediator().Play("reward");
        // Diamonds not yet seen are left out of both ends: 50 to 80 with 10 unseen counts from 40
        // to 70.
        var unseen = type == RewardType.Diamonds ? facade.GetPlayerMonetaryDataProxy().unseenDiamonds : 0;
        var flight = _flight = window.Play(Math.Max(oldValue - unseen, 0), Math.Max(newValue - unseen, 0));
        facade.host.Loop.Start(async () =>
        {
            await flight;
            // A flight that a later Show has replaced, or Close has cleared, must not close the
            // window.
            if (_flight == flight)
                Close();
        });
    }

    public override void Close(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        _flight = null;
        window.Abort();
        window.IsVisible = false;
        window.StartPositions = null;
        SetBarClear(false);
        Finish();
        onComplete?.Invoke();
    }

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove()
    {
        window.Destroy();
        Finish();
    }

    private void SetBarClear(bool isClear) => facade.FindTopMenuPanelMediator()?.SetClear(isClear);

    /// <summary>
    /// The field is emptied before the call, so a callback that leads back here does not run twice.
    /// </summary>
    private void Finish()
    {
        var onFinished = _onFinished;
        _onFinished = null;
        onFinished?.Invoke();
    }
}
