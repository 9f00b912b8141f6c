/*
 * Sets the ids of the quick video button and turns a reward type into its picture, with the video
 * mark on.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIQuickTimeEventButton")]
public sealed class UIQuickTimeEventButton() : QuickPrizeButton("quick_video", "watch")
{
    public override IMediator GetMediator(IFacade facade) => new UIQuickTimeEventButtonMediator(this, facade);

    public void ShowPrize(RewardType prize) => ShowPrize(RewardPictures.Of(prize, this), hasVideo: true, "#quick_video_watch");
}
