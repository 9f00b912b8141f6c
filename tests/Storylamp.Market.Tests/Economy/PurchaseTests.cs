/*
 * Follows a purchase from the payment command through the simulated store to the reward and the
 * window that tells of it. Buy looks up the diamond pack and sends the command; the tests then
 * answer in the store and read the wallet, the stored purchases, the log and the screen. The rules
 * checked are that one purchase runs at a time, that a result is shown by one window and not under
 * the splash, and that a paid pack is received once even if the game dies on the way.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Economy;

public sealed class PurchaseTests : IDisposable
{
    /// <summary>
    /// The pack is the thing sold and the price point is what the store charges for. The history
    /// keeps the first as originalSku and the second as sku.
    /// </summary>
    private const string Pack = StoreProducts.ApplicationId + ".20_diamonds";
    private const string PricePoint = StoreProducts.ApplicationId + ".1_99_dollars";

    private readonly TestGame _game = new TestGame().StartInLobby();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The wallet starts at 100 and the pack adds 20. A pending purchase gives nothing yet and
    /// stays in progress; the other answers close it.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("buy", 120, false, "Thank you!")]
    [InlineData("fail", 100, false, "The purchase didn't go through")]
    [InlineData("cancel", 100, false, null)]
    [InlineData("pending", 100, true, "Please note")]
    public void A_purchase_ends_as_the_store_says(string answer, int diamonds, bool isOpen, string? title)
    {
        Buy(_game);
        Assert.Contains("$1.99", _game.Screen.Texts);
        _game.Screen.Tap("simulated_store/" + answer);
        _game.RunFor(7);

        Assert.Equal(diamonds, Wallet.totalDiamonds);
        Assert.Equal(isOpen, _game.Facade.GetPurchaseHelperProxy().IsPurchaseInProgress());
        Assert.Equal(title != null, _game.Screen.Texts.Contains(title!));
        // After a cancel there is no result window, so the last thing announced is still the
        // store's own title.
        Assert.StartsWith(title ?? "Purchase", _game.Screen.Announced);
    }

    [AvaloniaFact]
    public void The_store_says_what_is_bought_whoever_sells_it()
    {
        (PurchaseExecutor Purchase, string Title)[] sold =
        [
            (new() { product = PurchasedProductType.Diamonds, diamonds = 60 }, "60 diamonds"),
            (new() { product = PurchasedProductType.HourPass }, "Hour pass"),
            (new() { product = PurchasedProductType.DayPass }, "Day pass"),
            (new() { product = PurchasedProductType.GoldenPass }, "Golden pass"),
            (new() { product = PurchasedProductType.Subscription }, "Storylamp Premium"),
            (new() { product = PurchasedProductType.WheelOfFortune }, "The golden wheel: Spin"),
            (new() { product = PurchasedProductType.HalloweenCoupon }, "Your book coupon"),
            (new() { product = PurchasedProductType.SaleBookPriceCoupon }, "A discount for one book"),
            (new() { product = PurchasedProductType.PiggyBank, piggyBankDiamonds = 90 }, "90 diamonds"),
            (new() { product = PurchasedProductType.NeverendingSale, payload = new List<PurchaseItemVO> { new(PurchaseItemVO.Type.Keys, 3) }.ToJson() }, "3 keys"),
        ];
        foreach (var (purchase, title) in sold)
        {
            // All purchases get the same SKU, so the title has to come from the product and its
            // contents.
            purchase.originalSku = Pack;
            _game.Facade.SendNotification(InitializePaymentCommand.Name, purchase);
            _game.RunFor(0.5);
            Assert.Contains(title, _game.Screen.Texts);
            // Each purchase is cancelled before the next, because a second one is refused while
            // the first is in progress.
            _game.Screen.Tap("simulated_store/cancel");
            _game.RunFor(0.5);
        }
    }

    [AvaloniaFact]
    public void In_Arabic_the_store_names_several_things_from_right_to_left()
    {
        // The Arabic texts are loaded over the running game, so no restart is needed before the
        // purchase.
        _game.Facade.GetLocalizationProxy().SetLocalizationData("ar", ["ar"], BuiltInTexts.LoadLocalizationAsset("ar"));
        List<PurchaseItemVO> items = [new(PurchaseItemVO.Type.Diamonds, 25), new(PurchaseItemVO.Type.Keys, 1)];
        _game.Facade.SendNotification(InitializePaymentCommand.Name, new PurchaseExecutor
        {
            product = PurchasedProductType.NeverendingSale, originalSku = Pack, payload = items.ToJson(),
        });
        _game.RunFor(0.5);
        var named = _game.Host.Canvas.GetVisualDescendants().OfType<TextBlock>().Single(label => label.Text?.StartsWith("25 ") == true);
        // Non-breaking spaces are made plain for the comparison. The flow direction is checked as
        // well, since the right words laid out from left to right would stand in the wrong order.
        Assert.Equal(("25 ماسة، مفتاح واحد", FlowDirection.RightToLeft), (named.Text!.Replace('\u00A0', ' '), named.FlowDirection));
    }

    [AvaloniaFact]
    public void Escape_cancels_in_the_store_and_leaves_the_shop_behind_it_open()
    {
        _game.Screen.Tap("topMenu/plus");
        _game.RunFor(1);
        _game.Screen.Tap("shop/15_diamonds");
        _game.RunFor(1);
        // The store lies over the shop, and one press must close the upper window alone.
        _game.Screen.Press(PhysicalKey.Escape);
        _game.RunFor(1);
        Assert.False(_game.Facade.GetPurchaseHelperProxy().IsPurchaseInProgress());
        Assert.Contains("The shop", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void A_result_waits_until_the_splash_is_gone()
    {
        Buy(_game);
        _game.Screen.Tap("simulated_store/buy");
        // The splash is raised right after paying, before game time has run on, so the result
        // arrives while it covers the screen. It must be held back, not dropped, and appear once
        // the splash is hidden.
        _game.Facade.SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        _game.RunFor(2);
        Assert.DoesNotContain("Thank you!", _game.Screen.Texts);
        _game.Facade.SendNotification(SplashLoadingWindowMediator.HideSplashEvent);
        _game.RunFor(2);
        Assert.Contains("Thank you!", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void A_pack_is_paid_at_its_price_point_and_remembered_under_its_own_name()
    {
        Buy(_game);
        _game.Screen.Tap("simulated_store/buy");
        _game.RunFor(0.5);
        var bought = Assert.Single(Wallet.purchases.GetPurchaseHistory());
        Assert.Equal((PricePoint, Pack), (bought.sku, bought.originalSku));
    }

    [AvaloniaFact]
    public void A_second_purchase_has_to_wait_for_the_first()
    {
        Buy(_game);
        Buy(_game);
        // The second call leaves a warning in the log and no stored purchase of its own, and the
        // player is shown no message.
        Assert.Contains("Warning [Ovrix] Purchase already in progress", _game.Log);
        Assert.Single(Wallet.proxyData.purchases);
        Assert.DoesNotContain("Please note", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Of_two_windows_that_would_show_a_result_the_first_does()
    {
        // This window accepts every purchase but is registered after the default one, so the
        // default must win. The log names both, which makes the clash visible.
        var second = new EagerWindow(_game.Facade);
        _game.Facade.RegisterMediator(second);
        Buy(_game);
        _game.Screen.Tap("simulated_store/buy");
        _game.RunFor(1);
        Assert.Contains("Thank you!", _game.Screen.Texts);
        Assert.Contains(_game.Log, line => line.Contains($"{second} and {_game.Facade.GetUIPurchaseCompletedWindowDefaultMediator()}"));
    }

    [AvaloniaFact]
    public void Nothing_is_bought_while_the_server_cannot_be_reached()
    {
        // The token is cleared and all requests fail as offline, so the purchase cannot confirm
        // the server and has to end with a message, leaving nothing stored or in progress.
        _game.Facade.GetGameStateMetadataProxy().UpdateToken("");
        _game.Server.Faults.Add(new() { Method = "*", Offline = true });
        Buy(_game);
        _game.RunUntil(() => _game.Screen.Texts.Contains("Please note"));
        Assert.Empty(Wallet.proxyData.purchases);
        Assert.False(_game.Facade.GetPurchaseHelperProxy().IsPurchaseInProgress());
    }

    /// <summary>
    /// Each row names the last notification heard before the game dies. A total of 120 means that
    /// the next start must hand over or keep the paid pack, and 100 that the wallet is as it was
    /// before the purchase.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(InitializePaymentCommand.AnalyticsStoreItemClick, 100)]
    [InlineData(InitializePaymentCommand.PurchaseStarted, 100)]
    [InlineData(QeltController.SavePaymentGroupBeforeTransaction, 120)]
    [InlineData(PlayerMonetaryDataProxy.DiamondsQuantityChanged, 100)]
    [InlineData(PurchaseSuccessfulCommand.PurchaseExecuted, 120)]
    public void Whenever_the_game_dies_what_was_paid_is_received_once_and_the_player_told(string lastThingHeard, int diamonds)
    {
        // The snapshot must be listening before the purchase begins, since it takes the data at
        // the moment of the named notification while this game plays on.
        using var death = new Snapshot(_game, lastThingHeard);
        Buy(_game);
        _game.Screen.Tap("simulated_store/buy");
        _game.RunFor(0.5);

        // The first start settles what was left open and thanks the player if the pack was
        // received. The second must show the same total and no thanks, which proves that the pack
        // is not given twice.
        for (var start = 1; start <= 2; start++)
        {
            using var next = new TestGame(death.Folder).StartInLobby();
            Assert.Equal(diamonds, next.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
            Assert.False(next.Facade.GetPurchaseHelperProxy().IsPurchaseInProgress());
            next.RunFor(2);
            Assert.Equal(start == 1 && diamonds > 100, next.Screen.Texts.Contains("Thank you!"));
        }
    }

    private static void Buy(TestGame game)
    {
        // The executor is looked up anew for each purchase by the pack's own SKU, not by its price
        // point.
        var pack = game.Facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(Pack, canUseMultiplier: true);
        game.Facade.SendNotification(InitializePaymentCommand.Name, pack);
        game.RunFor(0.5);
    }

    /// <summary>Shows whatever was bought, if it is let.</summary>
    private sealed class EagerWindow(IFacade facade) : UIPurchaseCompletedWindowMediator("EagerWindow", facade)
    {
        /// <summary>
        /// Being asked to show anything fails the test at once. The overload below leads here too,
        /// so neither way in goes unnoticed.
        /// </summary>
        public override void Show(State state, Action? onClose) => Assert.Fail("Another window shows this.");

        public override void Show(PurchaseExecutor executor, State state, Action? onClose) => Show(state, onClose);

        /// <summary>
        /// Accepting whatever is bought makes this window compete with the default one for each
        /// result.
        /// </summary>
        public override bool ShouldShowFor(PurchaseExecutor executor) => true;

        public override void Close(Action? onComplete = null)
        {
        }
    }
}
