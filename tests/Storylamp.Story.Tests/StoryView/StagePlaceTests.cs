/*
 * Checks by plain calculation where StagePlace puts people for each kind of shot. The tests go
 * through combinations of shot, number of people, speaker and partner, and compare the resulting
 * X, Scale and Rise with the size of a painted figure. The constants are in full size, so they are
 * multiplied by a place's scale before they are compared with the stage.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class StagePlaceTests
{
    /// <summary>How far a face reaches to where it looks, and to the other side, in full size.</summary>
    private const double Profile = 200;
    private const double Ear = 150;

    /// <summary>How far people are painted below their own picture, in full size.</summary>
    private const double Thighs = 1092;

    [Theory]
    [InlineData(Shot.Group, 2)]
    [InlineData(Shot.Group, 3)]
    [InlineData(Shot.Wide, 2)]
    [InlineData(Shot.Wide, 3)]
    public void Whoever_speaks_every_face_is_free_and_nobody_moves(Shot shot, int people)
    {
        // Only the first person has true, so three people give true, false, false.
        bool[] sides = [.. Enumerable.Range(0, people).Select(index => index == 0)];
        // Runs from -1 to people - 1, where -1 stands for nobody. Two people give -1, 0, 1 and so
        // six pairs of different numbers.
        var speakers = Enumerable.Range(-1, people + 1);
        var seen = (from first in speakers from second in speakers where first != second select StagePlace.Of(shot, sides, first, second)).ToList();
        // The places are compared as text because lists are equal only if they are the same
        // object. LooksRight is left out: people may turn with the speaker, but not move.
        Assert.Single(seen.Select(places => string.Join(' ', places.Select(place => (place.X, place.Scale, place.Rise)))).Distinct());
        foreach (var places in seen)
        {
            // At a scale of 0.5 a face that looks right reaches 75 to the left of its X and 100 to
            // the right.
            var faces = places.Select(place => (
                Left: place.X - (place.Scale * (place.LooksRight ? Ear : Profile)),
                Right: place.X + (place.Scale * (place.LooksRight ? Profile : Ear)))).ToList();
            Assert.True(faces[0].Left > -Stage.Units.Width / 2 && faces[^1].Right < Stage.Units.Width / 2);
            // Neighbours are compared in list order, so this also demands that people are listed
            // from left to right, with more than 50 between their faces.
            Assert.All(faces.Zip(faces.Skip(1)), pair => Assert.True(pair.First.Right + 50 < pair.Second.Left));
        }
    }

    [Fact]
    public void Nobody_is_seen_to_end()
    {
        // Somebody always speaks here, while the second may be -1, except in a Pair, which needs
        // two. One person alone therefore gives no Pair at all.
        var places =
            from shot in Enum.GetValues<Shot>()
            from people in Enumerable.Range(1, 3)
            from first in Enumerable.Range(0, people)
            from second in Enumerable.Range(-1, people + 1)
            where second != first && (shot != Shot.Pair || second >= 0)
            from place in StagePlace.Of(shot, [.. Enumerable.Range(0, people).Select(index => index == 0)], first, second)
            select place;
        // At a scale of 0.5 the painting goes on for 546 below the picture, so a figure may rise
        // by less than 496 before its lower end would come into sight.
        Assert.All(places, place => Assert.True(place.Rise < (place.Scale * Thighs) - 50));
    }
}
