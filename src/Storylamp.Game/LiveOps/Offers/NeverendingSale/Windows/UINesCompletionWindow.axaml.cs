/*
 * Animates the envelope of the window that ends the sale: Open lets it pop up and then bob without
 * end, Shrink makes it vanish.
 */
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UINesCompletionWindow")]
public sealed partial class UINesCompletionWindow : UIWindow
{
    public UINesCompletionWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UINesCompletionWindowMediator(this, facade);

    public void Open()
    {
        var tweens = this.Tweens();
        // An earlier opening may have left the endless bobbing running, which would fight the new
        // tweens over the pose.
        tweens.Kill(Envelope);
        Pose.Of(Envelope).Reset();
        Pose.Of(Envelope).Scale = 0.5;
        tweens.ScaleTo(Envelope, 1, 0.5).Ease(Ease.OutBack).OnComplete(
            () => tweens.MoveYTo(Envelope, -14, 1.6).Ease(Ease.InOutSine).Yoyo(-1));
    }

    /// <summary>
    /// The task ends with the tween, so a caller can await it before hiding the window.
    /// </summary>
    public Task Shrink()
    {
        this.Tweens().Kill(Envelope);
        return this.Tweens().ScaleTo(Envelope, 0, 0.15).Ended;
    }
}
