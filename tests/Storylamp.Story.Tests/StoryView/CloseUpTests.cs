/*
 * Checks that a close-up of a speaker shows another face either nearly whole or hardly at all. It
 * turns the camera position and size that are found back into a rectangle of the picture, and
 * measures how much of each head lies inside it.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class CloseUpTests
{
    /// <summary>Somebody else beside, behind or above who speaks.</summary>
    [Theory]
    [InlineData(1150, 620)]
    [InlineData(1000, 300)]
    [InlineData(820, 250)]
    [InlineData(560, 700)]
    public void Nobody_else_is_cut_in_half(float x, float y)
    {
        var speaker = new PaintedFace { person = "jonah", x = 810, y = 640, height = 300 };
        var other = new PaintedFace { person = "mira", x = x, y = y, height = 300 };
        var view = new BackgroundView { faces = [speaker, other] };

        var (cameraX, cameraY, size) = CloseUp.Find(view, speaker)!.Value;

        var magnified = BackdropView.Magnified(size);
        var (width, height) = (Stage.Units.Width / magnified, Stage.Units.Height / magnified);
        // The camera's offset is scaled by the nearness of the backdrop and added to the corner of
        // a centred view.
        var (left, top) = ((cameraX * BackdropView.Nearness) + ((BackgroundView.PictureWidth - width) / 2), (cameraY * BackdropView.Nearness) + ((BackgroundView.PictureHeight - height) / 2));
        // The share of a head 300 wide that lies in view along one axis. With its middle on the
        // left edge, 150 of 300 are seen, which gives 0.5; a head outside is held at 0.
        double Seen(double middle, double from, double room) => Math.Clamp((Math.Min(middle + 150, from + room) - Math.Max(middle - 150, from)) / 300, 0, 1);
        var share = Seen(other.x, left, width) * Seen(other.y, top, height);
        Assert.True(share is < 0.25 or > 0.75, $"{share:0.00} of a head is seen");
        // The speaker has to be in view as a whole, to two decimals.
        Assert.Equal(1, Seen(speaker.x, left, width) * Seen(speaker.y, top, height), 2);
    }
}
