using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>
/// Stands around the content of a window and shows and hides that window. "The window" is the <see cref="UIWindow"/>
/// whose content this is; anywhere else it is this part alone.
/// </summary>
public abstract class ClosableWindow : Decorator
{
    protected Control window => Parent as UIWindow ?? (Control)this;

    public abstract void FadeInWithoutAnimation();

    public abstract void FadeIn(Action? onComplete);

    public abstract void FadeOut(bool isInstant, Action? onComplete);

    public virtual void FadeOut() => FadeOut(false, null);

    public void FadeIn() => FadeIn(null);
}
