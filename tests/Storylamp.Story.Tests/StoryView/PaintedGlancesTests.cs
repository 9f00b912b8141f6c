/*
 * Checks where painted people look during a line: who speaks and who listens turn to each other,
 * look away, or hold still. Begin hands both faces to PaintedGlances, Say starts a line and Wait
 * plays it frame by frame. The result is read from the pushes for a layer, where a positive way
 * goes to the right. Mira is on the left and the heroine on the right, so turning to each other
 * means plus for Mira and minus for the heroine.
 */
using Storylamp.Engine.Pictures;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Story.Tests.StoryView;

public sealed class PaintedGlancesTests
{
    private const string LongLine = "I have thought about it all week, and I still do not know what to tell you about the boat.";

    private readonly PaintedGlances _glances = new();
    private readonly PaintedFace _mira = new() { person = "mira", x = 400, y = 400, height = 250, eyes = [new CanvasPoint(370, 400), new CanvasPoint(430, 400)] };
    private readonly PaintedFace _heroine = new() { person = PaintedFace.Heroine, x = 1100, y = 400, height = 250, eyes = [new CanvasPoint(1070, 400), new CanvasPoint(1130, 400)] };
    /// <summary>
    /// Set by Say, so that a test can measure its moments in shares of the duration of the line.
    /// </summary>
    private SpokenLine _line = new("", "neutral");

    [Fact]
    public void Who_speaks_and_who_listens_turn_to_each_other_but_not_who_is_sad()
    {
        Begin();
        Say("Mira", "Yes.");
        Wait(0, 1.5);
        Assert.True(WayOf(_mira) > 10 && WayOf(_heroine) < -10);
        // The line goes on from 1.5 seconds with another feeling, and both signs turn round.
        Wait(1.5, 3, feeling: "sad");
        Assert.True(WayOf(_mira) < 0 && WayOf(_heroine) > 0);
    }

    [Fact]
    public void Who_speaks_for_long_looks_elsewhere_for_words_and_comes_back_with_the_last_ones()
    {
        Begin();
        Say("Mira", LongLine);
        // Each share is reached by playing the quarter of the line before it, for example from 0.4
        // to 0.65 of the duration. The speaker looks at the listener, then away, then back for the
        // last words.
        Assert.Equal([1, -1, 1], new[] { 0.25, 0.65, 1 }.Select(share =>
        {
            Wait((share - 0.25) * _line.Duration, share * _line.Duration);
            return Math.Sign(WayOf(_mira));
        }));
    }

    [Fact]
    public void Eyes_are_there_before_the_head()
    {
        Begin();
        Say("Mira", "Yes.");
        Wait(0, 0.1);
        var (soon, face) = (EyesOf(_mira), WayOf(_mira));
        Wait(0.1, 1.5);
        // The eyes are ahead of the head at first, and later move back as the head catches up.
        Assert.True(soon > face && soon > EyesOf(_mira));
    }

    [Fact]
    public void Who_is_seen_from_the_side_turns_no_farther_that_way()
    {
        // The eyes now have their middle at 410 instead of 400, so this face already looks to the
        // right. It may turn by 10 at most, where a face seen from the front goes beyond that.
        _mira.eyes = [new CanvasPoint(390, 400), new CanvasPoint(430, 400)];
        Begin();
        Say("Mira", "Yes.");
        Wait(0, 1.5);
        Assert.InRange(WayOf(_mira), 1, 10);
    }

    [Fact]
    public void Nobody_bends_who_is_beside_a_head_that_turns()
    {
        Begin();
        Say("Mira", "Yes.");
        Wait(0, 1.5);
        // Clothes of the kind outfit are bent only near the heroine at 1100, and the layer without
        // a kind only near Mira at 400.
        Assert.All(PushesOn(new BackgroundLayer { kind = "outfit" }), push => Assert.InRange(push.Begin.X, 1000, 1200));
        Assert.All(PushesOn(new BackgroundLayer()), push => Assert.InRange(push.Begin.X, 300, 500));
    }

    [Fact]
    public void Where_people_do_not_move_by_themselves_heads_hold_still()
    {
        Begin(mayMove: false);
        Say("Mira", "Yes.");
        Wait(0, 1.5);
        Assert.Empty(PushesOn(new BackgroundLayer()));
    }

    private void Begin(bool mayMove = true) => _glances.Begin(new BackgroundView { faces = [_mira, _heroine] }, mayMove);

    private void Say(string name, string words)
    {
        _line = new SpokenLine(words, "neutral");
        _glances.Say(new DialogueLineCmdData { characterName = name, dialogueLine = words }, _line);
    }

    /// <summary>
    /// Plays the line in frames of a sixtieth of a second, with the same feeling for everyone.
    /// </summary>
    private void Wait(double from, double to, string feeling = "neutral")
    {
        for (var time = from; time < to; time += 1 / 60.0)
            _glances.Update(1 / 60.0, time, _ => feeling);
    }

    private IEnumerable<Push> PushesOn(BackgroundLayer layer) => _glances.PushesOf(layer, _ => default);

    /// <summary>
    /// The push of the head comes first and that of the eyes last. M31 is the horizontal shift of
    /// the matrix.
    /// </summary>
    private double WayOf(PaintedFace face) => PushesOn(new BackgroundLayer { kind = BackgroundLayer.Face, person = face.person }).First().Way.M31;

    private double EyesOf(PaintedFace face) => PushesOn(new BackgroundLayer { kind = BackgroundLayer.Face, person = face.person }).Last().Way.M31;
}
