/*
 * Drives the closet of looks, the name field and the diamond and ticket displays of a running
 * chapter on Avalonia's headless platform. Each test starts its own game with OpenChapter.Start,
 * opens a window through the facade, by a notification or by a tap, and lets time pass with
 * RunFor. It then reads what is shown, focused, announced or sent. Notifications have to be
 * listened for before the keys that cause them, since Heard and the observers are the only record
 * of a choice. Pauses are part of what is tested: the same key does different things soon after a
 * window opens and after a wait.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.StoryView;

public class LookClosetTests
{
    /// <summary>
    /// Filtering this list by visibility and comparing the rest with a single id fails both when
    /// the expected button is missing and when a second one shows beside it.
    /// </summary>
    private static readonly string[] Buttons = ["closet/confirm", "closet/buy", "closet/wear", "closet/worn"];

    /// <summary>
    /// The same look can end in different buttons: of1_ferry is already worn in the own closet, but
    /// has to be confirmed when the story offers it. of4_gala has to be bought in either place.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("of1_ferry", true, "closet/worn")]
    [InlineData("of1_ferry", false, "closet/confirm")]
    [InlineData("of2_knit", true, "closet/confirm")]
    [InlineData("of4_gala", true, "closet/buy")]
    [InlineData("of4_gala", false, "closet/buy")]
    [InlineData("of6_lantern", true, "closet/wear")]
    public void One_button_tells_what_can_be_done_with_the_selected_look(string outfit, bool isOwnCloset, string expected)
    {
        using var game = OpenChapter.Start();
        var player = game.Facade.GetPlayerOverallDataProxy();
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        // Makes of6_lantern a paid look that is already owned, which is the case that ends in
        // closet/wear. It has to happen before the closet opens.
        game.Facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumOutfits("of6_lantern");
        player.AddSeenOutfits(outfits);
        // The own closet is unlocked before it is opened, here and in the other tests that open
        // it.
        player.SetClosetLocked(false);
        var look = CurrentLook.Of(game.Facade);
        // The two ways in differ in how the look is selected: ShowOutfits takes its id as the last
        // argument, while the notification for the own closet carries none, so Select follows once
        // the window has opened.
        if (isOwnCloset)
            game.Facade.SendNotification(OpenUserClosetCommand.ClosetButtonPressed);
        else
            game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, outfit);
        game.RunFor(1.5);
        if (isOwnCloset)
            game.Facade.GetLookClosetWindowMediator().Select(outfit);
        game.RunFor(0.5);
        Assert.Equal([expected], Buttons.Where(game.IsShown));
        // The diamonds belong to the buy button: they have to be there with it and hidden in the
        // other cases.
        Assert.Equal(expected == "closet/buy", game.IsShown("storyMenu/diamonds"));
    }

    [AvaloniaTheory]
    [InlineData(PhysicalKey.Space)]
    [InlineData(PhysicalKey.Enter)]
    public void Reading_on_chooses_neither_a_look_nor_a_name_before_the_player_has_paused_there(PhysicalKey key)
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        game.Listen(OnOutfitChosenCommand.OutfitSelected, ApplyInputFieldReturnValueCommand.Name);
        PressOnThrough(() => game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, outfits[0].id));
        game.Facade.GetLookCloset().Hide();
        PressOnThrough(() => game.Facade.GetNameInput().Show("Who?", "Nora"));

        // Plays a reader who keeps pressing the same key while a window opens: one press before
        // it, seven after it, with no RunFor between them. None of these may choose. After 1.5
        // seconds of rest the keyboard has to work, and two presses of Enter have to give exactly
        // one notification.
        void PressOnThrough(Action open)
        {
            // Both windows are tried in one game, so the choice heard from the closet has to be
            // forgotten before the name field is checked for silence.
            game.Heard.Clear();
            game.Screen.Press(key);
            open();
            for (var i = 0; i < 7; i++)
                game.Screen.Press(key);
            Assert.Empty(game.Heard);
            game.RunFor(1.5);
            game.Screen.Press(PhysicalKey.Enter);
            game.Screen.Press(PhysicalKey.Enter);
            Assert.Single(game.Heard);
        }
    }

    [AvaloniaFact]
    public void Who_has_read_on_past_the_empty_field_still_types_the_name_into_it()
    {
        using var game = OpenChapter.Start();
        object? name = null;
        // Keeps the body of the notification, because the name itself matters here and not only
        // that one was sent.
        new NotificationObserver(game.Facade, [ApplyInputFieldReturnValueCommand.Name]).onNotificationReceived += notification => name = notification.body;
        game.Facade.GetNameInput().Show("Who?", "Nora");
        game.RunFor(3);
        // This Enter comes before anything is typed and must not close the field with the
        // suggested name, or the letters that follow would have nowhere to go.
        game.Screen.Press(PhysicalKey.Enter);
        // The name comes in two pieces. The first must not be added to the suggestion, and the
        // second must not replace the first: only then does the field hold "Ada".
        game.Screen.Type("A");
        game.Screen.Type("da");
        game.Screen.Press(PhysicalKey.Enter);
        Assert.Equal("Ada", name);
    }

    [AvaloniaFact]
    public void The_space_bar_alone_takes_the_suggested_name_and_stands_within_another()
    {
        using var game = OpenChapter.Start();
        var names = new List<object?>();
        new NotificationObserver(game.Facade, [ApplyInputFieldReturnValueCommand.Name]).onNotificationReceived += notification => names.Add(notification.body);
        game.Facade.GetNameInput().Show("Who?", "Nora");
        game.RunFor(3);
        // Even after three seconds the first Space sends nothing. The second one accepts "Nora",
        // which is the first entry in the list at the end.
        game.Screen.Press(PhysicalKey.Space);
        Assert.Empty(names);
        game.Screen.Press(PhysicalKey.Space);
        game.Facade.GetNameInput().Show("Who?", "Nora");
        game.RunFor(3);
        game.Screen.Type("Ida");
        // With "Ida" typed, Space belongs to the name. It must not send "Ida", nor leave a second
        // space beside the one that is typed with " Mae".
        game.Screen.Press(PhysicalKey.Space);
        game.Screen.Type(" Mae");
        game.Screen.Press(PhysicalKey.Enter);
        Assert.Equal(["Nora", "Ida Mae"], names);
    }

    [AvaloniaFact]
    public void Who_taps_on_without_a_pause_is_still_asked_for_the_name()
    {
        using var game = OpenChapter.Start();
        game.Listen(ApplyInputFieldReturnValueCommand.Name);
        game.Facade.GetNameInput().Show("Who?", "Nora");
        // The taps fall at 0.7, 1.4, 2.1 and 2.8 seconds. The last comes long after the field has
        // opened and still does nothing, so the wait is counted from the latest tap and not from
        // the opening. The full second that follows is long enough, and the next tap is accepted.
        for (var tap = 0; tap < 4; tap++)
        {
            game.RunFor(0.7);
            game.Facade.GetNameInput().OnCancelNameEntering();
        }
        Assert.Empty(game.Heard);
        game.RunFor(1);
        game.Facade.GetNameInput().OnCancelNameEntering();
        Assert.Single(game.Heard);
    }

    [AvaloniaFact]
    public void After_a_digit_the_keyboard_goes_on_with_the_look_that_it_has_chosen()
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        game.Listen(OnOutfitChosenCommand.OutfitSelected);
        game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, outfits[0].id);
        game.RunFor(3);
        // Moves the focus by keyboard until it is on one of the looks, so that the digit is
        // pressed from within their row.
        while (Focused() is not ToggleIconClosetTemplate)
            game.Screen.Press(PhysicalKey.Tab);
        // Digits count from one and the index from zero, so a look at index 3 is reached with
        // Digit1 + 3, which is Digit4. This holds for the first nine looks, as the digit keys
        // follow one another in PhysicalKey.
        game.Screen.Press(PhysicalKey.Digit1 + outfits.Index().First(outfit => outfit.Item.id == "of4_gala").Index);
        game.RunFor(0.5);
        // The digit has selected the look and also taken the focus from the looks to the button
        // that acts on it.
        Assert.Equal("buy", ButtonId.GetId(Focused()!));
        // The second digit is pressed while the buy button has the focus. It has to select
        // outfits[1] from there, and a single Enter has to be enough to choose that look.
        game.Screen.Press(PhysicalKey.Digit2);
        game.RunFor(2);
        game.Screen.Press(PhysicalKey.Enter);
        Assert.Single(game.Heard);

        Control? Focused() => TopLevel.GetTopLevel(game.Host.Canvas)!.FocusManager!.GetFocusedElement() as Control;
    }

    /// <param name="pause">Between the digit and Enter, and after an Enter that came too soon.</param>
    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter, 0)]
    [InlineData(PhysicalKey.Space, 1.5)]
    public void A_look_that_costs_something_is_paid_with_its_digit_and_then_Enter_or_Space(PhysicalKey key, double pause)
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        game.Listen(OnOutfitChosenCommand.OutfitSelected);
        game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, outfits[0].id);
        game.RunFor(3);
        game.Screen.Press(PhysicalKey.Digit1 + outfits.Index().First(outfit => outfit.Item.id == "of4_gala").Index);
        game.RunFor(pause);
        // Without a pause the key follows the digit at once and must not pay; only a second press,
        // 1.5 seconds later, does. In the other case that time has already passed between the
        // digit and the key, so its first press pays.
        if (pause == 0)
        {
            game.Screen.PressAtOnce(key);
            Assert.Empty(game.Heard);
            game.RunFor(1.5);
        }
        game.Screen.Press(key);
        Assert.Single(game.Heard);
    }

    [AvaloniaTheory]
    [InlineData("of1_ferry", true)]
    [InlineData("of4_gala", false)]
    public void Who_reads_slowly_is_told_what_the_next_key_does_before_it_chooses_a_look(string selected, bool isFree)
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        game.Listen(OnOutfitChosenCommand.OutfitSelected);
        // The last key press lies two seconds before the closet opens, so this player is not
        // someone who is still tapping through the text.
        game.Screen.Press(PhysicalKey.Space);
        game.RunFor(2);
        game.Facade.GetLookCloset().ShowOutfits(game.Facade.GetLoadedPlayerOutfitsProxy().outfits, look.phenotype, look.haircut, selected);
        game.RunFor(3);
        // The first press chooses nothing, although three seconds have passed. It only makes the
        // closet announce what the next press will do, for a free look and for one with a price
        // alike.
        game.Screen.Press(PhysicalKey.Space);
        Assert.Empty(game.Heard);
        game.RunFor(0.5);
        Assert.StartsWith("Wear this", game.Screen.Announced);
        game.RunFor(2);
        game.Screen.Press(PhysicalKey.Space);
        // The second Space puts on a free look. One that costs diamonds is not bought this way,
        // and nothing is sent.
        Assert.Equal(isFree ? 1 : 0, game.Heard.Count);
    }

    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void When_a_look_was_put_on_the_keyboard_stays_with_it_and_each_key_says_so(PhysicalKey key)
    {
        using var game = OpenChapter.Start();
        game.Facade.GetPlayerOverallDataProxy().SetClosetLocked(false);
        game.Facade.GetPlayerOverallDataProxy().AddSeenOutfits(game.Facade.GetLoadedPlayerOutfitsProxy().outfits);
        game.RunFor(0.5);
        // The focus is given as if by Tab, so that the closet is opened and used as by someone
        // with only a keyboard.
        game.Host.Buttons.GetButtonById("openCloset")!.control.Focus(NavigationMethod.Tab);
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(3);
        game.Facade.GetLookClosetWindowMediator().Select("of2_knit");
        game.RunFor(3);
        game.Screen.Press(PhysicalKey.Tab);
        game.Host.Buttons.GetButtonById("closet/confirm")!.control.Focus(NavigationMethod.Tab);
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(1);
        Assert.True(game.IsShown("closet/worn"));
        // Three rounds show that neither time nor further presses take the focus away from the
        // look that was put on. It is read anew in each round.
        for (var i = 0; i < 3; i++)
        {
            var look = Assert.IsType<ToggleIconClosetTemplate>(TopLevel.GetTopLevel(game.Host.Canvas)!.FocusManager!.GetFocusedElement());
            Assert.Equal("of2_knit", look.toggleId);
            // Overwrites the last announcement. Without this the name of the look could still
            // stand there from the round before, and the check below would pass though the key had
            // said nothing.
            game.Facade.GetUIStoryMediator().uiStory.Announce("Something else");
            game.RunFor(3);
            game.Screen.Press(key);
            game.RunFor(1);
            Assert.Equal(AutomationProperties.GetName(look), game.Screen.Announced);
        }
    }

    [AvaloniaFact]
    public void The_closet_opens_with_the_whole_selected_look_in_sight()
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        // The last look is selected because it lies at the far end of the row, where the closet
        // has to scroll to show it if the row is longer than the screen.
        game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, outfits[^1].id);
        game.RunFor(1.5);
        var icon = game.Host.Canvas.GetVisualDescendants().OfType<ToggleIconClosetTemplate>().Single(icon => icon.IsChecked == true);
        // The point is the upper right corner of the icon in coordinates of the canvas. If it lies
        // within the width of the stage, the icon is not cut off on the right.
        Assert.InRange(icon.TranslatePoint(new Point(icon.Bounds.Width, 0), game.Host.Canvas)!.Value.X, 0, Stage.Units.Width);
    }

    [AvaloniaFact]
    public void A_chapter_that_is_read_again_begins_with_the_face_that_she_has()
    {
        using var game = OpenChapter.Start();
        // Takes the last face, so that a closet which merely selects the first one fails as soon
        // as there are several.
        var face = game.Facade.GetLoadedPlayerPhenotypesProxy().phenotypes[^1].id;
        game.Facade.GetPlayerOverallDataProxy().SetPhenotype(face);
        // Stands for the story reaching the command that opens the closet of faces: the name of
        // the notification is the common prefix followed by the name of the command, and the body
        // carries the same command as the current state.
        game.Facade.SendNotification(InkStoryStateProxy.InkStoryStateChanged + OpenFaceClosetCmdData.CmdName,
            new InkStoryStateVO { currentStateData = new OpenFaceClosetCmdData() });
        game.RunFor(2);
        Assert.Equal(face, game.Host.Canvas.GetLogicalDescendants().OfType<ToggleIconClosetTemplate>().Single(icon => icon.IsChecked == true).toggleId);
    }

    [AvaloniaFact]
    public void A_look_bears_its_diamond_until_it_is_paid()
    {
        using var game = OpenChapter.Start();
        var bought = game.Facade.GetPremiumContentSaveDataProxy();
        var look = CurrentLook.Of(game.Facade);
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        bought.AddBoughtPremiumOutfits("of6_lantern");
        game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, "of4_gala");
        game.RunFor(1.5);
        // One look of each kind: of2_knit costs nothing, of6_lantern has been bought and of4_gala
        // is still to be paid. Only the last bears the mark.
        Assert.Equal((false, false, true), (IsMarked("of2_knit"), IsMarked("of6_lantern"), IsMarked("of4_gala")));
        bought.AddBoughtPremiumOutfits("of4_gala");
        // The closet stays open while the purchase is recorded; this call brings the marks up to
        // date with it.
        game.Facade.GetLookClosetWindowMediator().CheckPaidButtons();
        Assert.False(IsMarked("of4_gala"));

        bool IsMarked(string id) => game.Host.Canvas.GetLogicalDescendants().OfType<ToggleIconClosetTemplate>()
            .Single(icon => icon.toggleId == id).GetLogicalDescendants().OfType<Border>().Single(border => border.Name == "PremiumMark").IsVisible;
    }

    [AvaloniaFact]
    public void Whoever_hears_the_closet_is_told_its_looks_with_their_prices_and_then_each_one_that_is_tried()
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, outfits[0].id);
        game.RunFor(1.5);
        // On opening, the closet announces one line for each look, in the order of the list. So
        // the index of a line is also the index of its outfit.
        var told = game.Screen.Announced!.Split('\n');
        Assert.Equal(outfits.Count, told.Length);
        var dear = told.Index().First(line => line.Item.EndsWith(" diamonds"));
        game.Facade.GetLookClosetWindowMediator().Select(outfits[dear.Index].id);
        game.RunFor(0.5);
        // A line is the number of the look, a colon and what is announced when that look is tried.
        // For index 3 it has to be "4: " followed by that text, so the price is the same in both
        // places.
        Assert.Equal($"{dear.Index + 1}: {game.Screen.Announced}", dear.Item);
    }

    [AvaloniaFact]
    public void Whoever_hears_the_closet_is_told_how_to_come_back_from_the_heroine_alone_and_then_what_there_is_again()
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        var outfits = game.Facade.GetLoadedPlayerOutfitsProxy().outfits;
        game.Facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, outfits[0].id);
        game.RunFor(1.5);
        var told = game.Screen.Announced;
        // The first tap leaves the heroine alone on the screen and the announcement names the way
        // back. The second brings the looks back, and the whole list is announced again, word for
        // word.
        game.Screen.Tap("closet/look");
        game.RunFor(0.5);
        Assert.Equal("Her wardrobe", game.Screen.Announced);
        game.Screen.Tap("closet/look");
        game.RunFor(0.5);
        Assert.Equal(told, game.Screen.Announced);
    }

    [AvaloniaTheory]
    [InlineData("of2_knit", false)]
    [InlineData("of4_gala", true)]
    public void After_the_shop_the_closet_shows_diamonds_only_for_a_look_that_costs_some(string outfit, bool isForSale)
    {
        using var game = OpenChapter.Start();
        var look = CurrentLook.Of(game.Facade);
        game.Facade.GetLookCloset().ShowOutfits(game.Facade.GetLoadedPlayerOutfitsProxy().outfits, look.phenotype, look.haircut, outfit);
        // The panel is switched on for either look, so what is seen after the window stack has
        // changed has to depend on the selected look and not on the panel.
        game.Facade.GetTopMenuPanelMediator().SetPanelActive(true);
        game.RunFor(1);
        game.Facade.SendNotification(CurrentClosableWindowStackProxy.ClosableWindowStackChanged);
        game.RunFor(1);
        Assert.Equal(isForSale, game.IsShown("storyMenu/diamonds"));
    }

    [AvaloniaFact]
    public void When_a_pass_ends_the_diamonds_for_a_choice_stay_in_sight()
    {
        using var game = OpenChapter.Start();
        game.Facade.GetStoryScreen().SetPendingChoices([new InkChoiceVO { id = "dear", answer = "Yes", cost = 15, priceTier = 1 }]);
        game.RunFor(1);
        // The end of a pass changes what is shown at the top, but a choice for 15 diamonds is
        // still waiting, so the diamonds must remain.
        game.Facade.SendNotification(BookPassesStorageProxy.OnPassFinished);
        game.RunFor(1);
        Assert.True(game.IsShown("storyMenu/diamonds"));
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_answer_that_a_new_ticket_will_pay_shows_the_ticket(bool isItem)
    {
        using var game = OpenChapter.Start();
        var answer = new InkChoiceVO { id = "dear", answer = "brass_key", cost = 15, priceTier = 1 };
        if (isItem)
        {
            game.Facade.GetChooseItemWindow().Show("Take it");
            game.Facade.GetChooseItemWindow().TryShowChoices(new ChoicesCmdDataVO([answer]));
        }
        else
        {
            game.Facade.GetStoryScreen().SetPendingChoices([answer]);
        }
        game.RunFor(1);
        // Makes sure that the price is there first, so that the ticket seen below has come in
        // answer to the new one.
        Assert.Contains("15", game.Screen.Texts);
        // The ticket arrives while the answer is already on the screen, which has to change
        // without being opened again.
        game.Facade.GetEventTicketProxy().AddTickets(EventTicketType.ChoiceTicket, 1, "", AddCurrencyObjectId.Purchase);
        game.RunFor(1);
        // IsEffectivelyVisible also looks at the parents, so a ticket within a hidden panel does
        // not count.
        Assert.Contains(game.Host.Canvas.GetVisualDescendants().OfType<Image>(), picture => picture is { Name: "Ticket", IsEffectivelyVisible: true });
        // The pair is tickets, then diamonds. In the story the count of tickets appears at the
        // top, while the window for items shows neither of them there.
        Assert.Equal((!isItem, false), (game.IsShown("storyMenu/tickets"), game.IsShown("storyMenu/diamonds")));
    }

    [AvaloniaFact]
    public void The_own_closet_closes_by_the_home_button_and_gives_the_story_back()
    {
        using var game = OpenChapter.Start();
        game.Facade.GetPlayerOverallDataProxy().SetClosetLocked(false);
        game.RunFor(0.5);
        game.Screen.Tap("openCloset");
        game.RunFor(1.5);
        Assert.True(game.IsShown("closet/worn"));
        game.Screen.Tap("storyMenu/home");
        game.RunFor(1.5);
        Assert.False(game.IsShown("closet/worn"));
        // Closing has to let taps through to the story again. The manifest below is still
        // registered, which shows that the home button closed the closet and did not leave the
        // chapter.
        Assert.True(game.Facade.GetUIStoryMediator().uiStory.IsHitTestVisible);
        Assert.True(game.Facade.HasProxy(CurrentChapterManifestProxy.Name));
    }

    [AvaloniaFact]
    public void The_heroine_stands_in_her_own_closet_each_time_it_opens()
    {
        using var game = OpenChapter.Start();
        game.Facade.GetPlayerOverallDataProxy().SetClosetLocked(false);
        var heroine = game.Host.Canvas.GetLogicalDescendants().OfType<Panel>().Single(panel => panel.Name == "Preview");
        // The second round matters as much as the first: closing may move or fade the same panel,
        // and the next opening has to undo that.
        for (var opening = 1; opening <= 2; opening++)
        {
            game.Facade.SendNotification(OpenUserClosetCommand.ClosetButtonPressed);
            game.RunFor(1.5);
            // The values are compared exactly, so any movement or fading has to be finished within
            // the 1.5 seconds.
            Assert.Equal((true, 1.0, 0.0), (heroine.IsVisible, heroine.Opacity, Pose.Of(heroine).X));
            game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
            game.RunFor(1.5);
        }
    }
}
