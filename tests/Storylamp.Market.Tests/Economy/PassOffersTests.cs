/*
 * Plays through the offers of hour, day and golden passes and of book coupons, mostly by tapping
 * buttons in a headless window. Open launches the game with chosen books and the settings in
 * Offer, and waits for the lobby; Preview then opens a book by notification. Taps are followed by
 * a short run of game time, because windows and results need time to appear. State is read from
 * the proxies and from the texts and buttons on the screen.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Economy;

public sealed class PassOffersTests : IDisposable
{
    /// <summary>
    /// The broadcast sells an hour pass and a day pass and ends two days from today. The remote
    /// config gives the golden pass one price for short books and another for long ones.
    /// </summary>
    private const string Offer = """
        {
          "broadcasts": [{ "type": "book_pass", "id": "passes-1", "to": "today+2d", "payload": {
            "hourPass": { "sku": "app.storylamp.1_99_dollars" }, "dayPass": { "sku": "app.storylamp.4_99_dollars" } } }],
          "remoteConfig": { "golden_pass": {
            "goldenPassSkuShortBook": "app.storylamp.11_99_dollars", "goldenPassSkuLongBook": "app.storylamp.23_99_dollars" } }
        }
        """;

    private readonly TestGame _game = new();

    private BookPassesStorageProxy Passes => _game.Facade.GetBookPassesStorageProxy();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_day_pass_is_announced_bought_in_the_preview_and_counts_down_on_the_cover()
    {
        Open(Book("ml1"));
        // The running day pass offer announces itself over the lobby, and has to be closed before
        // what lies beneath can be used.
        _game.Screen.Tap("day_pass_promo/close");
        _game.RunFor(1);
        Preview("ml1");
        _game.Screen.Tap("preview/day_pass");
        _game.RunFor(0.5);
        _game.Screen.Tap("simulated_store/buy");
        _game.RunFor(1);
        _game.Screen.Tap("day_pass_result/collect");
        _game.RunFor(1);
        Assert.Equal(BookPassStorageVO.Type.Day, Passes.GetActivePassOrNullForBook("ml1")?.type);
        _game.Screen.Tap("topMenu/back");
        _game.RunFor(60);
        // Just over a minute has gone since the purchase, so a little less than 23:59 is left and
        // the cover shows hours and minutes as 23:58.
        Assert.Contains("23:58", _game.Screen.Texts);
        Assert.False(_game.Facade.GetBookPassProxy().IsDayPassAvailable());
        // Moving the wall clock on by a day ends the pass without running the game for 24 hours.
        // The message about its end must then come by itself.
        _game.WallClock.Offset = TimeSpan.FromDays(1);
        _game.RunUntil(() => _game.Screen.Texts.Any(text => text.StartsWith("Your pass for “", StringComparison.Ordinal)));
    }

    [AvaloniaTheory]
    [InlineData("question/negative", 1)]
    [InlineData("question/positive", 0)]
    public void An_hour_pass_runs_only_for_who_has_said_yes(string answer, int left)
    {
        Open(Book("ml1"));
        _game.Screen.Tap("day_pass_promo/close");
        _game.RunFor(1);
        Passes.AddInStockPasses(BookPassStorageVO.Type.Hour, 1, AddCurrencyObjectId.Purchase);
        Preview("ml1");
        _game.Screen.Tap("preview/hour_pass");
        _game.RunFor(1);
        // The tap alone must not start the pass: it is still in stock while the question is open.
        Assert.Equal(1, Passes.GetNotActiveHourPassesAmount());
        _game.Screen.Tap(answer);
        _game.RunFor(1);
        Assert.Equal((left, left == 0), (Passes.GetNotActiveHourPassesAmount(), Passes.PassIsActiveFor("ml1")));
    }

    /// <summary>
    /// The first row meets the conditions and each other row breaks one: chapter 9 of 10 is too
    /// late, 20 diamonds are enough, payment group 2 is too low, and no chapter has been played.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(8, 19, 3, 1, true)]
    [InlineData(9, 19, 3, 1, false)]
    [InlineData(8, 20, 3, 1, false)]
    [InlineData(8, 19, 2, 1, false)]
    [InlineData(8, 19, 3, 0, false)]
    public void An_hour_pass_is_offered_to_payers_who_lack_diamonds_in_the_middle_of_a_book(
        int chapter, int diamonds, int paymentGroup, int chaptersPlayed, bool isOffered)
    {
        Open(Book("ml1", chapters: 10));
        var wallet = _game.Facade.GetPlayerMonetaryDataProxy();
        // Whatever the wallet starts with is taken out, so that the diamonds added next are the
        // exact balance and 19 and 20 test the limit.
        wallet.RemoveDiamonds();
        wallet.AddDiamonds(diamonds, "test", default);
        // The payment group follows from the purchase history, so a purchase at 9.99 stands for
        // group 3 and one at 2.99 for group 2.
        wallet.proxyData.purchaseHistory.Add(new PurchaseHistoryEntryVO
        {
            sku = $"{StoreProducts.ApplicationId}.{(paymentGroup == 3 ? "9_99" : "2_99")}_dollars", utcDate = _game.Facade.GetTimeServerProxy().GetUtcDateNow(),
        });
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = chaptersPlayed;

        var passes = _game.Facade.GetBookPassProxy();
        var manifest = new ChapterManifest { bookId = "ml", bookInSeries = 1, chapterNumber = chapter };
        Assert.Equal(isOffered, passes.TryOfferHourPassFor(manifest));
        // A refusal is kept for the book: even in the row where the pass was just offered, it is
        // no longer available.
        passes.SetHourPassRejectedFor("ml1");
        Assert.False(passes.IsHourPassAvailableFor(manifest));
    }

    /// <summary>
    /// Eight chapters still count as a short book and nine as a long one, which picks the SKU and
    /// with it the price.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(8, "$11.99")]
    [InlineData(9, "$23.99")]
    public void The_golden_pass_of_a_longer_book_costs_more(int chapters, string price)
    {
        Open(Book("ml1", chapters: chapters), Book("a1"));
        var gold = _game.Facade.GetGoldenPassProxy();
        gold.RefreshOffer();
        // Without a premium choice bought in the book, a refresh makes no offer.
        Assert.False(gold.HasGoldenPassAvailable("ml1"));

        _game.Facade.GetPremiumContentSaveDataProxy().InitializeForBook("ml1");
        _game.Facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumChoice("choice");
        // The premium data holds one current book at a time. Switching to "a1" makes the refresh
        // find the choice paid for in "ml1" while another book is current.
        _game.Facade.GetPremiumContentSaveDataProxy().InitializeForBook("a1");
        gold.RefreshOffer();
        // A second refresh must not add a second offer, hence the count of 1 below.
        gold.RefreshOffer();
        Assert.Equal((true, 1, price), (gold.HasGoldenPassAvailable("ml1"), Passes.passes.Count(pass => !pass.IsActive && pass.type == BookPassStorageVO.Type.Gold), gold.GetLocalizedPrice("ml1")));
        // The current book must still be "a1", which has no choices bought. A refresh that left
        // "ml1" loaded would give true here.
        Assert.False(_game.Facade.GetPremiumContentSaveDataProxy().HasPremiumChoicesBought);
    }

    [AvaloniaFact]
    public void A_coupon_stands_on_the_covers_and_its_book_comes_to_the_head_of_the_lobby()
    {
        Open(Book("ml1"), Book("a1"));
        _game.Screen.Tap("day_pass_promo/close");
        _game.Facade.GetCouponStorageProxy().AddCoupon(new SaleBookPriceCoupon { broadcastId = "sale", discount = 30, isBought = true }, default);
        _game.RunFor(1);
        Assert.Contains("-30%", _game.Screen.Texts);
        Preview("a1");
        Assert.Contains("USE COUPON (-30%)", _game.Screen.Texts);
        // The first book tells of the coupon by itself.
        foreach (var button in new[] { "coupon/close", "preview/sale_coupon", "coupon/redeem", "coupon/close", "topMenu/back" })
        {
            // The first close is for the window that opened by itself. The preview button opens it
            // again, the coupon is redeemed and the window closed, and the way leads back to the
            // lobby.
            _game.Screen.Tap(button);
            _game.RunFor(1);
        }
        Assert.Equal(30, _game.Facade.GetCouponStorageProxy().GetDiscountForBook("a1"));
        // Redeeming the coupon for "a1" gives the lobby a button for that book, although "ml1"
        // comes first in the list.
        Assert.NotNull(_game.Host.Buttons.GetButtonById("lobby/a1"));
    }

    [AvaloniaFact]
    public void A_golden_pass_is_bought_in_the_preview_and_its_tag_tells_of_it()
    {
        // A golden pass is offered to a player who has paid for a choice, so the lobby is prepared
        // with one.
        OpenWithGoldenPass();
        Preview("ml1");
        foreach (var button in new[] { "preview/gold_pass", "gold_pass/buy", "simulated_store/buy", "gold_pass_result/collect", "topMenu/back" })
        {
            _game.Screen.Tap(button);
            _game.RunFor(1);
        }
        _game.Screen.Tap("lobby/series/ml1/gold_pass");
        _game.RunFor(1);
        Assert.Contains(_game.Screen.Texts, text => text.StartsWith("This book has the golden pass", StringComparison.Ordinal));
    }

    /// <summary>Many read on with the space bar, whatever has come.</summary>
    [AvaloniaFact]
    public void The_space_bar_alone_pays_no_golden_pass_but_a_ring_that_was_led_to_the_price_does()
    {
        OpenWithGoldenPass();
        Preview("ml1");
        _game.Screen.Tap("preview/gold_pass");
        Press(PhysicalKey.Space, PhysicalKey.Space);
        // Two presses of the space bar close the offer instead of following it to the store.
        Assert.False(_game.IsShown("gold_pass/buy"));
        _game.Screen.Tap("preview/gold_pass");
        _game.RunFor(1);
        _game.Screen.Tap("gold_pass/buy");
        Press(PhysicalKey.Space, PhysicalKey.Space);
        // In the store too, space alone does not pay: the store has closed and the offer behind it
        // is open again.
        Assert.Equal((false, true), (_game.IsShown("simulated_store/buy"), _game.IsShown("gold_pass/buy")));
        // Tab leads the focus to the price and space opens the store, where the second Tab leads
        // to its buy button. Nothing is paid until the next space.
        Press(PhysicalKey.Tab, PhysicalKey.Space, PhysicalKey.Tab);
        Assert.DoesNotContain(Passes.passes, pass => pass.IsActive);
        Press(PhysicalKey.Space);
        Assert.Contains(Passes.passes, pass => pass.IsActive);
    }

    [AvaloniaTheory]
    [InlineData("gold_pass/later")]
    [InlineData("gold_pass/buy", "simulated_store/buy", "gold_pass_result/collect")]
    public void Who_asks_for_the_golden_pass_where_a_chapter_has_ended_does_not_begin_the_next(params string[] answers)
    {
        OpenWithGoldenPass();
        // The preview is opened in the state that follows a chapter, where closing a window could
        // lead on to the next one.
        _game.Facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Chapter);
        Preview("ml1");
        // Listening starts before the taps, so that an attempt to play during any of them is
        // recorded.
        _game.Listen(TryPlayingBookCommand.Name);
        foreach (var button in answers.Prepend("preview/gold_pass"))
        {
            _game.Screen.Tap(button);
            _game.RunFor(1);
        }
        Assert.DoesNotContain(TryPlayingBookCommand.Name, _game.Heard);
        Assert.NotNull(_game.Host.Buttons.GetButtonById("preview/play"));
    }

    private void Open(params LocalizedBookManifest[] books)
    {
        // The listener has to be in place before the launch, or the event could pass unheard and
        // the wait below would not end.
        _game.Listen(LobbyWindowMediator.OnLobbyLoadedEvent);
        _game.LaunchWithBooks(List(books), settings: Offer).RunUntil(() => _game.Heard.Count > 0);
        _game.RunFor(2);
    }

    /// <summary>Opens the lobby for a player who has paid for a choice in its book.</summary>
    private void OpenWithGoldenPass()
    {
        Open(Book("ml1", chapters: 8));
        _game.Screen.Tap("day_pass_promo/close");
        _game.Facade.GetPremiumContentSaveDataProxy().InitializeForBook("ml1");
        _game.Facade.GetPremiumContentSaveDataProxy().AddBoughtPremiumChoice("choice");
        // The offer is worked out at a refresh, so the choice just recorded counts from here on.
        _game.Facade.GetGoldenPassProxy().RefreshOffer();
    }

    private void Press(params PhysicalKey[] keys)
    {
        foreach (var key in keys)
        {
            // A second passes before each key, so that a window opened by the key before is ready
            // to receive this one.
            _game.RunFor(1);
            _game.Screen.Press(key);
        }
        _game.RunFor(1);
    }

    private void Preview(string bookId)
    {
        _game.Facade.SendNotification(OpenBookPreviewCommand.Name, _game.Facade.GetBooksListProxy().GetManifestForBook(bookId));
        _game.RunFor(1);
    }
}
