/*
 * Plays the first evening through without a display: its steps, its keys, what a screen reader is
 * told, and what is kept when the game closes halfway. A test launches a TestGame on the folder in
 * _data, moves on with DoStep or DoStepsTo, then looks at the proxy's record, the screen or the
 * commands in Heard. Another TestGame on the same folder acts as the next launch, so the tests
 * dispose the earlier one first. The step numbers belong to the script in the shipped settings and
 * have to move with it.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class SoftStartTests : IDisposable
{
    // Steps of the script that comes with the game.
    private const int FirstGenre = 6;
    /// <summary>
    /// DoStep returns from the first genre when the saved step has gone from 6 to 7.
    /// </summary>
    private const int AfterFirstGenre = 7;
    /// <summary>
    /// With answer 1 the evening is complete on reaching this step, and the game goes on to the
    /// book or the lobby.
    /// </summary>
    private const int LobbyStep = 15;
    /// <summary>
    /// DoStepsTo gets here with answer 2; with answer 1 the evening has already ended at step 15.
    /// </summary>
    private const int SecondGenre = 17;

    /// <summary>
    /// xUnit creates the class anew for each case, so no case finds the records of another, while
    /// the games within a case share them.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    /// <summary>
    /// Runs after the test method has returned, when its using declarations have already closed the
    /// games that work in the folder.
    /// </summary>
    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// Does a single step per launch, for steps 0 to 14, so the step number has to survive a
    /// restart each time. DoStep picks Sweet unless told otherwise, which is why the row of warm
    /// hearts has to come first at the end.
    /// </summary>
    [AvaloniaFact]
    public void Whoever_leaves_at_every_step_goes_on_from_there_and_finds_the_genre_first_in_the_lobby()
    {
        for (var step = 0; step < LobbyStep; step++)
        {
            using var game = new TestGame(_data).StartEvening();
            Assert.True(game.IsInEvening(), $"Step {step}");
            Assert.Equal(step, game.Facade.GetSoftStartProxy().proxyData.softStartStepId);
            game.DoStep();
            // Step 9 ends in the book. Without the way home the next launch would load the book
            // again instead of showing the evening at step 10.
            if (step + 1 == SoftStart.AfterBook)
                game.GoHome();
        }
        using var last = new TestGame(_data).StartEvening();
        Assert.False(last.IsInEvening());
        last.RunFor(1);
        string[] rows = ["Warm hearts, cold weather", "Just past the possible", "Playing with fire"];
        // Looks for whichever of the three titles comes first among the texts, no matter what else
        // the lobby shows before it.
        Assert.Equal(rows[0], last.Screen.Texts.First(rows.Contains));
    }

    /// <summary>
    /// The digits count through both halves of the wardrobe: 1 and 2 are shirts, 3 and 4 are
    /// trousers. So 1 and 4 make a whole outfit, which Enter can confirm.
    /// </summary>
    [AvaloniaFact]
    public void Digits_pick_what_to_wear_and_enter_takes_it()
    {
        using var game = new TestGame(_data).StartEvening();
        while (game.Facade.GetSoftStartProxy().GetStep().type != SoftStartStepType.Dressup)
            game.DoStep();
        var step = game.Facade.GetSoftStartProxy().proxyData.softStartStepId;
        game.RunFor(1.5);
        game.Screen.Press(PhysicalKey.Digit1);
        game.Screen.Press(PhysicalKey.Digit4);
        game.RunFor(0.5);
        Assert.Equal("Black trousers\nLooks good", game.Screen.Announced);
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(1.5);
        Assert.Equal(step + 1, game.Facade.GetSoftStartProxy().proxyData.softStartStepId);
    }

    [AvaloniaFact]
    public void Whoever_is_done_with_half_of_the_clothes_is_led_to_the_other_half()
    {
        using var game = new TestGame(_data).StartEvening();
        while (game.Facade.GetSoftStartProxy().GetStep().type != SoftStartStepType.Dressup)
            game.DoStep();
        game.RunFor(1.5);
        game.Screen.Tap("first_evening/dressup/polo");
        game.Screen.Tap("first_evening/dressup/confirm");
        // Catches the buttons in the middle of their movement, a twentieth of a second after the
        // tap. The angle is what tells the two pairs of trousers from the shirts, which stay
        // straight.
        game.RunFor(0.05);
        Assert.Equal(["jeans", "black_pants"], game.Host.Canvas.GetVisualDescendants().OfType<UISoftStartDressupButton>()
            .Where(button => Pose.Of(button).Angle != 0).Select(button => button.Id));
        // Space alone has to be enough from here: after three presses the jeans are on, the polo
        // is kept and the step is over.
        for (var i = 0; i < 3; i++)
        {
            game.Screen.Press(PhysicalKey.Space);
            game.RunFor(1.5);
        }
        Assert.Equal(("polo", "jeans"), (game.Facade.GetSoftStartProxy().proxyData.softStartOutfitShirt, game.Facade.GetSoftStartProxy().proxyData.softStartOutfitPants));
        Assert.NotEqual(SoftStartStepType.Dressup, game.Facade.GetSoftStartProxy().GetStep().type);
    }

    [AvaloniaFact]
    public void Whoever_hears_the_evening_finds_out_what_is_worn_and_what_the_button_is_for_that_waits_for_it()
    {
        using var game = new TestGame(_data).StartEvening();
        while (game.Facade.GetSoftStartProxy().GetStep().type != SoftStartStepType.Dressup)
            game.DoStep();
        game.RunFor(1.5);
        // Single also proves that just one button is disabled before anything is picked, the one
        // that confirms the outfit.
        var wardrobe = game.Host.Canvas.GetVisualDescendants().OfType<UISoftStartDressup>().Single();
        // Without a name of its own, it has none until it is laid out.
        Assert.Equal("Looks good", AutomationProperties.GetName(wardrobe.GetVisualDescendants().OfType<Button>().Single(button => !button.IsEnabled)));
        // The polo on 1 replaces the black shirt on 2, as both belong to the same half, and the
        // trousers on 4 leave it alone. So two choices end up checked, not three.
        foreach (var key in (PhysicalKey[])[PhysicalKey.Digit2, PhysicalKey.Digit1, PhysicalKey.Digit4])
            game.Screen.Press(key);
        Assert.Equal(["Polo shirt", "Black trousers"],
            wardrobe.Choices.OfType<RadioButton>().Where(button => button.IsChecked == true).Select(AutomationProperties.GetName));
    }

    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void Where_something_is_to_be_picked_the_first_key_only_shows_the_ring(PhysicalKey key)
    {
        using var game = new TestGame(_data).StartEvening();
        var evening = game.Facade.GetSoftStartProxy();
        // The pairs have to stand in the order of the script, because one game goes through both
        // and DoStep leads only forward.
        foreach (var (type, first) in new[] { (SoftStartStepType.Dressup, "dressup/polo"), (SoftStartStepType.GenreSelection, "genres/fantasy") })
        {
            while (evening.GetStep().type != type)
                game.DoStep();
            game.RunFor(1.5);
            // Kept for comparison because a shirt is on record before the player picks one: a new
            // record already says polo.
            var worn = evening.proxyData.softStartOutfitShirt;
            // Who reads on with one key after the other picks nothing.
            game.Screen.Press(key);
            // Follows at once, with no pause, when the ring may already be on a button. Even so it
            // must not pick anything.
            game.Screen.Press(key);
            game.RunFor(1.5);
            // Avalonia sets this pseudo-class for focus that should be visible, as after a key
            // press, so focus alone would not be enough.
            var ringed = game.Screen.TappableButtons.Single(button => button.Button.Classes.Contains(":focus-visible"));
            Assert.Equal("first_evening/" + first, ringed.Name);
            Assert.Equal((type, worn), (evening.GetStep().type, evening.proxyData.softStartOutfitShirt));
        }
    }

    [AvaloniaFact]
    public void Whoever_hears_the_evening_is_told_what_there_is_to_do()
    {
        using var game = new TestGame(_data).StartEvening();
        // The types stand in the order in which the script reaches them, since the loop below
        // cannot go back to an earlier one. In the genre text each book comes from the group given
        // to it in StartEvening, such as ml1 from the sweet one.
        foreach (var (step, told) in new[]
        {
            (SoftStartStepType.ScratchSurface, "Wipe the window"),
            (SoftStartStepType.Dressup, "1: Polo shirt\n2: Black shirt\n3: Jeans\n4: Black trousers"),
            (SoftStartStepType.GenreSelection, """
                What are you in the mood for tonight?
                1: Fantasy. Just past the possible. orchard1
                2: Romance. Warm hearts, cold weather. ml1
                3: Crime. Playing with fire. velvet1
                """),
            (SoftStartStepType.Reward, "A gift for you\n100 diamonds, 2 keys"),
        })
        {
            while (game.Facade.GetSoftStartProxy().GetStep().type != step)
                game.DoStep();
            game.RunFor(1);
            Assert.Equal(told, game.Screen.Announced);
        }
    }

    /// <summary>
    /// Reads the saved record at each step the disk takes, as a launch after a sudden end would
    /// find it. Step and genre have to change together: (6, Other) and (7, Sweet) may be seen, but
    /// neither (7, Other), where the pick is lost, nor (6, Sweet).
    /// </summary>
    [AvaloniaFact]
    public void Whoever_is_killed_while_picking_a_genre_has_picked_it_or_not()
    {
        var disk = new WatchedDisk();
        using var game = new TestGame(_data, disk).StartEvening();
        game.DoStepsTo(FirstGenre);
        var states = new List<(int, SoftStartGenre)>();
        void Look()
        {
            if (game.Host.Files.GetFromFileOrNull<SoftStartProxyVO>(Path.Combine(game.Host.PlayerFolder, "sstrt")) is { } saved)
                states.Add((saved.softStartStepId, saved.softStartSelectedGenre));
        }

        // Subscribed only now, so that the writes of steps 0 to 5 do not get into the list.
        disk.Stepping += Look;
        game.DoStep(SoftStartGenre.Sweet);
        // Adds the state in which the disk is left once the step is done.
        Look();
        Assert.Equal([(FirstGenre, SoftStartGenre.Other), (AfterFirstGenre, SoftStartGenre.Sweet)], states.Distinct());
    }

    /// <summary>
    /// Each case swaps one piece of the shipped settings for something the script check refuses,
    /// such as an unknown tag or a missing book. The plain start then loads the first book directly
    /// and shows no evening.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(""" "tag": "#sflaunch_book_reselection2" """, """ "tag": "#other" """)]
    [InlineData(""" "type": 2 """, """ "type": 12 """)]
    [InlineData(""" "type": 2 """, """ "type": 1 """)]
    [InlineData(""" "type": 2 """, """ "type": 6, "content": "#no_list" """)]
    [InlineData(""" "type": 2 """, """ "type": "two" """)]
    [InlineData(""" "softStartFirstBooks": ["orchard1", "ml1", "velvet1"] """, """ "softStartFirstBooks": ["orchard1"] """)]
    [InlineData(""" "softStartPlayersChoiceGenre": 1 """, """ "softStartPlayersChoiceGenre": -1 """)]
    [InlineData(""" ["en", "de", "es", "ar", "th"] """, """ ["de"] """)]
    [InlineData(""" ["orchard1", "ml1", "velvet1"] """, """ ["orchard1", "m1", "velvet1"] """)]
    [InlineData(""" "#sflaunch_greeting1" """, """ "#sflaunch_greting1" """)]
    [InlineData(""" "#sflaunch_book_hardly_begun" """, """ "It has hardly begun." """)]
    public void A_script_with_a_slip_gives_the_plain_start(string right, string slip)
    {
        // Replace does nothing when the text is not found, so this makes sure that the case still
        // fits the settings. The spaces only keep the quotation marks apart from those of the
        // literal, and Trim takes them off.
        Assert.Contains(right.Trim(), WholeGame.ShippedSettings);
        using var game = new TestGame(_data).StartEvening(WholeGame.ShippedSettings.Replace(right.Trim(), slip.Trim()));
        Assert.Equal(["LoadFirstChosenLandingBookCommand"], game.Heard);
        Assert.False(game.IsInEvening());
    }

    /// <summary>
    /// Answer 2 after the first book leads to a second choice of genre. Spicy selects velvet1 and
    /// ends by loading it, while Other selects no book and ends in the lobby.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(SoftStartGenre.Spicy, "velvet1")]
    [InlineData(SoftStartGenre.Other, null)]
    public void A_second_genre_leads_to_its_book_and_other_stories_to_the_lobby(SoftStartGenre genre, string? book)
    {
        using (var first = new TestGame(_data).StartEvening())
        {
            first.DoStepsTo(SoftStart.AfterBook);
            first.GoHome();
        }
        using var game = new TestGame(_data).StartEvening();
        var evening = game.Facade.GetSoftStartProxy();
        game.DoStepsTo(SecondGenre, answer: 2);
        // Anything heard on the way here has to go, or the wait below would end at once and the
        // comparison would find too much.
        game.Heard.Clear();
        game.DoStep(genre);
        Assert.Equal(book, evening.proxyData.softStartSelectedBook);
        game.DoStep();
        game.DoStep();
        game.RunUntil(() => game.Heard.Count > 0);
        Assert.Equal([book == null ? "OnLobbyLoadedEvent" : "LoadFirstChosenLandingBookCommand"], game.Heard);
        Assert.True(evening.IsCompleted());
    }

    /// <summary>
    /// Stops at step 10 without GoHome, so the player never came back to the evening. The next
    /// launch therefore loads the book instead of asking about it.
    /// </summary>
    [AvaloniaFact]
    public void Whoever_was_torn_out_of_the_first_chapter_or_on_the_way_there_reads_before_being_asked_how_it_was()
    {
        using (var first = new TestGame(_data).StartEvening())
            first.DoStepsTo(SoftStart.AfterBook);
        using var game = new TestGame(_data).StartEvening();
        Assert.Equal(["LoadFirstChosenLandingBookCommand"], game.Heard);
        Assert.False(game.IsInEvening());
    }

    [AvaloniaTheory]
    [InlineData(2, "That was quick! The story has hardly begun. Shall it go on?", "LoadFirstChosenLandingBookCommand")]
    [InlineData(40, "So, how do you like your first story?", "OnLobbyLoadedEvent")]
    public void Who_has_read_some_of_it_is_asked_how_they_like_the_story_and_who_has_not_goes_on_with_it(int linesRead, string question, string next)
    {
        using (var first = new TestGame(_data).StartEvening())
        {
            first.DoStepsTo(SoftStart.AfterBook);
            // ml1 is the book behind Sweet, which DoStep picks by default, so these lines count as
            // read in the first story. With 2 lines answer 1 goes back to the book, with 40 it
            // leads to the lobby.
            BookProgressUtility.SetStoryStateFor(
                first.Facade, "ml1", new StoryStateJsonDataVO(), new CurrentChapterCustomStateVO { linesRead = linesRead });
            first.GoHome();
        }
        using var game = new TestGame(_data).StartEvening();
        game.DoStep();
        // DoStep gives a message the same 4 seconds before it taps.
        game.RunFor(4);
        Assert.Contains(question, game.Screen.Texts);
        game.DoStepsTo(LobbyStep);
        game.RunUntil(() => game.Heard.Count > 0);
        Assert.Equal([next], game.Heard);
        Assert.True(game.Facade.GetSoftStartProxy().IsCompleted());
    }

    [AvaloniaFact]
    public void Whoever_wants_other_stories_finds_the_first_one_among_those_begun_and_not_at_the_head_of_the_lobby()
    {
        using (var first = new TestGame(_data).StartEvening())
        {
            first.DoStepsTo(FirstGenre);
            // Makes orchard1 the first story. It also heads the list that StartEvening publishes,
            // so finding ml1 before it in the lobby shows that it has lost that place.
            first.DoStep(SoftStartGenre.Fantasy);
            first.DoStepsTo(SoftStart.AfterBook);
            first.GoHome();
        }
        using var game = new TestGame(_data).StartEvening();
        game.DoStepsTo(SecondGenre, answer: 2);
        game.DoStep(SoftStartGenre.Other);
        game.DoStep();
        game.DoStep();
        game.RunUntil(() => game.Heard.Contains("OnLobbyLoadedEvent"));
        game.RunFor(2);
        string[] books = ["orchard1", "ml1", "velvet1"];
        Assert.Equal("ml1", game.Screen.Texts.First(books.Contains));
        Assert.Contains("Keep reading", game.Screen.Texts);
    }

    /// <summary>
    /// What was saved at step 7 with Sweet picked is not carried over to a script with another
    /// version: the step is 0 again and the genre Other.
    /// </summary>
    [AvaloniaFact]
    public void Another_script_begins_anew_and_its_first_genre_counts_as_the_first()
    {
        using (var game = new TestGame(_data).StartEvening())
            game.DoStepsTo(AfterFirstGenre);
        using var later = new TestGame(_data).StartEvening(WholeGame.ShippedSettings.Replace("\"softStartVersion\": 1", "\"softStartVersion\": 2"));
        var record = later.Facade.GetSoftStartProxy().proxyData;
        Assert.Equal((0, SoftStartGenre.Other, "polo"), (record.softStartStepId, record.softStartSelectedGenre, record.softStartOutfitShirt));
    }

    /// <summary>
    /// Takes the catalogue of LaunchWithCatalogue, because the small books of StartEvening say
    /// nothing about those the shipped script names. With more than one chapter available, the
    /// story can go on after the first.
    /// </summary>
    [AvaloniaFact]
    public void Every_genre_begins_with_a_book_that_goes_on()
    {
        using var game = new TestGame(_data);
        SimulatedPlatform.Create(game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        game.LaunchWithCatalogue(WholeGame.ShippedSettings).RunUntil(game.IsInEvening);
        foreach (var book in game.Facade.GetSoftStartProxy().GetConfig()!.softStartFirstBooks!)
            Assert.True(game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(book!)!.bookManifest.availableChapters > 1, book);
    }

    /// <summary>
    /// The check is static and needs only the config, so no game is launched and a plain Fact will
    /// do.
    /// </summary>
    [Fact]
    public void The_long_script_is_valid() => Assert.True(SoftStartProxy.IsValidConfig(SoftStartConfig.GetTestConfig()));
}
