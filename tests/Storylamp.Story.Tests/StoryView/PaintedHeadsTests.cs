/*
 * Checks how the bodies and heads of painted people move with what is said, felt and done. A test
 * may fill _idle, then calls Begin, which builds a skeleton from it, and then Say, which also lets
 * a second pass. What moved is read from Pushes: one that begins above its end moves a body, one
 * that begins below its end turns a head. The names of the animations decide when PaintedHeads
 * uses them, and their shifts how far it goes.
 */
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Story.Tests.StoryView;

public sealed class PaintedHeadsTests
{
    private readonly PaintedHeads _heads = new();

    /// <summary>What people do who only listen.</summary>
    private AnimationData[] _idle = [];

    /// <summary>Where those are whose bodies have moved, and not only their heads.</summary>
    private IEnumerable<double> MovedBodies => _heads.Pushes.Where(push => push.Begin.Y < push.End.Y).Select(push => push.Begin.X);

    [Fact]
    public void A_strong_feeling_moves_a_body_and_who_holds_somebody_takes_them_along()
    {
        Begin(new PaintedFace { person = "mira", x = 300 }, new PaintedFace { person = "elias", x = 900 }, new PaintedFace { person = "player", x = 1100 });
        Say("Elias", "neutral");
        Assert.Empty(_heads.Pushes);
        Say("Elias", "angry");
        var push = Assert.Single(_heads.Pushes);
        // Elias moves with his anger, and the push reaches from him to the player, who is only 200
        // away. Mira at 300 is not touched.
        Assert.Equal((900, 1100), (push.Begin.X, push.End.X));
        Assert.True(push.Length > 10);
    }

    [Fact]
    public void Who_laughs_stops_with_another_face_and_who_rows_goes_on()
    {
        Begin(new PaintedFace { person = "mira", x = 300, does = "laughs" }, new PaintedFace { person = "elias", x = 1100, does = "rows" });
        Say("Mira", "happy");
        Assert.Equal([300, 1100], _heads.Pushes.Select(push => push.Begin.X));
        // Laughter belongs to a happy face and ends with it, so Mira's push disappears. Rowing is
        // work and goes on, although Elias is sad too.
        Say("Mira", "sad");
        Say("Elias", "sad");
        Assert.Equal([1100], _heads.Pushes.Select(push => push.Begin.X));
    }

    [Fact]
    public void A_head_without_room_of_its_own_turns_by_itself_and_leaves_others_alone()
    {
        Begin(new PaintedFace { person = "mira", x = 300 }, new PaintedFace { person = "elias", x = 900 });
        Say("Elias", "neutral");
        var turn = Assert.Single(_heads.Pushes);
        Assert.Equal(900, turn.Begin.X);
        // The push begins below its end, so it is the head that turns. Its area begins to the
        // right of 400, clear of Mira.
        Assert.True(turn.Begin.Y > turn.End.Y && turn.Area.Left > 400);
    }

    [Fact]
    public void Who_speaks_leans_in_and_who_listens_back()
    {
        _idle = [Move("tells", -60), Move("listens", 60)];
        Begin(new PaintedFace { person = "mira", x = 300 }, new PaintedFace { person = "elias", x = 1100 });
        foreach (var (speaker, way) in new[] { ("Mira", 1), ("Elias", -1) })
        {
            Say(speaker, "neutral");
            _heads.Update(1, 2);
            // The shifts are mirrored by where a person stands. When Mira speaks on the left,
            // "tells" with -60 takes her to the right, towards Elias, and he leans back to the
            // right as well. When Elias speaks, both go to the left.
            Assert.Equal([way, way], _heads.Pushes.Where(push => push.Begin.Y < push.End.Y).Select(push => Math.Sign(push.Way.M31)));
        }
    }

