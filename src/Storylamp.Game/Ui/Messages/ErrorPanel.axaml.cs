/*
 * Shows and hides an error by tweening height and opacity together; both directions first kill the
 * panel's running tweens, so that the latest call decides.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

/// <summary>Pops up on a page to tell what went wrong there.</summary>
public sealed partial class ErrorPanel : UserControl
{
    public const double EpFadeDuration = 0.25;

    public ErrorPanel() => InitializeComponent();

    public void FadeIn(string name, string message)
    {
        Header.Text = name;
        Description.Text = message;
        this.Tweens().Kill(this);
        // Starts flat and clear even if the panel is already shown, so a second error pops up
        // anew.
        Opacity = 0;
        Pose.Of(this).ScaleY = 0;
        IsVisible = true;
        this.Tweens().ScaleYTo(this, 1, EpFadeDuration).Ease(Ease.OutBack);
        this.Tweens().FadeTo(this, 1, EpFadeDuration);
    }

    public void FadeOut()
    {
        this.Tweens().Kill(this);
        this.Tweens().ScaleYTo(this, 0, EpFadeDuration).Ease(Ease.InBack);
        // Stays visible until the fade ends, or the shrinking would not be seen.
        this.Tweens().FadeTo(this, 0, EpFadeDuration).OnComplete(() => IsVisible = false);
    }
}
