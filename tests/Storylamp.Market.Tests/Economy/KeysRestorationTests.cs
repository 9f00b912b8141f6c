/*
 * Checks how spent keys return with time. Each test makes the subscriptions known, spends keys,
 * moves the game clock and then asks the restoration proxy to check, since keys are added to the
 * wallet by that check. The subscription state decides the cap and the pace, and nothing is
 * restored until it is known.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Economy;

public sealed class KeysRestorationTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    private KeysRestorationProxy Restoration => _game.Facade.GetKeysRestorationProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A key takes two hours: 1.99 hours give none, 3 hours give one with an hour left over, and 5
    /// hours reach the cap of two, where restoring stops.
    /// </summary>
    [Theory]
    [InlineData(1.99, 0, true)]
    [InlineData(3, 1, true)]
    [InlineData(5, 2, false)]
    public void Keys_come_back_one_in_two_hours_up_to_two(double hours, int keys, bool isRestoring)
    {
        SetSubscriptions();
        SpendKeys(2);
        _game.Clock.Advance(TimeSpan.FromHours(hours));
        _game.Facade.SendNotification("CheckIfKeysRestored");
        Assert.Equal((keys, isRestoring), (Wallet.keys, Restoration.isRestoring));
    }

    /// <summary>
    /// The check after 3 hours grants one key and must carry the spare hour over. One more hour
    /// then completes the second key; restarting the count at each check would leave the wallet at
    /// 1.
    /// </summary>
    [Fact]
    public void The_part_of_an_interval_that_has_passed_is_not_lost()
    {
        SetSubscriptions();
        SpendKeys(2);
        _game.Clock.Advance(TimeSpan.FromHours(3));
        Restoration.CheckIfKeyRestored();
        _game.Clock.Advance(TimeSpan.FromHours(1));
        Restoration.CheckIfKeyRestored();
        Assert.Equal(2, Wallet.keys);
    }

    [Fact]
    public void A_clock_that_was_ahead_for_one_start_keeps_no_keys_back()
    {
        SetSubscriptions();
        SpendKeys(2);
        // A start time ten years ahead would hold the keys back for as long. Fit must bring it
        // back to the present, so that two hours are enough for a key.
        Restoration.proxyData.startedRestoringTime = _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddYears(10);
        _game.Facade.GetStoredTimesProxy().Fit();
        _game.Clock.Advance(TimeSpan.FromHours(2));
        Restoration.CheckIfKeyRestored();
        Assert.Equal(1, Wallet.keys);
    }

    [Fact]
    public void A_subscriber_gets_more_keys_in_half_the_time()
    {
        SetSubscriptions(new Subscription
        {
            sku = StoreProducts.SubscriptionMonthly,
            expirationDate = _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(30),
        });
        SpendKeys(1);
        // Ten hours are more than the missing keys need, so the amount stops at a subscriber's cap
        // of 4 and not at the usual 2.
        _game.Clock.Advance(TimeSpan.FromHours(10));
        Restoration.CheckIfKeyRestored();
        Assert.Equal(4, Wallet.keys);
    }

    [Fact]
    public void Nothing_is_judged_before_the_subscription_is_known()
    {
        SpendKeys(2);
        Assert.False(Restoration.isRestoring);
        SetSubscriptions();
        Restoration.UpdateIsRestoring();
        Assert.True(Restoration.isRestoring);
        // The time shown is one second more than the full two-hour interval.
        Assert.Equal(new TimeSpan(2, 0, 1), Restoration.GetDisplayedRestorationTimeLeft());
    }

    private void SetSubscriptions(params Subscription[] subscriptions) =>
        _game.Facade.GetSubscriptionsMediator().SetActiveSubscriptions(subscriptions);

    private void SpendKeys(int count)
    {
        for (var i = 0; i < count; i++)
            Wallet.ConsumeOneKey(ConsumeCurrencyObjectId.Chapter, out _);
    }
}
