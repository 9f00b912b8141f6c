/*
 * Checks which rung of the bundle ladder a player is offered, and when. Pay adds a purchase to the
 * history, from which the payment group and so the rung follow; TryToActivate then chooses the
 * offer. Rungs count from 0, and -1 means none.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class TargetBundlesTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy(("target_bundles", OfferSamples.TargetBundles.ToJson()));

    private TargetBundlesProxy Bundles => _game.Facade.GetTargetBundlesProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The rung is one below the group, up to the last: group 4 has rung 3, and group 8 still has
    /// rung 4.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, -1)]
    [InlineData(1, 0)]
    [InlineData(3, 2)]
    [InlineData(4, 3)]
    [InlineData(8, 4)]
    public void Each_payment_group_has_its_rung(int group, int rung) => Assert.Equal(rung, Bundles.GetPackForPaymentGroup(group));

    /// <summary>9.99 dollars are the third payment group, whose rung is 2.</summary>
    [AvaloniaTheory]
    [InlineData(-1, -1, 0, 2)]
    [InlineData(3, -1, 1, 3)]
    [InlineData(3, -1, -1, 2)]
    [InlineData(0, -1, -1, 0)]
    [InlineData(3, 4, 1, 4)]
    [InlineData(7, -1, 1, 2)]
    [InlineData(-1, 7, 1, 2)]
    public void A_rung_that_was_left_is_followed_by_a_lower_one_and_a_waiting_one_comes_first(int active, int pending, int hoursLeft, int next)
    {
        Pay("9_99");
        Bundles.proxyData.activeOffer = active;
        Bundles.proxyData.pendingOffer = pending;
        Bundles.proxyData.offerEnd = Now.AddHours(hoursLeft);
        // Rung 3 stays while it has an hour left, gives way to 2 once it has run out, and to a
        // waiting 4 even before that. Rung 0 has none below and is repeated. A rung 7 does not
        // exist, so the group's own 2 is taken.
        Bundles.TryToActivate();
        Assert.Equal((next, true), (Bundles.proxyData.activeOffer, Bundles.IsActive));
    }

    [AvaloniaFact]
    public void After_a_purchase_the_ladder_rests()
    {
        Pay("9_99");
        Bundles.TryToActivate();
        Assert.Equal((170, 5), (Bundles.GetActiveOfferPurchaseExecutor(true)!.diamonds, Bundles.GetActiveOfferPurchaseExecutor(true)!.keys));
        Bundles.OnOfferBought(new PurchaseExecutor());
        // The bought rung is kept waiting, to come back after the 72 hours of rest.
        Assert.Equal((false, 2, Now.AddHours(72)), (Bundles.IsActive, Bundles.proxyData.pendingOffer, Bundles.proxyData.cooldownEnd));
    }

    [AvaloniaFact]
    public void Another_purchase_gives_the_rung_its_full_time_again()
    {
        Pay("9_99");
        // The same group as after 9.99 dollars, so the first purchase below is no rise and only
        // renews the time: 72 hours, not the 22 left.
        _game.Facade.GetPlayerMonetaryDataProxy().proxyData.paymentGroupBeforeTransaction = 3;
        Bundles.TryToActivate();
        _game.Clock.Advance(TimeSpan.FromHours(50));
        Bundles.OnAnyPurchaseCompleted(new PurchaseExecutor { product = PurchasedProductType.Diamonds });
        Assert.Equal(TimeSpan.FromHours(72), Bundles.GetActiveOfferTimeLeft());
        Pay("49_99");
        Bundles.OnAnyPurchaseCompleted(new PurchaseExecutor { product = PurchasedProductType.Diamonds });
        // The larger payment does raise the group, so the next rung is set waiting.
        Assert.Equal(3, Bundles.proxyData.pendingOffer);
    }

    private DateTime Now => _game.Facade.GetTimeServerProxy().GetUtcDateNow();

    private void Pay(string price) => _game.Facade.GetPlayerMonetaryDataProxy().proxyData.purchaseHistory.Add(new PurchaseHistoryEntryVO
    {
        sku = $"{StoreProducts.ApplicationId}.{price}_dollars", utcDate = Now,
    });
}
