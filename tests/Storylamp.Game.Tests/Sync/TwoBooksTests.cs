/*
 * Plays one player on two simulated devices against one simulated server and checks what is left
 * once their separate progress has been brought together. The constructor brings both devices to
 * the lobby with the same balance; a test then writes progress to each with Read and changes
 * diamonds directly. Meet lets a device synchronize and fails if the conflict question turns up,
 * while Choose waits for that question and answers it on the phone. The order of the calls is part
 * of each case, since the device that synchronizes first decides what the other one finds on the
 * server.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

/// <summary>A player reads on the phone, out of reach of the server, and on the tablet.</summary>
public sealed class TwoBooksTests : IDisposable
{
    private const string Question = "Which story goes on?";
    private const string OtherBook = "ml2";

    private readonly TestGame _server = new();
    private readonly TestGame _phone = new();
    private readonly TestGame _tablet = new();

    /// <summary>
    /// xUnit builds a new instance for each test and each data row, so no row sees diamonds or
    /// books from another.
    /// </summary>
    public TwoBooksTests()
    {
        _server.PublishBasics();
        _server.Publish("all_presented_books", "books", new AllPresentedBooksManifest { books = [WholeGame.PresentedBook, OtherBook] });
        _server.ConnectServer();
        _phone.LaunchBeside(_server).ReachLobby().Play();
        // Must come before the tablet's launch, so that it starts as the phone's player. The 140
        // diamonds checked below are the starting point of the sums in the tests.
        _tablet.PassFor(_phone);
        _tablet.LaunchBeside(_server).ReachLobby();
        Assert.Equal(140, _tablet.Diamonds());
    }

    public void Dispose()
    {
        // The devices go before the server that they are connected to.
        _tablet.Dispose();
        _phone.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// The rows cross which device read last with whether the server's answer got lost. Each device
    /// is ahead in a different book, so the two can be joined without asking: the tablet's
    /// nameless, answerless visit to the first book must not displace Anna and her 5 answers.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, 0, false)]
    [InlineData(true, 0, false)]
    [InlineData(false, 3, true)]
    [InlineData(true, 3, true)]
    public void Both_go_on_without_a_question_and_what_they_cost_is_paid_once(bool isPhoneLater, int answers, bool losesAnswer)
    {
        if (isPhoneLater)
            ReadOnTablet();
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        _phone.SpendDiamonds(30);
        if (!isPhoneLater)
            ReadOnTablet();
        if (losesAnswer)
        {
            // The phone's first attempt gets no answer and the second, with the fault cleared,
            // repeats it. Costs that were booked again on the repeat would show in the balance
            // below.
            _server.Server.Faults.Add(new FaultSettings { Method = "resolveStateConflict", LosesAnswer = true });
            Meet(_phone);
            _server.Server.Faults.Clear();
        }
        Meet(_phone);
        Meet(_tablet);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal(("Anna", "Berta"), (NameIn(device, WholeGame.PresentedBook), NameIn(device, OtherBook)));
            Assert.Equal((5, answers), (AnswersIn(device, WholeGame.PresentedBook), AnswersIn(device, OtherBook)));
            // Spending and earning from both devices add up: 140 less 30 on the phone, less 20 and
            // plus 6 on the tablet, gives 96 on each.
            Assert.Equal(140 - 30 - 20 + 6, device.Diamonds());
            Assert.Equal(1, device.Facade.GetPlayerMonetaryDataProxy().keys);
        }

        void ReadOnTablet()
        {
            Read(_tablet, WholeGame.PresentedBook, "", answers: 0, lines: 3);
            Read(_tablet, OtherBook, "Berta", answers, lines: 30);
            _tablet.SpendDiamonds(20);
            _tablet.Facade.GetPlayerMonetaryDataProxy().ConsumeOneKey(ConsumeCurrencyObjectId.Chapter, out _);
            _tablet.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(6, "end_chapter", AddCurrencyObjectId.EndChapter);
            _tablet.RunFor(2);
        }
    }

    /// <summary>
    /// Unequal gifts, 5 on the phone and 7 on the tablet, bring up the question. The choice settles
    /// only the balance, 140 + 5 = 145 for local or 140 + 7 = 147 for server; both books survive
    /// either way.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("conflict/local", 145)]
    [InlineData("conflict/server", 147)]
    public void Whoever_has_to_choose_between_gifts_gives_up_no_book(string choice, int diamonds)
    {
        Read(_tablet, OtherBook, "Berta", answers: 3);
        _tablet.EarnDiamonds(7);
        _tablet.RunFor(2);
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        _phone.EarnDiamonds(5);
        Choose(choice);
        Assert.Equal(("Anna", "Berta", diamonds), (NameIn(_phone, WholeGame.PresentedBook), NameIn(_phone, OtherBook), _phone.Diamonds()));
    }

    /// <summary>
    /// Here both devices named the heroine of the same book, so only one name can stay. The phone
    /// is asked, which makes its own Anna the local choice and the tablet's Berta the server one.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("conflict/local", "Anna")]
    [InlineData("conflict/server", "Berta")]
    public void Nobody_loses_a_heroine_whom_they_gave_a_name_without_a_question(string choice, string name)
    {
        Read(_tablet, OtherBook, "Berta", answers: 0, lines: 30);
        _tablet.RunFor(2);
        Read(_phone, OtherBook, "Anna", answers: 0, lines: 40);
        Choose(choice);
        Assert.Equal(name, NameIn(_phone, OtherBook));
    }

    /// <summary>
    /// Equal gifts of 1 on both devices end at 141, not 142, and Meet fails if a question is shown.
    /// </summary>
    [AvaloniaFact]
    public void A_gift_that_was_taken_on_both_is_no_question_and_counts_once()
    {
        _tablet.EarnDiamonds(1);
        _tablet.RunFor(2);
        _phone.EarnDiamonds(1);
        Meet(_phone);
        Meet(_tablet);
        Assert.Equal((141, 141), (_phone.Diamonds(), _tablet.Diamonds()));
    }

    private void Choose(string choice)
    {
        // The choice takes two taps, the option and then its confirmation, with a second of game
        // time after each step before the next.
        _phone.RunUntil(() => _phone.Screen.Texts.Contains(Question));
        _phone.RunFor(1);
        _phone.Screen.Tap(choice);
        _phone.RunFor(1);
        _phone.Screen.Tap("question/positive");
        _phone.RunFor(20);
    }

    private static void Meet(TestGame device)
    {
        device.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
        device.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        // Looks after every single second, because a question that came and went would be missed
        // by one check at the end.
        for (var seconds = 0; seconds < 20; seconds++)
        {
            device.RunFor(1);
            Assert.DoesNotContain(Question, device.Screen.Texts);
        }
    }

    /// <summary>
    /// Writes progress straight into the device's data instead of playing. The answers go in as the
    /// turn of the story state, so 5 becomes {"turn":5}, which AnswersIn counts back. The
    /// announcement comes last, when name, state, chapter and reading date are all in place.
    /// </summary>
    private static void Read(TestGame device, string book, string name, int answers, int lines = 0)
    {
        BookProgressUtility.SetPlayerOverallDataFor(device.Facade, book, new PlayerOverallDataVO { name = name });
        BookProgressUtility.SetStoryStateFor(
            device.Facade, book, new StoryStateJsonDataVO { stateJson = $$"""{"turn":{{answers}}}""" },
            new CurrentChapterCustomStateVO { linesRead = lines });
        BookProgressUtility.SetChapterProgressFor(device.Facade, book, new BookProgressCurrentChapterVO
        {
            chapterNumber = book == OtherBook ? 1 : 2, hasAlreadyStarted = true, lastOpened = device.Clock.GetUtcNow().UtcDateTime,
        });
        device.Facade.GetGameStateMetadataProxy().UpdateLastReadDate();
        device.Announce(SynchronizationRequestConfig.Important(book));
    }

    private static string? NameIn(TestGame device, string book) => BookProgressUtility.GetPlayerOverallDataFor(device.Facade, book)?.name;

    private static int AnswersIn(TestGame device, string book) =>
        Ink.Story.CountAnswers(BookProgressUtility.GetStoryStateFor(device.Facade, book)?.stateJson ?? "");
}
