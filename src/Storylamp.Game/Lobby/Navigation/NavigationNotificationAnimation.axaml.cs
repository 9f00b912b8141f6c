/*
 * Draws a count and, while asked to, repeats a ring that grows and fades. ShowCount sets both, and
 * the running tween itself serves as the flag for flashing.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Lobby;

/// <summary>A badge that sends out a ring now and then, until the player has looked.</summary>
public sealed partial class NavigationNotificationAnimation : UserControl
{
    private const double Pause = 1.5;
    private const double FlashTime = 0.7;
    private const double FlashSize = 3;
    private const double FlashOpacity = 0.7;

    private Tween? _loop;

    public NavigationNotificationAnimation() => InitializeComponent();

    public bool IsFlashing => _loop != null;

    /// <summary>Shows how much waits behind the tab; nothing for 0.</summary>
    public void ShowCount(int count, bool isFlashing)
    {
        IsVisible = count > 0;
        Count.Text = $"{count}";
        SetFlashLoopAnimationActive(count > 0 && isFlashing);
    }

    private void SetFlashLoopAnimationActive(bool active)
    {
        // A repeated call with the same state leaves the tween alone, so refreshing the badges
        // does not restart the ring.
        if (active == IsFlashing)
            return;
        _loop?.Kill();
        _loop = null;
        Flash.Opacity = 0;
        if (!active)
            return;
        _loop = this.Tweens().Between(0, Pause + FlashTime, Pause + FlashTime, Show).Ease(Ease.Linear).Loop().Unscaled();

        void Show(double time)
        {
            // Up to 1.5 seconds way is 0, and the ring rests at scale 1 and opacity 0.7. At 2.2
            // seconds way is 1, with scale 3 and opacity 0.
            var way = Ease.OutSine(Math.Max(0, time - Pause) / FlashTime);
            Flash.Opacity = FlashOpacity * (1 - way);
            Pose.Of(Flash).Scale = 1 + (FlashSize - 1) * way;
        }
    }
}
