/*
 * Checks the player's balance and the records kept beside it: the sources of each gain, the
 * purchase history and the price points. Most tests work through Wallet, which asks the facade for
 * the proxy each time, and start from the 100 diamonds and 2 keys that WithEconomy provides.
 * Listen collects the names of notifications in Heard, so the order of the reports can be compared
 * too. A second TestGame on the same data stands for a restart.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Economy;

public sealed class WalletTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Bought_diamonds_are_spent_first_and_the_rest_is_found_after_a_restart()
    {
        Wallet.AddDiamonds(20, "shop", AddCurrencyObjectId.Purchase, wasPurchased: true);
        Wallet.ConsumeDiamonds(20, ConsumeCurrencyObjectId.Choice, out _);
        Wallet.AddDiamonds(20, "shop", AddCurrencyObjectId.Purchase, wasPurchased: true);
        Wallet.ConsumeDiamonds(30, ConsumeCurrencyObjectId.Choice, out var spent);

        // The first 20 bought diamonds are gone, so a spend of 30 takes the second 20 and then 10
        // free ones. That leaves 100 + 20 - 20 + 20 - 30 = 90, none of them bought, and 50 spent
        // in all.
        Assert.Equal((20, 10), (spent.purchasedAmount, spent.freeAmount));
        using var again = new TestGame(_game.Data).WithEconomy();
        var wallet = again.Facade.GetPlayerMonetaryDataProxy();
        Assert.Equal((90, 0, 2), (wallet.totalDiamonds, wallet.purchasedDiamonds, wallet.keys));
        Assert.Equal(50, again.Facade.GetPlayerPlaythroughProgressProxy().totalDiamondsSpent);
    }

    [Fact]
    public void Each_save_tells_of_the_keys_and_then_of_the_diamonds()
    {
        _game.Listen("KeysQuanityChanged", "DiamondsQuantityChanged");
        // A gain of zero changes nothing and must not be reported.
        Wallet.AddDiamonds(0, "nothing", AddCurrencyObjectId.Ignored);
        Assert.Empty(_game.Heard);
        Wallet.AddDiamonds(1, "test", AddCurrencyObjectId.Ignored);
        Assert.Equal(["KeysQuanityChanged", "DiamondsQuantityChanged"], _game.Heard);
    }

    [Fact]
    public void Sums_are_held_at_the_largest_number()
    {
        // Added to the 100 and the 2 already there, both sums would overflow an int and turn
        // negative if they were not capped.
        Wallet.AddDiamonds(int.MaxValue, "test", AddCurrencyObjectId.Ignored, wasPurchased: true);
        Wallet.AddKeys(int.MaxValue, "test", AddCurrencyObjectId.Ignored);
        Assert.Equal((int.MaxValue, int.MaxValue), (Wallet.totalDiamonds, Wallet.keys));
    }

    [Fact]
    public void A_spend_names_the_newest_gains_first()
    {
        var gains = new List<string>();
        using var listener = new NotificationObserver(_game.Facade, CurrencyTrackingProxy.OnDiamondsAdded);
        listener.onNotificationReceived += notification => gains.Add(((ReceivingSourceVO)notification.body!).id);
        Wallet.AddDiamonds(10, "a", AddCurrencyObjectId.Ignored);
        Wallet.AddDiamonds(5, "b", AddCurrencyObjectId.Ignored);
        Wallet.ConsumeDiamonds(7, ConsumeCurrencyObjectId.Choice, out var spent);
        // The 7 take all 5 of b and then 2 of a, so b comes first in the sources, and a is left
        // with 8.
        Assert.Equal([gains[1], gains[0]], spent.sources);

        var stored = new CurrencyTrackingProxy(_game.Facade).proxyData.diamondsReceivingSources;
        Assert.Equal([("a", 8)], stored.Select(source => (source.source, source.amountLeft)));
    }

    [Fact]
    public void The_starting_balance_is_a_gain_once()
    {
        _game.Listen("OnDiamondsAdded", "OnKeysAdded", "OnTicketsAdded");
        _game.Facade.GetCurrencyTrackingProxy().InitializeReceivingSources();
        _game.Facade.GetCurrencyTrackingProxy().InitializeReceivingSources();
        // Tickets are listened for only to show that an empty balance is not reported as a gain.
        Assert.Equal(["OnDiamondsAdded", "OnKeysAdded"], _game.Heard);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(29.999, 1)]
    [InlineData(30, 0)]
    public void The_payment_group_follows_the_payments_of_the_last_30_days(double daysLater, int group)
    {
        var sku = StoreProducts.ApplicationId + ".1_99_dollars";
        Wallet.purchases.AddPurchase(sku, "shop", "payload");
        Wallet.purchases.SetPurchaseCompleted(sku, "payload", "t1");
        // The same completion arriving twice must not count twice: it finds no open purchase, logs
        // that, and leaves one entry in the history.
        Wallet.purchases.SetPurchaseCompleted(sku, "payload", "t1");
        _game.Clock.Advance(TimeSpan.FromDays(daysLater));

        // A payment counts for less than 30 days: at 29.999 the group is still 1, at exactly 30 it
        // is 0.
        Assert.Equal(group, Wallet.purchases.CalculateCurrentPaymentGroup());
        Assert.Single(Wallet.purchases.GetPurchaseHistory());
        Assert.Contains("Cannot find uncompleted purchase", Assert.Single(_game.Log));
    }

    /// <summary>
    /// 5.49 lies midway between 4.99 and 5.99 and goes to the higher one. Prices beyond either end
    /// of the list get the point at that end.
    /// </summary>
    [Theory]
    [InlineData(5.49f, 5.99f)]
    [InlineData(5.0f, 4.99f)]
    [InlineData(200f, 99.99f)]
    [InlineData(0f, 0.99f)]
    public void A_price_is_asked_for_at_the_closest_price_point(float price, float expected) =>
        Assert.Equal(expected, StoreProducts.FindClosestPricePoint(price).price, 3);
}
