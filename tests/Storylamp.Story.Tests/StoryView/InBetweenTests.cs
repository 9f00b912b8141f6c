/*
 * Checks InBetween.Find, which compares two background drawings and gives either a soft way from
 * one to the other or null for a cut. A way needs the same people and hands in both, neither moved
 * nor resized too far. It then yields pushes for the old and the new drawing that bring the eyes
 * of each person to one place at the same share.
 */
using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class InBetweenTests
{
    private readonly BackgroundView _last = new() { faces = [Face("mira", 500, 600, 300), Face("player", 1000, 550, 320)] };

    [Theory]
    [InlineData(0)]
    [InlineData(0.3)]
    [InlineData(1)]
    public void Heads_of_both_drawings_are_at_one_place_on_their_whole_way(double share)
    {
        var (mira, player) = (Face("mira", 470, 580, 290), Face("player", 1080, 590, 340));

        // The new drawing lists its faces the other way round, so they have to be matched by
        // person, while the pushes come in the old drawing's order.
        var between = InBetween.Find(_last, new BackgroundView { faces = [player, mira] })!;

        (double, double)[] expected = [(500 - (30 * share), 600 - (20 * share)), (1000 + (80 * share), 550 + (40 * share))];
        // At share 0.3 both drawings must have Mira's eyes at (491, 594) and the player's at
        // (1024, 562).
        Assert.Equal(expected, EyesAfter(between.OfLast(share), _last.faces));
        Assert.Equal(expected, EyesAfter(between.OfNext(share), [mira, player]));
    }

    /// <summary>
    /// One face differs in each row: another person, 200 units aside, or 450 high instead of 320.
    /// </summary>
    [Theory]
    [InlineData("somebody else", "elias", 1000, 320)]
    [InlineData("another place", "player", 1200, 320)]
    [InlineData("another size", "player", 1000, 450)]
    public void Plainly_another_shot_is_a_cut(string why, string person, float x, float height) =>
        Assert.True(InBetween.Find(_last, new BackgroundView { faces = [_last.faces[0], Face(person, x, 550, height)] }) == null, why);

    [Theory]
    [InlineData(650, true)]
    [InlineData(900, false)]
    public void Nobody_has_four_hands_for_a_moment(float x, bool isSoft)
    {
        // A hand that goes from 600 to 650 is still one movement; from 600 to 900 it is a cut, and
        // so is a hand that is in one drawing alone.
        BackgroundView With(float handX) => new() { faces = _last.faces, hands = [new PaintedHand { person = "mira", size = 200, middle = new CanvasPoint(handX, 1000) }] };
        Assert.Equal(isSoft, InBetween.Find(With(600), With(x)) != null);
        Assert.Null(InBetween.Find(With(x), _last));
    }

    [Fact]
    public void Who_comes_or_goes_is_no_ghost()
    {
        Assert.Null(InBetween.Find(_last, new BackgroundView { faces = [_last.faces[0]] }));
        Assert.Null(InBetween.Find(new BackgroundView { faces = [_last.faces[0]] }, _last));
        Assert.Null(InBetween.Find(new BackgroundView(), new BackgroundView()));
    }

    private static PaintedFace Face(string person, float x, float y, float height) => new() { person = person, x = x, y = y, height = height };

    /// <summary>
    /// Zip stops at the shorter list, so a missing push shows up as a missing pair. Rounding takes
    /// out floating-point noise before the exact comparison.
    /// </summary>
    private static IEnumerable<(double X, double Y)> EyesAfter(IEnumerable<Push> pushes, PaintedFace[] faces) => pushes.Zip(faces, (push, face) =>
    {
        var (x, y) = new Point(face.x, face.y).Transform(push.Way);
        return (Math.Round(x, 3), Math.Round(y, 3));
    });
}
