/*
 * Sets up a conflict between two devices of one player and checks what each has after the phone
 * has chosen a story. The constructor gets both devices to the point where the phone shows the
 * question: the tablet has finished chapter 2 and sent it, while the phone stands in the middle of
 * that chapter. The tests then let the tablet or the server interfere before or after `Choose`,
 * and `Meet` brings the devices together one by one. Chapter, diamonds and chapters played tell
 * whose story went on. The server is a third `TestGame`, which must be connected before the
 * devices launch beside it.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

/// <summary>A player chooses one story, and the other device goes on meanwhile, again and again.</summary>
public sealed class LateChoiceTests : IDisposable
{
    /// <summary>
    /// The constructor waits for this very text, so the checks that it is absent cannot pass merely
    /// because the wording has changed.
    /// </summary>
    private const string Question = "Which story goes on?";
    private const string OtherBook = "ml2";

    /// <summary>
    /// The phone has a directory of its own, so that `StartPhoneAgain` can open a second `TestGame`
    /// on what the first one saved.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly TestGame _server = new();
    private readonly TestGame _tablet = new();
    private TestGame _phone;

    public LateChoiceTests()
    {
        _server.PublishBasics();
        _server.Publish("all_presented_books", "books", new AllPresentedBooksManifest { books = [WholeGame.PresentedBook, OtherBook] });
        _server.ConnectServer("{}");
        _phone = new TestGame(_data).LaunchBeside(_server).ReachLobby();
        _phone.Play();
        _tablet.PassFor(_phone);
        _tablet.LaunchBeside(_server).ReachLobby();
        // The phone is in the middle of the second chapter, and the tablet at its end.
        Read(_tablet, chapter: 2, answers: 9);
        // This takes the tablet to chapter 3 with 4 more diamonds and one more chapter played than
        // the phone, which is how the tests tell the two stories apart.
        FinishChapter(_tablet);
        // The tablet's state needs this time to reach the server first; the phone then announces a
        // different one and is asked.
        _tablet.RunFor(2);
        Read(_phone, chapter: 2, answers: 5);
        TakeReward(_phone, "hat", 2);
        Await(Question);
    }

    /// <summary>
    /// The devices go before the server they are connected to, and the directory goes last, when no
    /// phone uses it any more.
    /// </summary>
    public void Dispose()
    {
        _tablet.Dispose();
        _phone.Dispose();
        _server.Dispose();
        Directory.Delete(_data, recursive: true);
    }

    [AvaloniaTheory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void This_device_goes_on_as_chosen_however_far_the_other_one_has_read_since(bool isPaid, bool isStartedAgain)
    {
        // The tablet moves on while the phone still shows the question, so the phone's first
        // choice concerns a state that is out of date.
        Read(_tablet, chapter: 3, answers: 2);
        if (isPaid)
            Pay(_tablet);
        _tablet.RunFor(2);
        Choose("conflict/local");
        // The first choice does not settle it: the question comes back, and until it is answered
        // the phone keeps its own chapter 2 and its one chapter played.
        Await(Question);
        Assert.Equal((2, 1), (_phone.ChapterToRead(), ChaptersPlayed(_phone)));
        _phone.Take("message");
        if (isStartedAgain)
            StartPhoneAgain();
        // Turn 2 stays as it was and the lines read go from 0 to 3, so the tablet announces yet
        // another state before the second choice. This time the choice holds.
        Read(_tablet, chapter: 3, answers: 2, lines: 3);
        _tablet.RunFor(2);
        Choose("conflict/local");
        _phone.RunFor(20);
        Assert.DoesNotContain(Question, _phone.Screen.Texts);
        Meet(_tablet);
        Meet(_phone);
        // The phone's story brings the 2 diamonds of its hat and not the 4 of the tablet's
        // finished chapter, which makes 147, or 167 with the payment. The tablet's payment thus
        // outlives the story it was made in.
        foreach (var device in (TestGame[])[_phone, _tablet])
            Assert.Equal((2, 140 + 2 + 5 + (isPaid ? 20 : 0), 1), (device.ChapterToRead(), device.Diamonds(), ChaptersPlayed(device)));
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_chooses_otherwise_the_second_time_gets_all_that_is_there(bool isPaid)
    {
        Read(_tablet, chapter: 3, answers: 2);
        if (isPaid)
            Pay(_tablet);
        _tablet.RunFor(2);
        Choose("conflict/local");
        Await(Question);
        _phone.Take("message");
        // The second answer differs from the first, and the second one counts: both devices end in
        // the tablet's chapter 3.
        Choose("conflict/server");
        _phone.RunFor(20);
        Meet(_tablet);
        Meet(_phone);
        // Now the 4 diamonds for the finished chapter are there and the 2 of the hat are not: 149,
        // or 169 with the payment.
        foreach (var device in (TestGame[])[_phone, _tablet])
            Assert.Equal((3, 140 + 4 + 5 + (isPaid ? 20 : 0), 2), (device.ChapterToRead(), device.Diamonds(), ChaptersPlayed(device)));
    }

    [AvaloniaFact]
    public void A_choice_that_arrived_without_an_answer_is_not_asked_for_again()
    {
        // The server carries out the request and its answer is lost, so the phone cannot know that
        // its choice has arrived.
        _server.Server.Faults.Add(new FaultSettings { Method = "sync", LosesAnswer = true });
        Choose("conflict/local");
        _server.Server.Faults.Clear();
        // The tablet meets the server before the phone does. Its return from chapter 3 to 2 proves
        // that the choice took effect there.
        Meet(_tablet);
        Assert.Equal(2, _tablet.ChapterToRead());
        Read(_tablet, chapter: 2, answers: 7);
        TakeReward(_tablet, "coat", 3);
        _tablet.RunFor(2);
        Meet(_phone);
        Meet(_tablet);
        // The hat's 2 and the coat's 3 add up to 145, because the tablet earned the coat after it
        // had taken over the phone's story. The 4 for the dropped chapter end are gone.
        foreach (var device in (TestGame[])[_phone, _tablet])
            Assert.Equal((2, 140 + 2 + 3, 1), (device.ChapterToRead(), device.Diamonds(), ChaptersPlayed(device)));
    }

    [AvaloniaFact]
    public void Whoever_chooses_the_other_story_while_the_server_is_away_is_told_so_and_gets_it_later()
    {
        _server.Server.Faults.Add(new FaultSettings { Method = "sync", Offline = true });
        Choose("conflict/server");
        _phone.RunFor(20);
        Assert.Contains(_phone.Screen.Texts, text => text.StartsWith("We can't reach our bookshelf", StringComparison.Ordinal));
        // Until the server can be reached, the phone stays in its own story rather than in half of
        // another.
        Assert.Equal(2, _phone.ChapterToRead());
        _phone.Take("message");
        _server.Server.Faults.Clear();
        // Nobody taps a choice again here: `Meet` fails if the question is back, so the earlier
        // choice must have been kept.
        Meet(_phone);
        Assert.Equal(3, _phone.ChapterToRead());
    }

    private static int ChaptersPlayed(TestGame device) => device.Facade.GetPlayerPlaythroughProgressProxy().totalChaptersPlayed;

    /// <summary>
    /// Its 20 diamonds are the 20 that the sums above add when `isPaid` is true.
    /// </summary>
    private static PurchaseExecutor PassForBook => new()
    {
        product = PurchasedProductType.GoldenPass, payload = WholeGame.PresentedBook, diamonds = 20, internalId = 1,
    };

    /// <summary>
    /// Reports a finished purchase straight to the game, without the store's window, so that a test
    /// can pay at an exact moment.
    /// </summary>
    private static void Pay(TestGame device) => device.Facade.SendNotification(
        QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
            StoreProducts.UniversalSorted[0].sku, null, PassForBook.ToJson(),
            new QeltBankTransaction("pack", "")));

    /// <summary>
    /// Both counters get a note under a key of book and chapter besides the plain increase, and
    /// `ChangeTogether` makes one change of the four calls. The amount in the note must equal the
    /// diamonds added, 4 in both. `Read` then opens chapter 3 with no answers, so it counts as not
    /// yet started.
    /// </summary>
    private static void FinishChapter(TestGame device)
    {
        device.Facade.ChangeTogether(() =>
        {
            device.Facade.GetPlayerPlaythroughProgressProxy().IncreaseTotalChapterPlayed();
            device.Facade.GetCurrencyTrackingProxy().NoteOnce("totalChaptersPlayed", $"{WholeGame.PresentedBook} 2", 1);
            device.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(4, "end_chapter", AddCurrencyObjectId.EndChapter);
            device.Facade.GetCurrencyTrackingProxy().NoteOnce("diamonds", $"{WholeGame.PresentedBook} end 2", 4);
        });
        Read(device, chapter: 3, answers: 0);
    }

    /// <summary>
    /// The id is part of the note's key, so "hat" and "coat" are two gains; a repeated id would be
    /// the same one.
    /// </summary>
    private static void TakeReward(TestGame device, string id, int diamonds)
    {
        device.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(diamonds, "random_reward", AddCurrencyObjectId.RandomReward);
        device.Facade.GetCurrencyTrackingProxy().NoteOnce("diamonds", $"{WholeGame.PresentedBook} reward {id}", diamonds);
        device.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
    }

    /// <summary>
    /// Writes a whole reading position as the game would have it: `answers: 9` gives the state
    /// `{"turn":9}` and a chapter that has started. The announcement comes last, so that it covers
    /// all that was written before.
    /// </summary>
    private static void Read(TestGame device, int chapter, int answers, int lines = 0)
    {
        const string book = WholeGame.PresentedBook;
        BookProgressUtility.SetPlayerOverallDataFor(device.Facade, book, new PlayerOverallDataVO { name = "Nora" });
        BookProgressUtility.SetStoryStateFor(
            device.Facade, book, new StoryStateJsonDataVO { stateJson = $$"""{"turn":{{answers}}}""" },
            new CurrentChapterCustomStateVO { linesRead = lines });
        BookProgressUtility.SetChapterProgressFor(device.Facade, book, new BookProgressCurrentChapterVO
        {
            chapterNumber = chapter, hasAlreadyStarted = answers > 0, lastOpened = device.Clock.GetUtcNow().UtcDateTime,
        });
        device.Facade.GetGameStateMetadataProxy().UpdateLastRead(book);
        device.Announce(SynchronizationRequestConfig.Important(book));
    }

    private void StartPhoneAgain()
    {
        var now = _phone.Clock.GetUtcNow();
        _phone.Dispose();
        _phone = new TestGame(_data);
        // The new game has a clock of its own. It is moved on by the difference, so that the phone
        // does not go back in time when it starts again.
        _phone.Step((now - _phone.Clock.GetUtcNow()).TotalSeconds);
        _phone.LaunchBeside(_server);
    }

    private void Await(string text) => _phone.RunUntil(() => _phone.Screen.Texts.Contains(text));

    /// <summary>
    /// A choice takes two taps, the story and then the confirmation, with time between them for the
    /// next window to appear.
    /// </summary>
    private void Choose(string choice)
    {
        Await(Question);
        _phone.RunFor(1);
        _phone.Screen.Tap(choice);
        _phone.RunFor(1);
        _phone.Screen.Tap("question/positive");
        _phone.RunFor(2);
    }

    private static void Meet(TestGame device)
    {
        device.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
        // A fresh id on each call makes sure that the device has something new to send, even if
        // nothing else has changed since the last meeting.
        device.Facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed($"{Guid.NewGuid()}");
        device.RunFor(20);
        Assert.DoesNotContain(Question, device.Screen.Texts);
    }
}
