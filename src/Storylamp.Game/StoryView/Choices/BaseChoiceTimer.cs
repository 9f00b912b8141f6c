using Avalonia.Controls;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Shows how the time for a choice runs out.</summary>
public abstract class BaseChoiceTimer : UserControl
{
    /// <summary>Whether the time stands still, since the player cannot see the choices, or has not heard all of them yet.</summary>
    protected bool IsPaused => TopLevel.GetTopLevel(this) is Window { WindowState: WindowState.Minimized } || (GameView.GetFacade(this) is { } facade
        && (facade.HasProxy(UserClosetIsOpenedMetaProxy.Name) || facade.GetCurrentClosableWindowStackProxy().HasSomeWindow || this.IsBeingSpoken()));

    /// <summary>Shows the whole time, before it runs.</summary>
    public abstract void PrepareAnimation();

    /// <param name="duration">In seconds.</param>
    /// <param name="onComplete">Runs when the time is up, unless the animation is interrupted.</param>
    public abstract void StartAnimation(double duration, Action onComplete);

    public abstract void InterruptAnimation();

    public virtual void Show() => IsVisible = true;

    public virtual void Hide() => IsVisible = false;
}
