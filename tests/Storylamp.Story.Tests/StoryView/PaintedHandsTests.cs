/*
 * Checks how painted hands move: joined, alone, lying on something, holding a tool or on a free
 * forearm. Begin gives PaintedHands the hands together with a small skeleton whose animations say
 * how far a hand goes, Update moves time on, and Pushes then holds the areas of the picture that
 * are bent. Begin also paints Mira's face at 1000, which the first test needs.
 */
using Avalonia;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Story.Tests.StoryView;

public sealed class PaintedHandsTests
{
    private static readonly string[] Parts = ["hand", "forefinger", "middleFinger", "littleFinger"];

    private readonly PaintedHands _hands = new();

    [Fact]
    public void Hands_that_hold_each_other_move_as_one_and_none_bends_a_face()
    {
        // The hands at 400 and 480 are near enough to hold each other and share one push. The one
        // at 1000 lies over Mira's face and gets none.
        Begin(Hand("elias", 400), Hand("player", 480), Hand("mira", 1000));
        _hands.Update(1, 1);
        var push = Assert.Single(_hands.Pushes);
        Assert.Equal((400, 480), (push.Begin.X, push.End.X));
        // Both ends shift by the same amount, so the two hands are carried along without being
        // turned or stretched.
        Assert.Equal(push.Begin.Transform(push.Way) - push.Begin, push.End.Transform(push.Way) - push.End);
        Assert.False(_hands.AreLively);
    }

    [Fact]
    public void A_deed_is_done_by_one_hand_alone_and_is_seen_in_more_frames()
    {
        // The hands are as near as those that hold each other, but now one of them has a deed, so
        // the push belongs to that hand alone.
        Begin(Hand("elias", 400), Hand("player", 480, "pulls"));
        _hands.Update(0.1, 0.1);
        _hands.Update(0.1, 0.1);
        var push = Assert.Single(_hands.Pushes);
        // The hand lies to the right of its wrist, and is drawn back to it.
        Assert.True(push.End.Transform(push.Way).X < push.End.X - 5);
        Assert.True(_hands.AreLively);
    }

    [Fact]
    public void A_hand_that_lies_on_a_table_does_not_bend_it_until_it_has_something_to_do()
    {
        Begin(Hand("elias", 400, lies: true));
        _hands.Update(1, 1);
        Assert.Empty(_hands.Pushes);
        // Begin replaces the earlier hands, so the single push below comes from the same hand with
        // its deed.
        Begin(Hand("elias", 400, "pulls", lies: true));
        _hands.Update(1, 1);
        Assert.Single(_hands.Pushes);
    }

    [Fact]
    public void What_a_hand_works_with_stays_straight()
    {
        var sweeping = Hand("elias", 400, "pulls", lies: true);
        // The push has to end exactly at the far end of the tool, so that hand and tool move as
        // one stiff piece.
        sweeping.tool = new CanvasPoint(300, 1100);
        Begin(sweeping);
        _hands.Update(0.5f, 0.5);
        var push = Assert.Single(_hands.Pushes);
        Assert.Equal(new Point(300, 1100), push.End);
    }

    [Fact]
    public void A_free_forearm_turns_about_its_elbow_and_never_so_far_that_clothes_bend()
    {
        var raised = Hand("elias", 400);
        // Puts the elbow at 120 and the wrist at 320, on the same height.
        raised.elbow = new CanvasPoint(raised.wrist.x - 200, raised.wrist.y);
        Begin(raised);
        _hands.Say(new DialogueLineCmdData { characterName = "Elias", dialogueLine = "Yes" }, new SpokenLine("Yes", "angry"));
        var farthest = 0.0;
        for (var time = 0.0; time < 2; time += 0.05)
        {
            _hands.Update(0.05, time);
            var push = _hands.Pushes[0];
            var elbow = new Point(raised.elbow.x, raised.elbow.y);
            // The elbow has to stay where it is under the transform, which makes it the point
            // about which the arm turns.
            Assert.True(((Vector)(elbow.Transform(push.Way) - elbow)).Length < 0.01);
            farthest = Math.Max(farthest, push.Length);
        }
        // The lower limit shows that the arm moves at all; the upper one is 0.25 * 200 = 50.
        Assert.InRange(farthest, 5, 0.25 * raised.size);
    }

    private void Begin(params PaintedHand[] hands)
    {
        var motion = new SkeletonData
        {
            bones = [.. Parts.Select(part => new BoneData { name = part })],
            slots = [.. Parts.Select(part => new SlotData { name = part, bone = part })],
            animations = [Move("rests", 4, 2), Move("pulls", 0.5f, -20), Move("speaks", 0.5f, 0, -60)],
        };
        _hands.Begin(new BackgroundView { hands = hands, faces = [new PaintedFace { person = "mira", x = 1000, y = 300, height = 250 }] }, motion, mayRest: true);

        // Goes from rest to the given shift in the given seconds and lasts twice as long: "pulls"
        // is at -20 after half a second and has a duration of one. Only the bone of the hand
        // moves.
        static AnimationData Move(string name, float seconds, float x, float y = 0) =>
            new() { name = name, duration = 2 * seconds, bones = [new BoneTrack { bone = Parts[0], keys = [new BoneKey(), new BoneKey { time = seconds, x = x, y = y }] }] };
    }

    /// <summary>
    /// The hand points to the right: for 400 the wrist is at 320 and the forefinger at 490.
    /// </summary>
    private static PaintedHand Hand(string person, float x, string does = "", bool lies = false) => new()
    {
        person = person, does = does, lies = lies, size = 200, middle = new CanvasPoint(x, 400), wrist = new CanvasPoint(x - 80, 400),
        forefinger = new CanvasPoint(x + 90, 380), littleFinger = new CanvasPoint(x + 70, 420),
    };
}
