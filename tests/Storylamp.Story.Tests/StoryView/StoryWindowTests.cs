/*
 * Plays through the windows of a story headlessly: the name field, the choice of things, the
 * held-up item and the audio call. A test opens a game, hands the story a command through
 * Announce, lets game time pass so that the window comes up, then taps or presses keys. It ends by
 * reading the wallet, the visible buttons, the texts or the notifications heard. The call tests
 * depend on an order: AddRecording registers the clip before Ring announces the call that names
 * it. Their amounts rest on a wallet of 100 diamonds and a price of 15.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Engine.Audio;
using Storylamp.Gallery;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public class StoryWindowTests
{
    /// <summary>
    /// An empty entry and the entry "1" both fall back to the suggested name, while "Ida" is kept
    /// as typed.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("", "Nora")]
    [InlineData("1", "Nora")]
    [InlineData("Ida", "Ida")]
    public void A_name_is_the_one_that_was_typed_or_else_the_suggested_one(string typed, string expected)
    {
        using var game = OpenChapter.Start();
        Announce(game, new EnterNameCmdDataVO("player_name", "And you are?"));
        game.RunFor(1.5);
        game.Screen.Type(typed);
        game.Screen.Tap("nameInput/done");
        // The second tap follows with no game time between, so a quick double tap has to end in
        // one stored name and a closed field.
        game.Screen.Tap("nameInput/done");
        game.RunFor(1.5);
        Assert.Equal(expected, game.Facade.GetPlayerOverallDataProxy().playerData.name);
        Assert.False(game.IsShown("nameInput/done"));
    }

    [AvaloniaFact]
    public void Escape_leaves_the_field_with_a_name_before_it_leaves_the_story()
    {
        using var game = OpenChapter.Start();
        game.Listen(EndChapterCommand.UnloadStoryAndGoToLobby);
        Announce(game, new EnterNameCmdDataVO("player_name", "And you are?"));
        game.RunFor(1.5);
        game.Screen.Type("Ida");
        game.Screen.Press(PhysicalKey.Escape);
        game.RunFor(0.5);
        // The first Escape takes the player out of the text field alone: the window is still there
        // and no request to leave has been sent. The second one sends it, exactly once.
        Assert.Equal((true, 0), (game.IsShown("nameInput/done"), game.Heard.Count));
        game.Screen.Press(PhysicalKey.Escape);
        game.RunFor(0.5);
        Assert.Single(game.Heard);
    }

    [AvaloniaFact]
    public void A_tap_beside_a_half_typed_name_does_not_take_it()
    {
        using var game = OpenChapter.Start();
        Announce(game, new EnterNameCmdDataVO("player_name", "And you are?"));
        game.RunFor(3);
        game.Screen.Type("Mar");
        // The first tap outside ends the typing but keeps both the window and the letters typed so
        // far. It takes a second tap to accept "Mar".
        TapBeside();
        Assert.True(game.IsShown("nameInput/done"));
        TapBeside();
        Assert.Equal("Mar", game.Facade.GetPlayerOverallDataProxy().playerData.name);

        void TapBeside()
        {
            game.Screen.Tap(new Point(540, 200));
            game.RunFor(1.5);
        }
    }

    /// <summary>
    /// Someone tapping quickly through the text must not hit an answer that appears under the
    /// finger. Both kinds of answer are tried: a thing to take and a call to decline.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("chooseItem/item1")]
    [InlineData("call/reject")]
    public void Who_taps_on_without_a_pause_takes_no_thing_and_declines_no_call(string answer)
    {
        using var game = OpenChapter.Start();
        AddRecording(game);
        if (answer == "call/reject")
        {
            Announce(game, new AudioCallCmdDataVO("hello", "Elias", 1));
        }
        else
        {
            game.Facade.GetChooseItemWindow().Show("Take it");
            game.Facade.GetChooseItemWindow().TryShowChoices(new ChoicesCmdDataVO([new InkChoiceVO { id = "key", answer = "brass_key" }]));
        }
        game.RunUntil(() => game.IsShown(answer));
        // The button can be looked up once it is shown, so the click counter is attached after
        // RunUntil. It counts the clicks that get through to the button.
        var (button, taken) = ((Button)game.Host.Buttons.GetButtonById(answer)!.control, 0);
        button.Click += (_, _) => taken++;
        // Ten taps 0.3 s apart cover about 3 s. A guard that merely ran for a short fixed time
        // after the window appeared would let the later ones through, so tapping on has to keep it
        // up.
        for (var tap = 0; tap < 10; tap++)
        {
            game.Screen.TapAtOnce(button);
            game.RunFor(0.3);
        }
        Assert.Equal(0, taken);
        // One second without a tap is pause enough, and the next tap counts as a real answer.
        game.RunFor(1);
        game.Screen.Tap(button);
        Assert.Equal(1, taken);
    }

    [AvaloniaFact]
    public void A_thing_that_is_held_up_goes_once_however_often_it_is_tapped()
    {
        using var game = OpenChapter.Start();
        game.Listen(ContinueStoryAfterItemIsShownCommand.ShowItemCompleted);
        Announce(game, new ShowItemCmdDataVO("brass_key"));
        game.RunFor(1.5);
        game.Screen.Tap("item/close");
        // A second completion notification would tell the story to go on twice for one item, hence
        // the check for a single one after two taps.
        game.Screen.Tap("item/close");
        game.RunFor(2);
        Assert.Single(game.Heard);
    }

    [AvaloniaFact]
    public void In_a_written_call_only_the_last_words_stay()
    {
        using var game = new TestGame();
        game.Screen.Update();
        var call = new ProgramCallConverse();
        game.Host.Canvas.uiRoot.Children.Add(call);
        game.Screen.Update();
        // The player's "Me." replaces the caller's question, and the narrator's words neither
        // appear nor clear what stands there. Assert.Single fails if a second non-empty text is
        // still visible, and otherwise hands back the one that is left.
        foreach (var (speaker, words) in new[] { (CharacterType.Npc, "Who is it?"), (CharacterType.Player, "Me."), (CharacterType.Narrator, "Nobody hears that.") })
        {
            call.ShowMessage(speaker, words);
            game.RunFor(1);
        }
        Assert.Equal("Me.", Assert.Single(call.GetVisualDescendants().OfType<TextBlock>(), text => text is { IsEffectivelyVisible: true, Text.Length: > 0 }).Text);
    }

    [AvaloniaFact]
    public void A_call_is_paid_once_and_hanging_up_lets_the_story_go_on()
    {
        using var game = OpenChapter.Start();
        var wallet = game.Facade.GetPlayerMonetaryDataProxy();
        AddRecording(game);
        Ring(game);
        game.Screen.Tap("call/accept");
        game.RunFor(1);
        // 100 diamonds less the price of 15.
        Assert.Equal(85, wallet.totalDiamonds);
        game.Screen.Tap("call/reject");
        game.RunFor(1);
        // While a call is open, the story gives the call command as the reason it is blocked.
        // Hanging up has to clear that, or the story would stand still.
        Assert.NotEqual(AudioCallCmdDataVO.CmdName, game.Facade.GetStoryBlockedReasonOrNull());
        // The same recording rings again. It was paid for before, so accepting it leaves the 85
        // untouched.
        Ring(game);
        game.Screen.Tap("call/accept");
        game.RunFor(1);
        Assert.Equal(85, wallet.totalDiamonds);
    }

    /// <summary>
    /// Digit 1 is followed by Enter or Space before the 15 diamonds are spent, so a single key does
    /// not pay. The rows with false expect that no recording plays and that all 100 diamonds are
    /// left.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(true, 85, PhysicalKey.Tab, PhysicalKey.Enter)]
    [InlineData(true, 85, PhysicalKey.Digit1, PhysicalKey.Enter)]
    [InlineData(true, 85, PhysicalKey.Digit1, PhysicalKey.Space)]
    [InlineData(false, 100, PhysicalKey.Digit2)]
    [InlineData(false, 100, PhysicalKey.Escape, PhysicalKey.Enter)]
    public void A_call_is_taken_or_declined_with_the_keyboard_alone(bool isTaken, int diamondsLeft, params PhysicalKey[] keys)
    {
        using var game = OpenChapter.Start();
        AddRecording(game);
        Ring(game);
        // Nothing has been selected yet at this point, so Enter has no answer to confirm.
        game.Screen.Press(PhysicalKey.Enter);
        Assert.True(game.IsShown("call/accept"), "Enter must not pay for a call.");
        foreach (var key in keys)
        {
            game.Screen.Press(key);
            game.RunFor(1);
        }
        Assert.Equal((isTaken, diamondsLeft), (game.IsShown("call/play"), game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds));
    }

    [AvaloniaFact]
    public void Escape_alone_ends_no_call_before_all_was_said()
    {
        using var game = OpenChapter.Start();
        AddRecording(game);
        Ring(game);
        PressEscape();
        Assert.True(game.IsShown("call/accept"));
        game.Screen.Tap("call/accept");
        game.RunFor(1);
        PressEscape();
        Assert.True(game.IsShown("call/play"));
        // About 2 s have been played by now. Two skips of 10 s lead past the end of the 20 s
        // recording, and from then on Escape may close the call.
        game.Screen.Tap("call/forward10");
        game.Screen.Tap("call/forward10");
        PressEscape();
        Assert.False(game.IsShown("call/play"));

        void PressEscape()
        {
            game.Screen.Press(PhysicalKey.Escape);
            game.RunFor(1);
        }
    }

    [AvaloniaFact]
    public void A_call_that_cannot_be_paid_rings_on_and_can_be_declined()
    {
        using var game = OpenChapter.Start();
        var wallet = game.Facade.GetPlayerMonetaryDataProxy();
        // This leaves 10 of the 100 diamonds, less than the price of 15. Accepting must then
        // neither start the recording nor take what is left.
        wallet.ConsumeDiamonds(90, default, out _);
        AddRecording(game);
        Ring(game);
        game.Screen.Tap("call/accept");
        game.RunFor(1);
        Assert.True(game.IsShown("call/accept"));
        game.Screen.Tap("call/reject");
        game.RunFor(1);
        Assert.Equal((false, 10), (game.IsShown("call/reject"), wallet.totalDiamonds));
    }

    [AvaloniaFact]
    public void A_call_costs_what_it_shows_even_if_a_pass_runs_out_while_it_rings()
    {
        using var game = OpenChapter.Start();
        var passes = game.Facade.GetBookPassesStorageProxy().proxyData;
        var bookId = game.Facade.GetCurrentChapterManifestProxy().manifest.GetFullId();
        // The pass has to carry the id of the book that is open and be active before the call
        // rings, because the price is settled at that moment.
        passes.bookPasses = [new BookPassStorageVO { bookId = bookId, type = BookPassStorageVO.Type.Day, state = BookPassStorageVO.State.IsActive }];
        AddRecording(game);
        Ring(game);
        // The pass is gone before the player answers, yet the call shown as free stays free: the
        // wallet keeps its 100 diamonds.
        passes.bookPasses.Clear();
        game.Screen.Tap("call/accept");
        game.RunFor(1);
        Assert.Equal((false, 100), (game.IsShown("call/accept"), game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds));
    }

    [AvaloniaFact]
    public void The_diamonds_of_a_call_lead_to_the_shop_only_while_it_rings_and_go_with_it()
    {
        using var game = OpenChapter.Start();
        game.Run(() => PreparedEconomy.AddShop(game.Facade));
        AddRecording(game);
        Ring(game);
        game.Screen.Tap("call/diamonds");
        game.RunFor(1);
        Assert.Equal("UIShopWindowMediator", TopWindow());
        // Closes the shop again, so that the ringing call beneath it can be answered.
        game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        game.RunFor(1);
        game.Screen.Tap("call/accept");
        game.RunFor(1);
        game.Screen.Tap("call/diamonds");
        game.RunFor(1);
        // Once the call is taken, the same tap opens no shop and the call window stays on top.
        Assert.Equal(IAudioCallWindow.MediatorName, TopWindow());
        game.Screen.Tap("call/reject");
        game.RunFor(1);
        Assert.False(game.IsShown("storyMenu/diamonds"));

        string? TopWindow() => game.Facade.GetCurrentClosableWindowStackProxy().GetTopStackWindowOrNull()?.mediatorName;
    }

    [AvaloniaFact]
    public void A_recording_can_be_skipped_through_repeated_and_dragged()
    {
        using var game = OpenChapter.Start();
        AddRecording(game);
        Ring(game);
        game.Screen.Tap("call/accept");
        game.RunFor(1);
        var calls = game.Facade.GetAudioCallsPlayerMediator().player;
        var timeLine = game.Host.Canvas.GetVisualDescendants().OfType<Panel>().Single(panel => panel.Name == "TimeLine");
        // After 1 s of playing, the first skip leads to about 11 s of 20 and the second past the
        // end.
        game.Screen.Tap("call/forward10");
        Assert.False(calls.IsCompleted);
        game.Screen.Tap("call/forward10");
        Assert.True(calls.IsCompleted);
        game.Screen.Tap("call/play");
        game.RunFor(2.1);
        Assert.Contains("00:02", game.Screen.Texts);
        // 00:16 is 15 s plus the 1.1 s played afterwards. 15 s is three quarters of the recording,
        // where a drag by a quarter of the width ends when it starts in the middle.
        game.Screen.Drag(timeLine, new Vector(timeLine.Bounds.Width / 4, 0));
        game.RunFor(1.1);
        Assert.Contains("00:16", game.Screen.Texts);
        // This tap pauses, so 2 s later the clock still shows 00:16.
        game.Screen.Tap("call/play");
        game.RunFor(2);
        Assert.Contains("00:16", game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Pressing_on_through_a_recording_neither_stops_it_nor_keeps_the_story_after_it()
    {
        using var game = OpenChapter.Start();
        AddRecording(game);
        Ring(game);
        game.Screen.Tap("call/accept");
        // Five is an odd number on purpose: if Space switched between playing and pausing, the
        // recording would now stand still and the texts would not change in the next 2 s.
        for (var i = 0; i < 5; i++)
            game.Screen.Press(PhysicalKey.Space);
        var heard = game.Screen.Texts.ToList();
        game.RunFor(2);
        Assert.NotEqual(heard, game.Screen.Texts);
        game.Screen.Tap("call/forward10");
        game.Screen.Tap("call/forward10");
        // With the recording at its end, the same key closes the call and releases the story.
        game.Screen.Press(PhysicalKey.Space);
        game.RunFor(1);
        Assert.NotEqual(AudioCallCmdDataVO.CmdName, game.Facade.GetStoryBlockedReasonOrNull());
    }

    [AvaloniaFact]
    public void What_a_recording_says_can_be_read_and_is_told_where_it_speaks_another_language()
    {
        using var game = OpenChapter.Start();
        AddRecording(game);
        // The key must be the name under which the clip is registered and announced. The lines
        // start at 1 s and 9 s, so the first is due 2 s after accepting, and the second after a
        // skip of 10 s.
        game.Facade.GetDisplayNamesMappingProxy().names.calls["hello"] = new CallWords
        {
            isTranslated = true, lines = [new CallLine { at = 1, text = "Hier ist Jonah." }, new CallLine { at = 9, text = "Nicht auflegen." }],
        };
        Ring(game);
        Assert.Equal("Elias\n1: Take the call: 15 diamonds\n2: Hang up", game.Screen.Announced);
        game.Screen.Tap("call/accept");
        game.RunFor(2);
        Assert.Contains("Hier ist Jonah.", game.Screen.Texts);
        // Since the words are marked as translated, the line is announced as well as shown.
        Assert.Equal("Hier ist Jonah.", game.Screen.Announced);
        game.Screen.Tap("call/forward10");
        game.RunFor(1);
        Assert.Contains("Nicht auflegen.", game.Screen.Texts);
    }

    /// <summary>
    /// Registers a silent clip of 20,000 samples at 1000 a second, which makes 20 s. The tests that
    /// skip, drag or wait for the end count on this length.
    /// </summary>
    private static void AddRecording(TestGame game)
    {
        var calls = new LoadedAudioCallsProxy(game.Facade);
        calls.AddAudioClipName(new AudioClip("hello", 1000, 1, new short[20_000]), "hello");
        game.Facade.RegisterProxy(calls);
    }

    /// <summary>
    /// The second of game time lets the call window come up, so callers can tap its buttons right
    /// away.
    /// </summary>
    private static void Ring(TestGame game)
    {
        Announce(game, new AudioCallCmdDataVO("hello", "Elias", 1));
        game.RunFor(1);
    }

    /// <summary>
    /// Sets the story state to a command and stops the story from taking input, so that a window
    /// can be tested without a script that leads to it.
    /// </summary>
    private static void Announce(TestGame game, ICmdData command) =>
        game.Facade.GetInkStoryStateProxy().UpdateStateWithDataAndSetStoryAsNotInteractable(InkStoryStateVO.State.Command, command);
}
