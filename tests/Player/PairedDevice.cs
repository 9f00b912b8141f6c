/*
 * Plays one device of a player who has two, with random deeds and random faults of the connection
 * to a shared server. Act chooses a deed and Do carries it out: it notes the deed, may add a
 * fault, lets the game settle and ends in Check, which compares what the device holds with what it
 * held before. Where the two devices disagree, Answer chooses a side and writes down on the losing
 * device what it gives up. Other must therefore be set before a conflict can come up. The game is
 * replaced at each kill, while the data folder and the promises stay.
 */
using Storylamp.Backend.Settings;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Playing;

/// <summary>One of a player's devices. Whatever happens, it never holds less than they last agreed to.</summary>
internal sealed class PairedDevice : IDisposable
{
    /// <summary>
    /// Also names the book that only this device reads on in, see Act.
    /// </summary>
    private readonly string _name;
    private readonly TestGame _server;
    private readonly Random _random;
    private readonly List<string> _deeds;
    /// <summary>
    /// Outlives the game in it: after a kill the next one starts from the same folder.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private TestGame _game = null!;
    /// <summary>
    /// What the next Check must find at least; null until the first one, which accepts whatever is
    /// there.
    /// </summary>
    private Belongings? _agreed;

    /// <summary>What was given up of it on the other device; it lies here until this one hears of that.</summary>
    private Belongings? _givenUp;

    public PairedDevice(string name, TestGame server, Random random, List<string> deeds)
    {
        (_name, _server, _random, _deeds) = (name, server, random, deeds);
        Start();
    }

    /// <summary>The player's other device.</summary>
    public PairedDevice? Other { get; set; }

    /// <summary>How often the player had to choose.</summary>
    public int Questions { get; private set; }

    public IEnumerable<string> Unexplained => Ledger.FindUnexplained(_game.Facade, countsKeys: true);

    private SynchronizationWrapperMediator Synchronization => _game.Facade.GetSynchronizationWrapperMediator();

    public DateTimeOffset Now => _game.Clock.GetUtcNow();

    /// <summary>Lies about, such as while the player holds the other device.</summary>
    public void RestUntil(DateTimeOffset time) => _game.Clock.Advance(time - Now);

    /// <summary>Signs in, however often that takes.</summary>
    public void SignIn()
    {
        // A try can fail by the fault that Do adds, and Do clears the faults afterwards, so each
        // round is a new chance.
        while (!Synchronization.IsLoggedIn())
            Do("signs in", () => _game.Host.Loop.Start(() => Synchronization.BindSocialNetwork(SyncSNType.G)));
    }

