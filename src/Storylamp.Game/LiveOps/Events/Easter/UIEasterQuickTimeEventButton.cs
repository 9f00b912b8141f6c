/*
 * Draws the egg that the player can catch: a golden one with its own label when a video belongs to
 * it, a plain one otherwise.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>An egg to be caught.</summary>
[WindowTemplate("UIEasterQuickTimeEventButton")]
public sealed class UIEasterQuickTimeEventButton() : QuickPrizeButton("egg", "catch")
{
    public override IMediator GetMediator(IFacade facade) => new UIEasterQuickTimeEventButtonMediator(this, facade);

    /// <summary>
    /// A resource that is missing or no image arrives at ShowPrize as null.
    /// </summary>
    public void ShowEgg(bool hasVideo) => ShowPrize(
        this.FindResource(hasVideo ? "GoldenEggPicture" : "EggPicture") as IImage, hasVideo, hasVideo ? "#egg_catch_with_video" : "#egg_catch");
}
