/*
 * Checks how the game asks a store for its products and how it passes on the outcome of payments.
 * A ScriptedBank on the game's own loop stands in for the platform's bank, so the tests decide
 * when it opens and can call its delegate themselves. Each test sets the bank up and then launches
 * the game again with it, since the bank has to be part of the platform at launch.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Platform;

public sealed class StoreProductsTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly ScriptedBank _bank;

    public StoreProductsTests()
    {
        _bank = new ScriptedBank(_game.Host.Loop);
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void The_store_is_asked_five_times_three_seconds_apart_and_once_more_after_a_reload()
    {
        _game.Listen(ApplicationEvents.ErrorLoadingLobby);
        _game.LaunchAgain(platform => platform with { Bank = _bank });
        _game.RunUntil(() => _game.Heard.Count == 1);
        Assert.Equal(5, _bank.Requests.Count);
        // Zipping the list with itself shifted by one gives neighbouring requests: five requests
        // make four gaps, each of 3 seconds give or take 0.1.
        Assert.All(_bank.Requests.Zip(_bank.Requests.Skip(1)), pair => Assert.Equal(3, pair.Second - pair.First, 0.1));
        Assert.Contains(_game.Screen.Texts, text => text.Contains("sign in to your shop account"));

        _bank.IsOpen = true;
        _game.Facade.SendNotification(ApplicationEvents.Startup);
        _game.RunUntil(() => _game.Facade.GetQeltControllerMediator().productsAlreadyLoaded);
        Assert.Equal(6, _bank.Requests.Count);
    }

    [AvaloniaFact]
    public void A_payment_is_passed_on_once_and_a_cancelled_one_each_time()
    {
        _bank.IsOpen = true;
        _game.LaunchAgain(platform => platform with { Bank = _bank });
        // The test calls the delegate directly, so it has to wait until the launch has set one.
        _game.RunUntil(() => _game.Facade.HasMediator(QeltControllerMediator.Name) && _bank.Delegate != null);
        _game.Listen(QeltController.SavePaymentGroupBeforeTransaction, QeltController.PurchaseSuccess, QeltController.PurchaseCancelled);
        var product = ScriptedBank.Describe(StoreProducts.UniversalSorted[0]);
        var paid = new QeltBankPurchaseResult(product.Sku, product, new PurchaseExecutor().ToJson(), new QeltBankTransaction("first", "{}"));
        _bank.Delegate!.OnReceiveSuccessfulPurchase(paid);
        // The same purchase with the same transaction, "first", comes again and must add no second
        // PurchaseSuccess.
        _bank.Delegate.OnReceiveSuccessfulPurchase(paid);
        _bank.Delegate.OnReceiveCancelledPurchase(paid);
        _bank.Delegate.OnReceiveCancelledPurchase(paid);
        Assert.Equal(
            [QeltController.PurchaseSuccess, QeltController.PurchaseCancelled, QeltController.PurchaseCancelled],
            _game.Heard.Where(name => name != QeltController.SavePaymentGroupBeforeTransaction));
        // Filtered out above, so only its place is checked: it has to come before the success.
        Assert.Equal(QeltController.SavePaymentGroupBeforeTransaction, _game.Heard[0]);
    }
}
