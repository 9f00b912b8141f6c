/*
 * Shows one message at a time: a new one replaces the text at once and starts the slide again from
 * above, without waiting for the last to end.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

/// <summary>Slides a short message in from above, lets it be read, and slides it out again.</summary>
public sealed partial class AnimatedNotificationPanel : UserControl
{
    public const double NotificationFadeDuration = 0.35;
    public const double NotificationShowTime = 2.5;

    private const double HiddenY = -320;

    public AnimatedNotificationPanel() => InitializeComponent();

    public void FadeIn(string message)
    {
        Message.SetText(message);
        this.Announce(message);
        IsVisible = true;
        var tweens = this.Tweens();
        tweens.Kill(this);
        Pose.Of(this).Y = HiddenY;
        // Takes 0.35 + 2.5 + 0.35 = 3.2 seconds in all, then hides the panel. On(this) ties the
        // sequence to the panel, so that the Kill above reaches it when the next message comes
        // early.
        tweens.Sequence()
            .Append(tweens.MoveYTo(this, 0, NotificationFadeDuration).Ease(Ease.OutBack))
            .AppendInterval(NotificationShowTime)
            .Append(tweens.MoveYTo(this, HiddenY, NotificationFadeDuration).Ease(Ease.InBack))
            .On(this)
            .OnComplete(() => IsVisible = false);
    }
}
