/*
 * Checks what remains of a chapter when it is left, cut off, updated, finished or reset, with the
 * probe book as the story. A test plays to a known line and then either leaves and opens the book
 * again, or calls Restart, which starts another reader on the same game data while the first is
 * still in the story, as after a crash. Results are mostly read from Stage.LastShown, which holds
 * spoken lines as well as stage events in brackets. Dispose ends the later readers before the
 * first one, whose data they use.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Story.Probe;
using Storylamp.Game.Tests.Story.Silent;

namespace Storylamp.Game.Tests.Story;

public sealed class ChapterProgressTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so progress from one test does not reach the
    /// next through this field.
    /// </summary>
    private readonly StoryReader _reader = new(publish: game => ProbeBook.Publish(game));
    private readonly List<StoryReader> _later = [];

    public void Dispose()
    {
        _later.ForEach(reader => reader.Dispose());
        _reader.Dispose();
    }

    [AvaloniaFact]
    public void After_a_crash_the_last_line_is_shown_again()
    {
        // Leave is not called, so only what was saved during play can bring the line back.
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Still 1.").Game.Step();
        // Stops at the first line Mira speaks. A chapter that began anew would stop at "Mira:
        // Hello." and fail the comparison.
        var again = Restart().Open(ProbeBook.Id).ReadUntil(shown => shown.StartsWith("Mira"));
        Assert.Equal("Mira: Still 1.", again.Stage.LastShown);
    }

    [AvaloniaFact]
    public void After_a_crash_those_are_in_the_picture_who_were_there()
    {
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Still 1.").Game.Step();
        var again = Restart().Open(ProbeBook.Id).ReadUntil(shown => shown.StartsWith("Mira"));
        Assert.Equal(["Mira"], again.Facade.GetCurrentChapterCustomStateProxy().customData.company.Select(person => person.name));
    }

    [AvaloniaFact]
    public void A_line_that_asks_something_finds_people_as_they_were_before_it()
    {
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Hello.");
        // Emptied by hand so that Mira, who asks the question, counts as a newcomer. The saved
        // company must stay empty while the choice is open and hold one person once it is made.
        _reader.Facade.GetStoryScreen().people = [];
        _reader.GoTo("premium_choice").ReadUntil(_ => _reader.Stage.Choices.Count > 0);
        Assert.Equal("Mira: Choose.", _reader.Stage.LastShown);
        Assert.Empty(_reader.Facade.GetCurrentChapterCustomStateProxy().customData.company);
        _reader.Choose(0);
        Assert.Single(_reader.Facade.GetCurrentChapterCustomStateProxy().customData.company);
    }

    [AvaloniaTheory]
    [InlineData("way_out", 0)]
    [InlineData("way_out", 0.1)]
    [InlineData("way_out", 0.5)]
    [InlineData("marked_way_out", 0)]
    [InlineData("marked_way_out", 0.1)]
    [InlineData("marked_way_out", 0.5)]
    [InlineData("marked_way_out", 1)]
    public void Whoever_leaves_while_the_place_changes_comes_back_in_the_new_one(string knot, double seconds)
    {
        // The waits of 0 and 0.1 seconds are shorter than this exit, those of 0.5 and 1 longer, so
        // the player goes home both during and after it.
        _reader.Stage.SecondsToLeave = 0.3;
        _reader.Open(ProbeBook.Id).GoTo(knot).ReadUntil(_ => _reader.Stage.Choices.Count > 0).Choose(0);
        _reader.Game.RunFor(seconds);
        _reader.Leave();
        // The first line spoken after the return must already belong to the new place; hearing an
        // earlier one would mean that the story had gone back before the choice.
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown.StartsWith("Mira"));
        Assert.Equal("Mira: What air!", _reader.Stage.LastShown);
        Assert.Equal("yard", _reader.Facade.GetStoryBackgrounds().GetCurrentBackgroundName());
    }

    [AvaloniaFact]
    public void Whoever_leaves_at_a_question_is_not_asked_those_before_it_again()
    {
        const string Face = "[closet] face_a";
        const string Name = "[name] Who are you? (Nora)";
        // The knot asks for a face, then a name, then a face again. Each answer moves the saved
        // place on by one question.
        _reader.Open(ProbeBook.Id).GoTo("questions").ReadUntil(shown => shown == Face).PutOn("face_a");
        Await(Name);
        LeaveAndComeBackTo(Name);
        _reader.Facade.SendNotification(ApplyInputFieldReturnValueCommand.Name, "Ada");
        Await(Face);
        LeaveAndComeBackTo(Face);

        void Await(string question) => _reader.Game.RunUntil(() => _reader.Stage.LastShown == question);

        void LeaveAndComeBackTo(string question)
        {
            _reader.Leave();
            // Stops at whichever question comes first, so going back to the face instead of the
            // name is caught by the comparison below.
            _reader.Open(ProbeBook.Id).ReadUntil(shown => shown is Face or Name);
            Assert.Equal(question, _reader.Stage.LastShown);
        }
    }

    [AvaloniaFact]
    public void After_a_crash_points_do_not_count_twice()
    {
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Hello.");
        // Saves before the point is counted, and the story then counts it. After the restart it is
        // counted again from the saved state: had the later point slipped into that state, the
        // line would say 2.
        _reader.Facade.SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
        _reader.ReadUntil(shown => shown == "Mira: 1 point.");

        var again = Restart().Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: 1 point.");
        Assert.Equal("Mira: 1 point.", again.Stage.LastShown);
    }

    [AvaloniaFact]
    public void A_chapter_that_begins_anew_counts_anew_and_knows_the_heroines_name_and_what_she_came_in()
    {
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: 1 point.");
        // Visits the coat and name knots so that there is a changed look and a given name when the
        // chapter begins anew. The look must go back to of1_plain, while the name stays.
        _reader.GoTo("coat").ReadUntil(shown => shown == "Mira: Take my coat.").GoTo("name");
        _reader.Facade.SendNotification(ApplyInputFieldReturnValueCommand.Name, "Ada");
        _reader.Game.RunFor(0.1);

        // Version 1.1.0 makes the chapter begin anew. The condition accepts any number of points,
        // so a wrong count fails the comparison instead of being read past.
        var again = Restart(new Version(1, 1, 0)).Open(ProbeBook.Id).ReadUntil(shown => shown.EndsWith("point."));
        Assert.Equal("Mira: 1 point.", again.Stage.LastShown);
        Assert.Equal("Ada", again.Facade.GetInkStoryProxy().GetVariable(InkStoryProxy.PlayerNameVariable));
        Assert.Equal("of1_plain", again.Facade.GetPlayerOverallDataProxy().playerData.outfit);
    }

    /// <summary>
    /// The first name is the heroine's usual one in Arabic script and must turn into Nora. The
    /// second is the player's own choice and must come back unchanged.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("نورا", "Nora")]
    [InlineData("سلمى", "سلمى")]
    public void A_heroine_with_her_usual_name_has_it_in_the_language_that_is_read_now(string name, string expected)
    {
        _reader.Open(ProbeBook.Id).GoTo("name");
        _reader.Facade.SendNotification(ApplyInputFieldReturnValueCommand.Name, name);
        _reader.Game.RunFor(0.1);

        var again = Restart(new Version(1, 1, 0)).Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Hello.").GoTo("name");
        Assert.Equal($"[name] Who are you? ({expected})", again.Stage.LastShown);
        Assert.Equal(expected, again.Facade.GetPlayerOverallDataProxy().playerData.name);
    }

    [AvaloniaFact]
    public void After_a_crash_the_heroine_still_knows_what_she_wore_before()
    {
        _reader.Open(ProbeBook.Id).GoTo("coat");
        // The save is made before "Take my coat." is reached. The story runs past it and is cut
        // off, and on the second pass it must still name of1_plain as the former outfit, not the
        // look from the lost stretch.
        _reader.Facade.SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
        _reader.ReadUntil(shown => shown == "Mira: Take my coat.").Game.RunFor(0.1);

        var again = Restart().Open(ProbeBook.Id).ReadUntil(shown => shown.StartsWith("Mira: You wear"));
        Assert.Equal("Mira: You wear of1_plain.", again.Stage.LastShown);
    }

    [AvaloniaFact]
    public void A_fault_in_a_story_is_told_and_costs_neither_place_nor_reward()
    {
        _reader.Open(ProbeBook.Id).GoTo("broken").FinishLine();
        // Tries twice to get past the line, with a second for the story to react each time; the
        // same line must still be showing.
        _reader.Tap();
        _reader.Game.RunFor(1);
        _reader.Tap();
        _reader.Game.RunFor(1);
        Assert.Equal("Mira: Careful.", _reader.Stage.LastShown);

        var again = Restart().Open(ProbeBook.Id).ReadUntil(shown => shown.StartsWith("Mira"));
        Assert.Equal("Mira: Careful.", again.Stage.LastShown);
    }

    [AvaloniaFact]
    public void The_next_chapter_remembers_what_this_one_counted_in_the_same_types()
    {
        _reader.Open(ProbeBook.Id).ReadToEnd().Leave();
        // The second chapter costs a key, unlike the first.
        _reader.SetWallet(keys: 1);
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: 2 point.");
        Assert.Equal("Mira: 2 point.", _reader.Stage.LastShown);
        // A flag that came back as a number or a string would still hold a value but no longer
        // have the type the story gave it.
        Assert.Equal(Ink.ValueKind.Bool, _reader.Facade.GetInkStoryProxy().story.Variables["is_brave"].Kind);
    }

    /// <summary>
    /// A change in the third number alone, as in 1.0.9, keeps the saved place. A change in the
    /// second, as in 1.1.0, sends the reader back to the first line.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(1, 0, 9, "Mira: Still 1.")]
    [InlineData(1, 1, 0, "Mira: Hello.")]
    public void A_chapter_that_has_changed_much_begins_anew(int major, int minor, int patch, string line)
    {
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Still 1.").Leave();
        var again = Restart(new Version(major, minor, patch)).Open(ProbeBook.Id).ReadUntil(shown => shown.StartsWith("Mira"));
        Assert.Equal(line, again.Stage.LastShown);
    }

    [AvaloniaFact]
    public void A_finished_chapter_pays_two_diamonds_and_leads_to_the_next()
    {
        _reader.Open(ProbeBook.Id).ReadToEnd().Game.RunFor(0.5);
        Assert.Equal("[end] 2", _reader.Stage.LastShown);
        var progress = BookProgressUtility.GetChapterProgressFor(_reader.Facade, ProbeBook.Id)!;
        // The progress already points to chapter 2, not yet started, while the end of chapter 1 is
        // still on the stage.
        Assert.Equal((2, false, false), (progress.chapterNumber, progress.hasAlreadyStarted, progress.hasCompleted));

        _reader.Leave();
        // The finished chapter's story state must be gone, or the next opening could resume it.
        Assert.Null(BookProgressUtility.GetStoryStateFor(_reader.Facade, ProbeBook.Id));
        Assert.Equal(1, _reader.Facade.GetPlayerPlaythroughProgressProxy().totalChaptersPlayed);
    }

    [AvaloniaFact]
    public void A_chapter_reset_keeps_the_chapter_and_a_book_reset_does_not()
    {
        _reader.Open(ProbeBook.Id).ReadToEnd().Leave();
        _reader.SetWallet(keys: 1);
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: Last.").Leave();
        var book = _reader.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(ProbeBook.Id)!;
        // Puts the book into the preview, which the resets rely on: the book reset below also
        // switches this proxy's manifest back to chapter 1.
        _reader.Facade.RegisterProxy(new CurrentlyPreviewingBookProxy(book.chapterManifest, _reader.Facade));

        _reader.Facade.SendNotification(ResetChapterCommand.OnChapterResetPressed);
        Assert.Equal((2, false), (book.chapterProgress.chapterNumber, book.chapterProgress.hasAlreadyStarted));
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown.EndsWith("point.")).Leave();
        // The point from chapter 1 survives a chapter reset, so chapter 2 counts from 1 to 2.
        // After the book reset further down, the count begins at 1 again.
        Assert.Equal("Mira: 2 point.", _reader.Stage.LastShown);

        _reader.Facade.SendNotification(ResetBookCommand.OnBookResetPressed);
        Assert.Equal(1, _reader.Facade.GetCurrentlyPreviewingBookProxy().chapterManifest!.chapterNumber);
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: 1 point.");
        Assert.Equal("Mira: 1 point.", _reader.Stage.LastShown);
    }

    [AvaloniaFact]
    public void A_chapter_pays_only_who_reads_it_the_first_time()
    {
        _reader.SetWallet(diamonds: 10);
        for (var time = 0; time < 2; time++)
        {
            _reader.Open(ProbeBook.Id).ReadToEnd().Leave();
            // 10 diamonds and the reward of 2 make 12. The second round must also end at 12,
            // because the book reset does not make the reward payable again.
            Assert.Equal(12, _reader.Wallet.totalDiamonds);
            var book = _reader.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(ProbeBook.Id)!;
            _reader.Facade.RegisterProxy(new CurrentlyPreviewingBookProxy(book.chapterManifest, _reader.Facade));
            _reader.Facade.SendNotification(ResetBookCommand.OnBookResetPressed);
        }
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_chapter_of_a_finished_book_begins_again_as_it_did_the_first_time(bool isReset)
    {
        _reader.SetWallet(keys: 1);
        _reader.Open(ProbeBook.Id).ReadToEnd().Leave();
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown == "Mira: 2 point.").GoTo("closet");
        // Leaves a trace that a fresh start has to remove: the closet must be locked again at the
        // end, just as the variable picked must be empty.
        _reader.Facade.GetPlayerOverallDataProxy().SetClosetLocked(false);
        _reader.ReadToEnd().Leave();
        var book = _reader.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(ProbeBook.Id)!;
        // Makes sure that chapter 2 really was the last one, since the rest of the test depends on
        // a completed book.
        Assert.True(book.chapterProgress.hasCompleted);

        _reader.Facade.RegisterProxy(new CurrentlyPreviewingBookProxy(book.chapterManifest, _reader.Facade));
        // Without the reset, merely opening the completed book must give the same fresh start.
        if (isReset)
            _reader.Facade.SendNotification(ResetChapterCommand.OnChapterResetPressed);
        _reader.Open(ProbeBook.Id).ReadUntil(shown => shown.EndsWith("point."));
        Assert.Equal("Mira: 2 point.", _reader.Stage.LastShown);
        Assert.Equal("", _reader.Facade.GetInkStoryProxy().GetVariable("picked"));
        Assert.True(_reader.Facade.GetPlayerOverallDataProxy().playerData.isClosetLocked);
    }

    /// <summary>
    /// Starts another reader on the first one's data and publishes the book again, in the given
    /// version if there is one. The first reader is neither left nor disposed here, so nothing is
    /// saved on its behalf at this point.
    /// </summary>
    private StoryReader Restart(Version? version = null)
    {
        var reader = new StoryReader(_reader.Game.Data, game => ProbeBook.Publish(game, version));
        _later.Add(reader);
        return reader;
    }
}
