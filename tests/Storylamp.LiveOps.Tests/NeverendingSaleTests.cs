/*
 * Exercises the endless sale at two levels: the block generator alone, with seeded random numbers,
 * and the whole game, played through its buttons on a headless platform. The interface tests call
 * Start, which writes the player's progress and launches with one sale broadcast, and then press
 * buttons through Tap, which lets game time pass after each press. Balances and remaining packs
 * are read through Wallet and Sale, which ask whatever _game is at that moment, so they stay right
 * when a test swaps in a second game built on the data of _first.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Interactivity;
using Storylamp.Game.Books;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class NeverendingSaleTests : IDisposable
{
    private readonly TestGame _first = new();
    private TestGame _game;

    public NeverendingSaleTests() => _game = _first;

    private NeverendingSaleProxy Sale => _game.Facade.GetNeverendingSaleProxy();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    public void Dispose()
    {
        // The comparison keeps a game that was never replaced from being disposed twice. A second
        // game goes first, because it was built on the data of _first.
        if (_game != _first)
            _game.Dispose();
        _first.Dispose();
    }

    /// <summary>
    /// The fixed seed makes a failure repeatable, and i % 3 goes through three parameter sets in
    /// turn. The paid pack must come first; of the free ones after it, exactly one brings diamonds,
    /// alone in its pack and in the first or second free place.
    /// </summary>
    [Fact]
    public void Ten_thousand_blocks_keep_the_rules()
    {
        var generator = new NeverendingSaleBlocksGenerator(new Random(26));
        var config = OfferSamples.NeverendingSale;
        for (var i = 0; i < 10_000; i++)
        {
            var parameters = config.blockGenerationParameters[i % 3];
            var block = generator.GenerateBlock(parameters, config);
            var (paid, value) = (ValueOf(block[0]), block.Sum(ValueOf));
            Assert.Equal(parameters.freePacksAmount + 1, block.Count);
            Assert.True(block[0] is { isFree: false, diamonds: 0 } && block[0].GetItems().Count is > 0 and <= 3);
            Assert.All(block.Skip(1), pack => Assert.True(pack.isFree && pack.GetItems().Count > 0));
            var diamonds = Assert.Single(block, pack => pack.diamonds > 0);
            Assert.True(block.IndexOf(diamonds) is 1 or 2 && diamonds.GetItems().Count == 1 && diamonds.diamonds >= parameters.minDiamonds);
            // The paid pack must hold 40 to 60 percent of the value of its block, with 0.001 of
            // room for float sums. By the rates in ValueOf, 5 diamonds and a key count 0.08 * 5 +
            // 0.4 = 0.8.
            Assert.InRange(paid / value, 0.399f, 0.601f);
        }

        float ValueOf(NeverendingSalePackVO pack) =>
            0.08f * pack.diamonds + 0.4f * pack.keys + 0.3f * (pack.choiceTickets + pack.outfitTickets + pack.haircutTickets);
    }

    /// <summary>
    /// No growth, negative growth, and diamonds so dear that the minimum of 5 is worth 250: each
    /// must still give a block of the full length, so 2 free packs make 3 in all, with no pack
    /// empty.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 0.08f)]
    [InlineData(3, -5, 0.08f)]
    [InlineData(4, 1, 50f)]
    public void Values_that_allow_no_block_give_a_simple_one(int freePacks, float increase, float diamondValue)
    {
        var config = new NeverendingSaleConfigVO { diamondValue = diamondValue, keyValue = 0.4f, minValueOfPaidPack = 0.4f, maxValueOfPaidPack = 0.6f };
        var parameters = new NeverendingSaleBlockGenerationParametersVO
        {
            paidPackSku = "app.storylamp.1_99_dollars", freePacksAmount = freePacks, maxBlockValueIncrease = increase, minDiamonds = 5,
        };
        var block = new NeverendingSaleBlocksGenerator(new Random(1)).GenerateBlock(parameters, config);
        Assert.Equal(freePacks + 1, block.Count);
        Assert.All(block, pack => Assert.NotEmpty(pack.GetItems()));
    }

    [AvaloniaFact]
    public void The_cards_are_taken_in_a_row_and_a_paid_one_arrives_also_after_the_end()
    {
        Start();
        Tap("nes_promo/close");
        Tap("nes_icon/open");
        for (var i = 0; i < 2; i++)
        {
            Tap("nes/take");
            Tap("purchase_result/collect", seconds: 6);
        }
        // The first two cards are free, so no store window comes between them. Taken packs leave
        // the front of the list, which is why image 2 now leads.
        Assert.Equal((105, 3), (Wallet.totalDiamonds, Wallet.keys));
        Assert.Equal([2, 3, 4, 5, 6, 7], Sale.Packs.Select(pack => pack.imageId));
        Tap("nes/take");
        // The third card is a paid one. Its store window stays open while the start moves back 72
        // hours, which ends the sale before the payment is made.
        Sale.proxyData.startDate = Sale.proxyData.startDate.AddHours(-72);
        _game.RunFor(2);
        Assert.False(Sale.IsActive());
        // With the pack gone from the list as well, the goods must arrive without being looked up
        // there: the keys still rise from 3 to 5.
        Sale.proxyData.currentNeverendingSalePacks!.RemoveAt(0);
        Tap("simulated_store/buy");
        Assert.Equal((5, 4), (Wallet.keys, Sale.GetTotalTickets()));
    }

    [AvaloniaFact]
    public void Two_quick_taps_take_one_card()
    {
        Start();
        Tap("nes_promo/close");
        Tap("nes_icon/open");
        var button = _game.Host.Buttons.GetButtonById("nes/take")!.control;
        // Both clicks are raised on a control fetched beforehand, with no game time between them.
        // Image 1 leading afterwards means that one pack was taken; two would leave image 2 in
        // front.
        for (var click = 0; click < 2; click++)
            button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        _game.RunFor(1);
        Assert.Equal((105, 2, 1), (Wallet.totalDiamonds, Wallet.keys, Sale.Packs[0].imageId));
    }

    [AvaloniaFact]
    public void After_a_card_that_was_paid_before_the_start_the_sale_is_open_again()
    {
        Start();
        Tap("nes_promo/close");
        Tap("nes_icon/open");
        for (var i = 0; i < 2; i++)
        {
            Tap("nes/take");
            Tap("purchase_result/collect", seconds: 6);
        }
        Tap("nes/take");
        Tap("simulated_store/pending");
        // The payment is still pending when the second game starts on the same data, and its
        // result is shown after that launch. Two free cards and the paid one are then gone, so
        // image 3 leads.
        _game = new TestGame(_first.Data);
        Start();
        Tap("purchase_result/collect", seconds: 6);
        Tap("nes_icon/open");
        Assert.Equal((5, 3), (Wallet.keys, Sale.Packs[0].imageId));
    }

    /// <summary>
    /// Without a recorded choice, ml1 counts as the book of the first evening, so progress in it
    /// starts no sale. Once a1 is recorded instead, the two change places: a1 no longer counts and
    /// ml1 does.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("a1", false, true)]
    [InlineData("a1", true, true)]
    [InlineData("ml1", false, false)]
    [InlineData("a1", false, false, "a1")]
    [InlineData("ml1", true, true, "a1")]
    public void The_sale_is_for_whoever_has_begun_another_book_than_the_first_evenings(
        string book, bool isFinished, bool isStarted, string? firstEvening = null)
    {
        _game.Host.Files.SaveObjectToFile(
            Path.Combine(_game.Host.PlayerFolder, "sstrt"), new SoftStartProxyVO { softStartCompleted = true, softStartSelectedBook = firstEvening });
        Start(book, new BookProgressCurrentChapterVO { hasAlreadyStarted = !isFinished, hasCompleted = isFinished });
        Assert.Equal(isStarted, Sale.IsActive());
    }

    [AvaloniaFact]
    public void A_broadcast_starts_one_sale_during_which_the_piggy_bank_waits()
    {
        Start();
        Assert.True(Sale.IsActive() && _game.Facade.GetPiggyBankProxy().IsBlockedByOtherOffer);
        Sale.proxyData.startDate = Sale.proxyData.startDate.AddHours(-72);
        _game.RunFor(2);
        Assert.False(_game.Facade.GetPiggyBankProxy().IsBlockedByOtherOffer);
        // The same broadcast is still in the settings, so this refresh would start the sale anew
        // if a used one could count twice.
        Sale.RefreshNeverendingSaleStatus();
        Assert.False(Sale.IsActive());
    }

    private void Start() => Start("a1", new BookProgressCurrentChapterVO { hasAlreadyStarted = true });

    /// <summary>
    /// The listener and the progress file come before the launch, so that the game finds both when
    /// it loads. The payload is pasted in as JSON, which is why the text uses doubled braces for
    /// its insertions.
    /// </summary>
    private void Start(string book, BookProgressCurrentChapterVO progress)
    {
        _game.Listen("OnLobbyLoadedEvent");
        _game.Host.Files.SaveObjectToFile(
            BookProgressUtility.GetBookChapterProgressPathByFullId(_game.Facade, book), progress);
        _game.LaunchWithBooks(List(Book("ml1"), Book("a1")), settings:
            $$"""{ "broadcasts": [{ "type": "neverending_sale", "id": "nes-1", "payload": {{OfferSamples.NeverendingSale.ToJson()}} }] }""").RunToLobby();
        _game.RunFor(2);
    }

    private void Tap(string button, double seconds = 1)
    {
        _game.Screen.Tap(button);
        _game.RunFor(seconds);
    }
}
