/*
 * Drives a small probe book through the story loop and checks which lines the stage showed, which
 * notifications were heard and what was logged. Every test opens the book through the shared
 * reader, steers to a passage by reading on, by GoTo or by an ink path, and runs the game for a
 * while before it asserts, since a tap shows its result only as game time passes. xUnit makes a
 * new instance for each test, so wallet, log and story position start afresh, and Dispose releases
 * the reader afterwards.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Story.Probe;
using Storylamp.Game.Tests.Story.Silent;

namespace Storylamp.Game.Tests.Story;

public sealed class StoryLoopTests : IDisposable
{
    private readonly StoryReader _reader = new(publish: game => ProbeBook.Publish(game));

    public void Dispose() => _reader.Dispose();

    [AvaloniaFact]
    public void Two_taps_read_one_line_and_none_while_it_is_being_written()
    {
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Hello.");
        _reader.Tap();
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: Hello.", _reader.Stage.LastShown);

        _reader.FinishLine();
        // The first tap goes on to the next line. The second comes while that line is still being
        // written and must not skip it.
        _reader.Tap();
        _reader.Tap();
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: 1 point.", _reader.Stage.LastShown);
    }

    [AvaloniaFact]
    public void Whatever_a_line_can_ask_for_is_done_by_a_command()
    {
        _reader.Open(ProbeBook.Id);
        // Reflection finds each concrete line type in the assembly by itself, so a new one is
        // checked without a change here. It needs a static public CmdName, otherwise the query
        // throws before it can name the type.
        Rules.Hold(
            from line in typeof(StoryLines).Assembly.GetTypes()
            where line.IsAssignableTo(typeof(ICmdData)) && !line.IsAbstract
            let name = (string)line.GetField("CmdName")!.GetValue(null)!
            where !_reader.Facade.HasCommand(InkStoryStateProxy.InkStoryStateChanged + name)
            select $"A story stops for good at {line.Name}: {nameof(ChapterController)} needs a StoryCommand for it.");
    }

    [AvaloniaFact]
    public void A_command_right_before_choices_runs_once()
    {
        _reader.Game.Listen(BreadcrumbCommand.AnalyticsBreadcrumb, DisplayChoicesCommand.AnalyticsStoryChoiceDisplay);
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Hello.").FinishLine();
        _reader.Facade.GetInkStoryProxy().story.ChoosePathString("command_before_choices");
        _reader.Tap();
        _reader.Game.RunFor(1);

        // The whole list is compared in order, so a breadcrumb that ran twice or came after the
        // choices would fail here.
        Assert.Equal([BreadcrumbCommand.AnalyticsBreadcrumb, DisplayChoicesCommand.AnalyticsStoryChoiceDisplay], _reader.Game.Heard);
        _reader.Choose(1);
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: You said no.", _reader.Stage.LastShown);
    }

    [AvaloniaFact]
    public void What_a_story_asks_for_in_vain_is_logged_and_passed_over()
    {
        // Taken before the book opens, so that the check at the end holds for whatever balance the
        // player starts with.
        var before = _reader.Wallet.totalDiamonds;
        _reader.Open(ProbeBook.Id).GoTo("things").ReadUntil(shown => shown == "Mira: Enough.");

        Assert.Equal(["[background] room", "Mira: Hello.", "[item]", "Mira: Enough."], _reader.Stage.Shown);
        Assert.Equal(
            ["Error [Ovrix] No item unicorn was found", "Warning [Ovrix] There is no recording of the call nobody",
                "Error [Ovrix] No choices follow «Nothing to choose»", "Error [Ovrix] Unknown command in line: CMD Dance"],
            _reader.Game.Log);
        Assert.Equal(before + 3, _reader.Wallet.totalDiamonds);
    }

    /// <summary>
    /// Outer spaces go, 007 stays text with its zeros, and brackets and the line break drop out,
    /// which leaves bAdax. A blank name, or one that begins like a command, gives way to the
    /// suggested Nora.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("  Ada ", "Ada")]
    [InlineData("007", "007")]
    [InlineData("<b>Ada\n[x]", "bAdax")]
    [InlineData("   ", "Nora")]
    [InlineData("PanToBG sea", "Nora")]
    public void A_typed_name_never_reads_as_a_command(string typed, string name)
    {
        _reader.Open(ProbeBook.Id).GoTo("name");
        Assert.Equal("[name] Who are you? (Nora)", _reader.Stage.LastShown);
        _reader.Facade.SendNotification(ApplyInputFieldReturnValueCommand.Name, typed);
        _reader.Game.RunFor(1);
        Assert.Equal($"{name}: I am {name}.", _reader.Stage.LastShown);
        Assert.Equal(name, _reader.Facade.GetPlayerOverallDataProxy().playerData.name);
    }
}