    [Fact]
    public void People_do_what_a_line_tells_who_speaks_with_the_first_word_and_who_listens_a_little_later()
    {
        _idle = [Move("denies", 100), Move("looks_away", 100)];
        Begin(new PaintedFace { person = "mira", x = 300 }, new PaintedFace { person = "elias", x = 1100 });
        var line = new DialogueLineCmdData
        {
            characterName = "Mira", dialogueLine = "No", movements = new Dictionary<string, string> { ["mira"] = "denies", ["elias"] = "looks_away" },
        };
        // Calls the heads directly, because the helper would at once go on to the first second,
        // where the listener has already moved.
        _heads.Say(line, new SpokenLine(line.dialogueLine, "neutral"));
        // As long as the line is unheard nobody moves, however much time passes.
        _heads.Update(0.1, SpokenLine.Unheard);
        Assert.Empty(MovedBodies);
        _heads.Update(0.1, 0.1);
        Assert.Equal([300], MovedBodies);
        // Elias looks away only once his own movement has begun, between 0.1 and 1 second. Mira's
        // movement is another one and never counts as looking away.
        Assert.False(_heads.LookAway("elias"));
        _heads.Update(0.1, 1);
        Assert.Equal([300, 1100], MovedBodies);
        Assert.True(_heads.LookAway("elias") && !_heads.LookAway("mira"));
    }

    [Fact]
    public void A_microphone_beside_a_head_does_not_bend_with_it()
    {
        // A neutral line turned the head of Elias at the same place above. With free space of only
        // 100 beside a face of height 250 it has to stay still.
        Begin(new PaintedFace { person = "elias", x = 900, free = 100 });
        Say("Elias", "neutral");
        Assert.Empty(_heads.Pushes);
    }

    [Fact]
    public void A_face_that_is_looked_at_for_long_stays_where_it_is()
    {
        _idle = [Move("shifts", 28)];
        Begin(new PaintedFace { person = "mira", x = 300 }, new PaintedFace { person = "elias", x = 1100 });
        Say("Elias", "neutral");
        var farthest = 0.0;
        for (var time = 5.0; time < 60; time += 0.1)
        {
            _heads.Update(0.1, time);
            // There are moments without a push, and the maximum of an empty sequence would throw,
            // so those count as zero.
            farthest = Math.Max(farthest, _heads.Pushes.Select(push => push.Length).DefaultIfEmpty().Max());
        }
        // The animation asks for 28, but the push may not go beyond 20. The lower limit makes sure
        // that there is some movement.
        Assert.InRange(farthest, 1, 20);
    }

    private void Begin(params PaintedFace[] faces)
    {
        // Gives all faces the same height and size, so that a test only has to say where people
        // stand from left to right.
        foreach (var face in faces)
            (face.y, face.height) = (400, 250);
        // The skull hangs on the torso, so a body that moves takes its head along. _idle is copied
        // into the list here and has to be set before.
        _heads.Begin(new BackgroundView { faces = faces }, new SkeletonData
        {
            bones = [new BoneData { name = "torso" }, new BoneData { name = "skull", parent = "torso" }],
            slots = [new SlotData { name = "body", bone = "torso" }, new SlotData { name = "head", bone = "skull" }],
            animations =
            [
                Move("neutral", 0), Move("happy", 0), Move("sad", 0), Move("angry", 0), Move("becomes_angry", 40), Move("laughs", 30), Move("rows", 30),
                Move("speaks", 12, "skull"), .. _idle,
            ],
        });
    }

    /// <summary>
    /// A single key holds the shift from the start, so a test need not hit a certain moment of the
    /// animation.
    /// </summary>
    private static AnimationData Move(string name, float x, string bone = "torso") =>
        new() { name = name, duration = 3, bones = [new BoneTrack { bone = bone, keys = [new BoneKey { x = x }] }] };

    private void Say(string name, string feeling)
    {
        var line = new DialogueLineCmdData { characterName = name, dialogueLine = "Yes", facialExpression = feeling };
        _heads.Say(line, new SpokenLine(line.dialogueLine, feeling));
        // Without this update the pushes would still be those from before the line.
        _heads.Update(1, 1);
    }
}