    /// <param name="isQuiet">Whether to do only what is no question, whatever the other device has done.</param>
    public void Act(bool isQuiet = false)
    {
        _game.Step();
        // Quiet deeds are drawn from 8 to 19, which leaves out signing in and out, choices,
        // chapters and keys. What remains is buying diamonds (2 of 12), gifts (6), books (3) and
        // being killed (1).
        switch (isQuiet ? _random.Next(8, 20) : _random.Next(20))
        {
            case 8 or 9:
                // The id is made inside the action, after Do has added its note. The count has
                // grown by then, so two purchases do not get the same id: with an empty list the
                // first is p1.
                Do("buys diamonds", () => Buy($"p{_deeds.Count}"));
                break;
            case 2 or 3:
                Do("takes a choice", () => TakeChoice($"c{_deeds.Count}"));
                break;
            case 4 or 5:
                Do("finishes a chapter", () => _game.FinishChapter(_game.ChapterToRead()));
                break;
            case 6 or 7:
                Do("gets a key", () => GetKey($"k{_deeds.Count}"));
                break;
            case 0:
                Do("signs in", () => _game.Host.Loop.Start(() => Synchronization.BindSocialNetwork(SyncSNType.G)));
                break;
            case 1:
                Do("signs out", () => _game.Host.Loop.Start(Synchronization.UnbindSocialNetwork));
                break;
            case >= 10 and < 16:
                var gift = Gifts.Always[_random.Next(Gifts.Always.Length)];
                Do($"takes a gift ({gift})", () => _game.Take(gift));
                break;
            case >= 16 and < 19:
                Do("buys the next book, and reads on in one of its own", () =>
                {
                    BuyNextBook();
                    ReadOn(_name + "1");
                });
                break;
            default:
                // Does not go through Do: the game gets no time to settle, and whatever the last
                // deed left under way is cut off. Start ends with a Check against what was agreed
                // before the kill, so losing something over it fails the test.
                Note("is killed");
                _game.Dispose();
                Start();
                break;
        }
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_data, recursive: true);
    }

    private void Start()
    {
        var login = new KnownLogin();
        _game = new TestGame(_data);
        // A new game first catches up with the server's clock, in one step: if the server is 90
        // seconds ahead, it steps by 90.
        _game.Step((_server.Clock.GetUtcNow() - _game.Clock.GetUtcNow()).TotalSeconds);
        _game.LaunchBeside(_server, platform => platform with
        {
            SocialLogins = new Dictionary<SyncSNType, ISocialLogin> { [SyncSNType.G] = login },
        });
        Settle();
        _game.BeginFirstBook();
        Check();
    }

    private void Do(string deed, Action action)
    {
        // Of eight draws, 0 and 1 keep the request from the server, 2 and 3 lose only the answer
        // to it, and 4 to 7 leave the connection as it is.
        var luck = _random.Next(8);
        Note(deed + luck switch { < 2 => " without a connection", < 4 => " and hears no answer", _ => "" });
        if (luck < 4)
            _server.Server.Faults.Add(new FaultSettings { Method = "sync", Offline = luck < 2, LosesAnswer = luck >= 2 });
        action();
        // Once in five times the game is not left to settle, so the next deed meets it halfway.
        // The faults end here in either case.
        if (_random.Next(5) > 0)
            Settle();
        _server.Server.Faults.Clear();
        Check();
    }

    /// <summary>
    /// The belongings are those of the last Check, so a note shows what the device had before the
    /// deed.
    /// </summary>
    private void Note(string deed) => _deeds.Add($"{_name} {deed}, having {_agreed}");

    /// <summary>Answers what is asked, and lets the game come to rest.</summary>
    private void Settle()
    {
        // Runs for three seconds at least, since the lobby may still be in sight before a question
        // comes up, and gives up after 120.
        for (var seconds = 0; seconds < 3 || !IsInLobby(); seconds++)
        {
            Assert.True(seconds < 120, $"{_name} does not come back. {string.Join(" | ", _game.Screen.Texts)}");
            _game.RunFor(1);
            if (IsShown("conflict/local"))
                Answer();
            else if (IsShown("message/close"))
                _game.Screen.Tap("message/close");
        }
    }

    private void Answer()
    {
        // Taking the server's progress gives up this device's own, and taking the local one gives
        // up the other's. The loser's belongings are written down before the tap, because the tap
        // may replace them. From then on the loser is only held to what it agreed to without the
        // unpaid part.
        var choice = _random.Next(2) == 0 ? "local" : "server";
        Note($"is asked and takes {choice}");
        Questions++;
        // Whose progress it was hears of it later, without a question.
        var givenUp = choice == "server" ? this : Other!;
        (givenUp._givenUp, givenUp._agreed) = (Belongings.Of(givenUp._game), givenUp._agreed?.WithoutUnpaid());
        _game.Screen.Tap("conflict/" + choice);
        _game.RunFor(1);
        if (IsShown("question/positive"))
            _game.Screen.Tap("question/positive");
    }

    private bool IsInLobby() => !_game.Screen.Texts.Contains("Storylamp") && IsShown("navigation/books");

    private bool IsShown(string button) => _game.Host.Buttons.GetButtonById(button) != null;

    private void Check()
    {
        var belongings = Belongings.Of(_game);
        Assert.True(_agreed == null || belongings.Include(_agreed), $"{_name} has only {belongings} left of {_agreed}.");
        // While the progress given up still covers all that the device holds, it may not have
        // heard of the choice yet, and its unpaid things can still go. So they are not counted on.
        // As soon as it holds anything beyond that, everything counts again.
        _agreed = _givenUp?.Include(belongings) == true ? belongings.WithoutUnpaid() : belongings;
    }

    /// <summary>
    /// Reports success without going through a store; the id serves both as the source of the
    /// diamonds and as the transaction.
    /// </summary>
    private void Buy(string id) => _game.Facade.SendNotification(QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
        StoreProducts.UniversalSorted[0].sku, null, new PurchaseExecutor { diamonds = 20, source = id, internalId = _deeds.Count }.ToJson(),
        new QeltBankTransaction(id, "")));

    private void GetKey(string source) => _game.Facade.ChangeTogether(() =>
    {
        _game.Facade.GetPlayerMonetaryDataProxy().AddKeys(1, source, AddCurrencyObjectId.DailyReward);
        _game.Announce(SynchronizationRequestConfig.Important());
    });

    /// <summary>The same one that the other device buys, if this one has not heard of it.</summary>
    private void BuyNextBook()
    {
        var premium = _game.Facade.GetPremiumContentSaveDataProxy();
        // Goes through the books in a fixed order and takes the first whose chapter 1 is not
        // bought; with none left, nothing happens.
        if (Belongings.SoldBooks.FirstOrDefault(book => !premium.IsChapterAlreadyBought(book, 1)) is not { } next)
            return;
        // The proxy works on one book at a time, so it is set to this one before chapters are
        // added.
        premium.InitializeForBook(next);
        Pay(next, Belongings.PriceOfBook, "whole", () => premium.AddBoughtChapters(1));
    }

    private void ReadOn(string book)
    {
        _game.Facade.GetPremiumContentSaveDataProxy().InitializeForBook(book);
        // One number serves as the payment's id and as the turn in the saved story: after two
        // answers the next is paid for as "3" and saved as {"turn":3}.
        var answers = Belongings.AnswersIn(_game, book) + 1;
        Pay(book, Belongings.PriceOfAnswer, $"{answers}", () =>
        {
            BookProgressUtility.SetStoryStateFor(
                _game.Facade, book, new StoryStateJsonDataVO { stateJson = $$"""{"turn":{{answers}}}""" }, new CurrentChapterCustomStateVO());
            BookProgressUtility.SetChapterProgressFor(_game.Facade, book, new BookProgressCurrentChapterVO { hasAlreadyStarted = true });
        });
    }

    /// <summary>
    /// Payment, goods and announcement belong to one change. If the player cannot pay, nothing is
    /// taken or announced.
    /// </summary>
    private void Pay(string book, int price, string id, Action take) => _game.Facade.ChangeTogether(() =>
    {
        if (!PremiumPurchase.TryPay(_game.Facade, ContentType.StoryChoice, price, _ => true, id, new NotEnoughResourceVO()))
            return;
        take();
        _game.Announce(SynchronizationRequestConfig.Important(book));
    });

    private void TakeChoice(string id)
    {
        var premium = BookProgressUtility.GetPremiumContentDataFor(_game.Facade, WholeGame.PresentedBook) ?? new PremiumContentSaveDataVO();
        premium.boughtPremiumChoices.Add(id);
        // Has to be written back, since the data may have been created just above and belong to no
        // book yet.
        BookProgressUtility.SetPremiumContentDataFor(_game.Facade, WholeGame.PresentedBook, premium);
        _game.Announce(SynchronizationRequestConfig.NotImportant(WholeGame.PresentedBook));
    }
}
