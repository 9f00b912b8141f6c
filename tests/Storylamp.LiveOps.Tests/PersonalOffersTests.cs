/*
 * Plays through the offers that reach a player by personal message: the lucky offer, the seasonal
 * offer and the book coupon. Each test builds the messages as JSON, launches through Start and
 * presses buttons with Tap, or calls the proxies directly where timing matters. The main rules at
 * stake are that a message starts its offer once, that a payment counts even if it arrives late,
 * and that an ended offer leaves no button behind. Restart tests replace _game with a second game
 * on the data of _first, and the proxy properties follow it.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class PersonalOffersTests : IDisposable
{
    /// <summary>
    /// Holds members without the braces around them, so that each test can add its own groupNumber.
    /// The 30 minutes and the 120 diamonds are counted on in the tests below.
    /// </summary>
    private const string Row = """
        "sku": "app.storylamp.4_99_dollars", "crossedSku": "app.storylamp.9_99_dollars", "discountPercent": 50, "minutesOfActivity": 30, "diamonds": 120
        """;

    /// <summary>
    /// The 100 diamonds are the paid part; the 5 keys and 2 tickets are the presents that come with
    /// it.
    /// </summary>
    private const string Pack = """
        { "sku": "app.storylamp.4_99_dollars", "resources": { "diamondsNum": 100 }, "freeResources": { "keysNum": 5, "choiceTicketsNum": 2 } }
        """;

    private const string CouponMessage = """
        { "type": "sale_book_price", "id": "coupon-1", "to": "today+5d", "payload": {
            "durationHours": 48, "couponsByPaymentGroup": [{ "sku": "app.storylamp.1_99_dollars", "discount": 30 }] } }
        """;

    private readonly TestGame _first = new();
    private TestGame _game;

    public PersonalOffersTests() => _game = _first;

    private LuckyOfferProxy Lucky => _game.Facade.GetLuckyOfferProxy();

    private SeasonalOfferProxy Season => _game.Facade.GetSeasonalOfferProxy();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    public void Dispose()
    {
        // Only a game that took the place of the first needs disposing here; otherwise both fields
        // hold the same one.
        if (_game != _first)
            _game.Dispose();
        _first.Dispose();
    }

    [AvaloniaFact]
    public void A_lucky_offer_is_bought_once_and_its_message_starts_no_other()
    {
        Start(LuckyMessage($$"""{ "groupNumber": 0, {{Row}} }"""));
        Assert.True(_game.Facade.GetPiggyBankProxy().IsBlockedByOtherOffer);
        Tap("lucky_offer/buy", "simulated_store/buy", "purchase_result/collect");
        Assert.Equal((220, false), (Wallet.totalDiamonds, Lucky.isActive));
        // The message is still in the settings, so this refresh would bring the offer back if a
        // bought one could start again.
        _game.Run(Lucky.RefreshActivation);
        Assert.False(Lucky.isActive || _game.Facade.GetPiggyBankProxy().IsBlockedByOtherOffer);
    }

    /// <summary>
    /// The payment is left pending in the first run, and the second launch gets the same message.
    /// The lucky offer adds 120 to the 100 diamonds at hand; the coupon is shown in a window of its
    /// own and adds none.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("lucky_offer", 220)]
    [InlineData("coupon_offer", 100)]
    public void What_was_paid_in_the_last_run_is_shown_though_its_offer_is_over(string offer, int diamonds)
    {
        var message = offer == "lucky_offer" ? LuckyMessage($$"""{ "groupNumber": 0, {{Row}} }""") : CouponMessage;
        Start(message);
        Tap(offer + "/buy", "simulated_store/pending");
        _game = new TestGame(_first.Data);
        Start(message);
        Tap(offer == "lucky_offer" ? "purchase_result/collect" : "coupon_result/collect");
        Assert.Equal(diamonds, Wallet.totalDiamonds);
    }

    [AvaloniaTheory]
    [InlineData(LobbySourceProxy.Source.SoftStart, true)]
    [InlineData(LobbySourceProxy.Source.Startup, true)]
    [InlineData(LobbySourceProxy.Source.Book, false)]
    [InlineData(null, false)]
    public void A_lucky_offer_begins_at_a_start_and_not_after_a_chapter(LobbySourceProxy.Source? source, bool begins)
    {
        var message = LuckyMessage($$"""{ "groupNumber": 0, {{Row}} }""");
        // Two messages differ only in their id. Buying the first offer frees the way for the
        // second, and the source set below then decides whether it begins.
        Start($"{message}, {message.Replace("luck-1", "luck-2")}");
        Lucky.OnOfferBought(Lucky.GetPurchaseExecutorOrNull(OfferWindow.Shop)!);
        _game.Facade.GetLobbySourceProxy().currentSource = source;
        _game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
        _game.RunFor(1);
        Assert.Equal(begins, Lucky.isActive);
    }

    [AvaloniaFact]
    public void A_payment_that_arrives_late_does_not_end_the_next_lucky_offer()
    {
        Start(LuckyMessage($$"""{ "groupNumber": 0, {{Row}} }"""));
        // This purchase is made out before the activation date moves by a minute, so it belongs to
        // an earlier activation than the one now running. It must leave the offer active, while
        // one made out afterwards ends it.
        var late = Lucky.GetPurchaseExecutorOrNull(OfferWindow.Shop)!;
        Lucky.proxyData.activationDate = Lucky.proxyData.activationDate.AddMinutes(1);
        Lucky.OnOfferBought(late);
        Assert.True(Lucky.isActive);
        Lucky.OnOfferBought(Lucky.GetPurchaseExecutorOrNull(OfferWindow.Shop)!);
        Assert.False(Lucky.isActive);
    }

    [AvaloniaFact]
    public void A_lucky_offer_ends_with_its_window_and_its_icon()
    {
        Start(LuckyMessage($$"""{ "groupNumber": 0, {{Row}} }"""));
        // Thirty minutes back is exactly the length of the offer, so it is over at once. The
        // search by part of the name takes in the icon as well as the window.
        Lucky.proxyData.activationDate = Lucky.proxyData.activationDate.AddMinutes(-30);
        _game.RunFor(3);
        Assert.DoesNotContain(_game.Host.Buttons.AllButtons.Keys, button => button.Contains("lucky_offer"));
    }

    [AvaloniaFact]
    public void When_progress_from_another_device_comes_an_offer_that_it_lacks_leaves_nothing_behind()
    {
        Start(LuckyMessage($$"""{ "groupNumber": 0, {{Row}} }"""));
        Tap("lucky_offer/close");
        // The arriving state holds a version and nothing about the offer. After the reload,
        // neither its icon nor its block on the piggy bank may remain.
        _game.Facade.GetGameStateProxy().ApplyState(new SyncPublicPlayerState([new("__version", "1.0.1")]));
        _game.Facade.SendNotification(ReloadLobbyCommand.ReloadLobby);
        _game.RunFor(1);
        _game.RunToLobby().RunFor(1);
        Assert.DoesNotContain(_game.Host.Buttons.AllButtons.Keys, button => button.Contains("lucky_offer_icon"));
        Assert.False(_game.Facade.GetPiggyBankProxy().IsBlockedByOtherOffer);
    }

    /// <summary>
    /// A group that does not fit is no mistake, so nothing is logged. The second row has two: an
    /// unknown crossedSku, and a discountPercent that is missing and therefore read as 0.
    /// </summary>
    [AvaloniaTheory]
    [InlineData($$"""{ "groupNumber": 5, {{Row}} }""", "")]
    [InlineData("""{ "sku": "app.storylamp.4_99_dollars", "crossedSku": "dear", "minutesOfActivity": 5, "diamonds": 9 }""",
        "the store sells no \"dear\" (crossedSku), 0 is no part of a hundred (discountPercent)")]
    public void A_lucky_offer_that_fits_nobody_keeps_its_message(string row, string problems)
    {
        Start(LuckyMessage(row));
        Assert.False(Lucky.isActive);
        Assert.Equal(problems, string.Join(", ", _game.Log.Where(line => line.Contains("lucky_offer \"luck-1\"")).Select(line => line.Split("]: ")[1])));
        // The message must not be recorded as used, since no offer came of it.
        Assert.False(_game.Facade.GetBroadcastsProxy().HasCachedPersonalizedMessage(_game.Facade.GetGameStateMetadataProxy().GetUserId(), "luck-1"));
    }

    [AvaloniaFact]
    public void Of_two_seasons_in_one_run_each_has_its_own_window_and_gives_its_presents()
    {
        Start($"{SeasonMessage("ChristmasOffer", 1)}, {SeasonMessage("StValentinesOffer", 2)}");
        Tap("seasonal_offer/buy", "simulated_store/buy", "purchase_result/collect");
        // The pack adds 100 diamonds and 5 keys to the 100 and 2 that the player had; the 2
        // tickets are presents.
        Assert.Equal((200, 7, 2), (Wallet.totalDiamonds, Wallet.keys, _game.Facade.GetNeverendingSaleProxy().GetTotalTickets()));
        _game.Run(Season.Refresh);
        Season.ShowOffer();
        _game.RunFor(1);
        Assert.Equal(PurchasedProductType.StValentinesOffer, Season.GetOfferSeason());
        Assert.Contains("With love", _game.Screen.Texts);
        // A purchase for the season that is over must not end the one now running.
        Season.OnOfferBought(new PurchaseExecutor { product = PurchasedProductType.ChristmasOffer });
        Assert.True(Season.IsActive());
    }

    [AvaloniaFact]
    public void Progress_in_another_season_brings_the_looks_of_that_season()
    {
        Start(SeasonMessage("ChristmasOffer", 1));
        Tap("seasonal_offer/close");
        // Changes the stored season behind the proxy's back, as progress from elsewhere would. The
        // refresh then has to exchange both the window and the button for those of the new season.
        Season.proxyData.seasonalOfferConfig!.seasonType = "StValentinesOffer";
        _game.Run(Season.Refresh);
        Assert.IsType<UISeasonalStValentinesOfferWindow>(_game.Facade.GetUISeasonalOfferWindowMediator().window);
        Assert.IsType<UISeasonalStValentinesOfferButton>(_game.Facade.GetUISeasonalOfferButtonMediator().button);
    }

    [AvaloniaFact]
    public void Two_offers_of_one_evening_show_themselves_one_after_the_other()
    {
        Start($"{SeasonMessage("ChristmasOffer", 1)}, {LuckyMessage($$"""{ "groupNumber": 0, {{Row}} }""")}");
        // The second offer has no window yet while the first is open. Closing that one brings it
        // up, and the stack then holds a single window.
        Assert.DoesNotContain("lucky_offer/buy", _game.Host.Buttons.AllButtons.Keys);
        Tap("seasonal_offer/close");
        Assert.Single(_game.Facade.GetCurrentClosableWindowStackProxy().WindowStack);
    }

    /// <summary>
    /// Wrong capitals, the name of another offer and a path are all refused, so the name has to
    /// match a known season exactly.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("christmasoffer")]
    [InlineData("PiggyBank")]
    [InlineData("../Window")]
    public void Only_known_seasons_are_accepted(string season)
    {
        Start(SeasonMessage(season, 1));
        Assert.False(Season.IsActive());
        Assert.Contains(_game.Log, line => line.Contains($"there is no season \"{season}\""));
    }

    /// <summary>
    /// The row must be a complete object. The id is fixed, so a test that needs a second message
    /// replaces it in the finished text.
    /// </summary>
    private static string LuckyMessage(string row) =>
        $$"""{ "type": "lucky_offer", "id": "luck-1", "payload": { "paymentGroups": [{{row}}] } }""";

    /// <summary>
    /// The same pack stands in all four places, so the result does not depend on the payment group
    /// of the player.
    /// </summary>
    private static string SeasonMessage(string season, int id) => $$"""
        { "type": "seasonal_offer", "id": "season-{{id}}", "payload": { "seasonType": "{{season}}", "durationHours": 72, "offersForPaymentGroups": [{{Pack}}, {{Pack}}, {{Pack}}, {{Pack}}] } }
        """;

    /// <summary>
    /// The text goes into the list as it is, so several messages are passed in one string with
    /// commas between them.
    /// </summary>
    private void Start(string messages)
    {
        _game.LaunchAgain(settings: $$"""{ "messages": [{{messages}}] }""").RunToLobby();
        _game.RunFor(1);
    }

    /// <summary>
    /// Presses without waiting for a button to appear; the 1.5 seconds after each press must be
    /// enough for the next window to open.
    /// </summary>
    private void Tap(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            _game.Screen.Tap(button);
            _game.RunFor(1.5);
        }
    }
}
