using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Story.Tests.StoryView;

public sealed class PaintedHeadsTests
{
    private readonly PaintedHeads _heads = new();
    private float _lean;

    [Fact]
    public void A_strong_feeling_moves_a_body_and_who_holds_somebody_takes_them_along()
    {
        Begin(new PaintedFace { person = "mira", x = 300 }, new PaintedFace { person = "elias", x = 900 }, new PaintedFace { person = "player", x = 1100 });
        Say("Elias", "neutral");
        Assert.Empty(_heads.Pushes);
        Say("Elias", "angry");
        var push = Assert.Single(_heads.Pushes);
        Assert.Equal((900, 1100), (push.Begin.X, push.End.X));
        Assert.True(push.Length > 10);
    }

    [Fact]
    public void Who_laughs_stops_with_another_face_and_who_rows_goes_on()
    {
        Begin(new PaintedFace { person = "mira", x = 300, does = "laughs" }, new PaintedFace { person = "elias", x = 1100, does = "rows" });
        Say("Mira", "happy");
        Assert.Equal([300, 1100], _heads.Pushes.Select(push => push.Begin.X));
        Say("Mira", "sad");
        Say("Elias", "sad");
        Assert.Equal([1100], _heads.Pushes.Select(push => push.Begin.X));
    }

    [Fact]
    public void Who_speaks_leans_to_whom_they_talk_to_and_rests_there()
    {
        _lean = -30;
        Begin(new PaintedFace { person = "mira", x = 300 }, new PaintedFace { person = "elias", x = 1100 });
        Say("Mira", "neutral");
        Assert.InRange(WayOf(Assert.Single(_heads.Pushes)), 10, 40);
        Assert.True(_heads.AreLively);
        _heads.Update(1, 2);
        Assert.False(_heads.AreLively);
        Say("Elias", "neutral");
        Assert.InRange(WayOf(_heads.Pushes[^1]), -40, -10);

        static double WayOf(Push push) => push.Begin.Transform(push.Way).X - push.Begin.X;
    }

    private void Begin(params PaintedFace[] faces)
    {
        foreach (var face in faces)
            (face.y, face.height) = (400, 250);
        _heads.Begin(new BackgroundView { faces = faces }, new SkeletonData
        {
            bones = [new BoneData { name = "torso" }, new BoneData { name = "head", parent = "torso" }],
            slots = [new SlotData { name = "body", bone = "torso" }, new SlotData { name = "head", bone = "head" }],
            animations = [Move("neutral", 0), Move("happy", 0), Move("sad", 0), Move("angry", 0), Move("becomes_angry", 40), Move("laughs", 30), Move("rows", 30), Move("tells", _lean)],
        });

        static AnimationData Move(string name, float x) =>
            new() { name = name, duration = 3, bones = [new BoneTrack { bone = "torso", keys = [new BoneKey { x = x }] }] };
    }

    private void Say(string name, string feeling)
    {
        var line = new DialogueLineCmdData { characterName = name, dialogueLine = "Yes", facialExpression = feeling };
        _heads.Say(line, new SpokenLine(line.dialogueLine, feeling));
        _heads.Update(1, 1);
    }
}
