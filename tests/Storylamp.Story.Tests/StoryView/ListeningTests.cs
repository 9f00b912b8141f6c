/*
 * Plays story scenes and checks what a listening player is told and can reach by keyboard. The
 * tests of telling make something happen, let time run and compare Screen.Announced, where things
 * told together stand line by line, such as a place, the money left, the words and the answers.
 * The keyboard tests press keys and look at the focus and at Heard, the notifications the game has
 * sent. The last test fills counted texts without a screen.
 */
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Gallery;
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.StoryView;

/// <summary>The story for players who hear the screen.</summary>
public sealed class ListeningTests
{
    /// <summary>
    /// Answers are numbered from 1, one more than choiceIndex. The third has the same cost as the
    /// second but is already bought, so its price is left out. Tags are taken out of the words, and
    /// the narrator is not named.
    /// </summary>
    [AvaloniaFact]
    public void Each_line_is_told_as_it_begins_with_its_speaker_and_the_answers_with_their_prices()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "The <i>last</i> boat has gone.");
        stage.Game.RunFor(0.4);
        Assert.Equal("Elias: The last boat has gone.", stage.Game.Screen.Announced);

        stage.Say("Mira", "Where to?");
        stage.Offer(
        [
            new InkChoiceVO { id = "home", answer = "Home.", choiceIndex = 0 },
            new InkChoiceVO { id = "light", answer = "To the light.", choiceIndex = 1, priceTier = 1, cost = 12 },
            new InkChoiceVO { id = "sea", answer = "To sea.", choiceIndex = 2, priceTier = 1, cost = 12, alreadyBought = true },
        ]);
        stage.Game.RunFor(3);
        Assert.Equal("Mira: Where to?\n1: Home.\n2: To the light.: 12 diamonds\n3: To sea.", stage.Game.Screen.Announced);

        stage.Say("Narrator", "Nobody answers.");
        stage.Game.RunFor(3);
        Assert.Equal("Nobody answers.", stage.Game.Screen.Announced);
    }

    /// <summary>
    /// The chapter starts with 100 diamonds, so 88 are left after 12 are paid. The remark is not
    /// lost under the next line but stands above it in one announcement.
    /// </summary>
    [AvaloniaFact]
    public void What_is_left_after_paying_is_told_before_the_next_line()
    {
        using var game = OpenChapter.Start();
        game.RunFor(3);
        game.Facade.GetPlayerMonetaryDataProxy().ConsumeDiamonds(12, ConsumeCurrencyObjectId.Choice, out _);
        game.RunFor(0.5);
        game.Facade.GetUIStoryMediator().Say("Elias", "Mind the rope.");
        game.RunFor(1);
        Assert.Equal("88 diamonds left\nElias: Mind the rope.", game.Screen.Announced);
    }

    /// <summary>
    /// With 4 more diamonds the wallet holds 92, so the remark about 88 is out of date and has to
    /// go when the words are told anew.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, "A gift\n88 diamonds left\nElias: Mind the rope.")]
    [InlineData(4, "A gift\nElias: Mind the rope.")]
    public void What_was_left_is_not_told_again_when_more_has_come(int gain, string expected)
    {
        using var game = OpenChapter.Start();
        game.RunFor(3);
        var wallet = game.Facade.GetPlayerMonetaryDataProxy();
        wallet.ConsumeDiamonds(12, ConsumeCurrencyObjectId.Choice, out _);
        game.Facade.GetUIStoryMediator().Say("Elias", "Mind the rope.");
        game.RunFor(1);
        if (gain > 0)
            wallet.AddDiamonds(gain, "gift", AddCurrencyObjectId.Achievement);
        // The new text goes in front, and what was told just before is repeated below it.
        game.Host.Canvas.AnnounceBesides("A gift");
        game.RunFor(0.5);
        Assert.Equal(expected, game.Screen.Announced);
    }

    [AvaloniaFact]
    public void How_long_an_answer_is_waited_for_is_told_before_the_answers()
    {
        using var stage = new StoryStage();
        stage.Say("Elias", "Catch!");
        // Prepared before the offer, so that the 8 seconds are known when the answers are told.
        stage.Game.Facade.GetChoiceTimer().PrepareTimer(8, 0);
        stage.Offer("Catch it", "Step aside");
        stage.Game.RunFor(3);
        Assert.Equal("Elias: Catch!\n8 seconds\n1: Catch it\n2: Step aside", stage.Game.Screen.Announced);
    }

    /// <summary>
    /// Nobody answers, so ChoiceSelected comes from the timer of 8 seconds running out. It is
    /// expected about 9 seconds after the offer, and 4 later with a screen reader; the tolerance of
    /// 1 keeps the two cases apart.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, 9)]
    [InlineData(true, 13)]
    public void The_time_for_an_answer_runs_when_a_screen_reader_has_read_them_all(bool isRead, int seconds)
    {
        using var stage = new StoryStage();
        // An automation peer for the window is what a screen reader asks for, so making one stands
        // in for its presence.
        if (isRead)
            ControlAutomationPeer.CreatePeerForElement(TopLevel.GetTopLevel(stage.Game.Host.Canvas)!);
        stage.Say("Elias", "Catch!");
        stage.Game.Facade.GetChoiceTimer().PrepareTimer(8, 0);
        stage.Offer("Catch it", "Step aside");
        var start = stage.Game.Host.Loop.UnscaledTime;
        stage.Game.RunUntil(() => stage.Game.Heard.Contains(StoryChoicePanel.ChoiceSelected));
        Assert.Equal(seconds, stage.Game.Host.Loop.UnscaledTime - start, tolerance: 1.0);
    }

    [AvaloniaFact]
    public void Tab_comes_to_the_words_first_where_Enter_reads_on_and_only_then_to_the_way_out()
    {
        using var game = OpenChapter.Start();
        game.Listen(ValidateAndContinueStoryCommand.TryToContinueStory, EndChapterCommand.UnloadStoryAndGoToLobby);
        var line = game.Screen.Announced;
        // The name of the focused element is compared with the end of the announcement, since
        // other lines can stand above the words.
        Assert.EndsWith(Tab(), line);
        Assert.Equal("Leave the chapter", Tab());
        // The third Tab comes round to the words again, so Enter has to read on; the list in Heard
        // also shows that the chapter was not left.
        Assert.EndsWith(Tab(), line);
        game.Screen.Press(PhysicalKey.Enter);
        Assert.Equal([ValidateAndContinueStoryCommand.TryToContinueStory], game.Heard);

        string Tab()
        {
            game.Screen.Press(PhysicalKey.Tab);
            return AutomationProperties.GetName((Control)TopLevel.GetTopLevel(game.Host.Canvas)!.FocusManager!.GetFocusedElement()!)!;
        }
    }

    [AvaloniaFact]
    public void After_an_answer_by_digit_Space_reads_on_wherever_the_ring_was()
    {
        using var game = OpenChapter.Start();
        game.Listen(EndChapterCommand.UnloadStoryAndGoToLobby);
        game.Facade.GetStoryScreen().SetPendingChoices(
            [new InkChoiceVO { id = "stay", answer = "Stay.", choiceIndex = 0 }, new InkChoiceVO { id = "go", answer = "Go.", choiceIndex = 1 }]);
        game.RunFor(2);
        // Tabs on until the ring is on the way out, where a later Space would matter most.
        do
            game.Screen.Press(PhysicalKey.Tab);
        while (Focused() is not { } focused || AutomationProperties.GetName(focused) != "Leave the chapter");
        game.Screen.Press(PhysicalKey.Digit2);
        // Choosing by digit has to take the focus off that button. If it stayed, Space would press
        // it, and the notification for leaving would be in Heard.
        Assert.Null(Focused());
        game.Screen.Press(PhysicalKey.Space);
        game.RunFor(1);
        Assert.Empty(game.Heard);

        Control? Focused() => TopLevel.GetTopLevel(game.Host.Canvas)!.FocusManager!.GetFocusedElement() as Control;
    }

    [AvaloniaFact]
    public void What_a_place_shows_is_told_before_its_first_line_and_alone_where_nobody_speaks()
    {
        using var stage = new StoryStage();
        var (facade, picture) = (stage.Game.Facade, stage.Story.characters[0].bodySprite);
        // The names to be told are found by view name, quay or boat, so the mapping is registered
        // before the first change of place.
        facade.RegisterProxy(new DisplayNamesMappingProxy(new ChapterDisplayNames { views = { ["quay"] = "A quay at night", ["boat"] = "A boat" } }, facade));
        var places = facade.GetStoryBackgrounds();
        places.AddBackgroundViewsFromSet(new BackgroundSet
        {
            views = [new BackgroundView { name = "quay", sprite = picture }, new BackgroundView { name = "boat", sprite = picture, size = 4 }],
        });
        // The line is said from the fade's callback, and still place and words come as one
        // announcement. No line follows the pan, so its place is told alone.
        places.FadeTo("quay", () => stage.Say("Elias", "Mind the rope."));
        stage.Game.RunFor(3);
        Assert.Equal("A quay at night\nElias: Mind the rope.", stage.Game.Screen.Announced);
        places.PanTo("boat");
        stage.Game.RunFor(3);
        Assert.Equal("A boat", stage.Game.Screen.Announced);
    }

    /// <summary>
    /// Forms are parted by bars. With two, the first is for 1 and the second also takes 0 and 21.
    /// With five, the last two digits decide from 3 up: 10 is few and 11 many, 102 leaves 2 and
    /// takes the last form, and 103 leaves 3 and is few again.
    /// </summary>
    [Theory]
    [InlineData("one|${count} keys", 1, "one")]
    [InlineData("one|${count} keys", 0, "0 keys")]
    [InlineData("one|${count} keys", 21, "21 keys")]
    [InlineData("${count} x", 1, "1 x")]
    [InlineData("one|two|${count} few|${count} many|${count} hundred", 2, "two")]
    [InlineData("one|two|${count} few|${count} many|${count} hundred", 10, "10 few")]
    [InlineData("one|two|${count} few|${count} many|${count} hundred", 11, "11 many")]
    [InlineData("one|two|${count} few|${count} many|${count} hundred", 102, "102 hundred")]
    [InlineData("one|two|${count} few|${count} many|${count} hundred", 103, "103 few")]
    public void What_is_counted_stands_in_the_form_that_fits_the_number(string text, int count, string expected) =>
        Assert.Equal(expected, CountedTexts.Fill(text, count));
}
