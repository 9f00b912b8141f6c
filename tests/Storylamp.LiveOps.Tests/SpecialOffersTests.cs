/*
 * Checks how special offers follow one another in time. The constructor's refresh starts the first
 * one; then a test moves the clock with After, which refreshes once, and compares Current. A
 * number of 0 there means that no offer is running.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class SpecialOffersTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy();

    public SpecialOffersTests() => Offers.RefreshSpecialOffer();

    private SpecialOffersProxy Offers => _game.Facade.GetSpecialOffersProxy();

    /// <summary>The payment group, the number of the offer in it, and what the offer holds.</summary>
    private (int Group, int Number, int? Diamonds) Current =>
        (Offers.proxyData.lastPaymentGroup, Offers.proxyData.currentOfferIndex + 1, Offers.CurrentOffer?.reward.diamonds);

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Three_offers_follow_one_another_each_for_a_day_and_then_rest_for_three()
    {
        Assert.Equal((0, 1, 25), Current);
        After(hours: 23.9);
        Assert.Equal((0, 1, 25), Current);
        After(hours: 0.1);
        Assert.Equal((0, 2, 30), Current);
        // A purchase brings the next offer at once. It holds 30 diamonds as well, so only the
        // number tells the two apart.
        Offers.SetSpecialOfferBought(Offers.GetSpecialOfferExecutorOrNull()!);
        Assert.Equal((0, 3, 30), Current);
        After(hours: 24);
        Assert.Equal((0, 0, null), Current);
        After(hours: 71.9);
        Assert.Equal((0, 0, null), Current);
        After(hours: 0.1);
        Assert.Equal((0, 1, 25), Current);
    }

    /// <summary>
    /// Ten days pass before a single refresh, which moves on by just one offer.
    /// </summary>
    [AvaloniaFact]
    public void Missed_offers_are_not_skipped()
    {
        After(hours: 24 * 10);
        Assert.Equal((0, 2, 30), Current);
    }

    [AvaloniaFact]
    public void Who_pays_more_gets_the_offers_of_another_group_at_once()
    {
        // Brings group 0 to its rest, which the new group does not have to wait out: its first
        // offer comes 1 hour later, not 72.
        for (var day = 0; day < 3; day++)
            After(hours: 24);
        _game.Facade.GetPlayerMonetaryDataProxy().proxyData.purchaseHistory.Add(new PurchaseHistoryEntryVO
        {
            sku = StoreProducts.ApplicationId + ".5_99_dollars", utcDate = _game.Facade.GetTimeServerProxy().GetUtcDateNow(),
        });
        After(hours: 1);
        Assert.Equal((3, 1, 170), Current);
    }

    /// <summary>
    /// In the second case offer 1 is running again after 24, 24, 24 and 72 hours, and the purchase
    /// from its earlier round must not end it.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(new double[] { 24 }, 2, 30)]
    [InlineData(new double[] { 24, 24, 24, 72 }, 1, 25)]
    public void A_late_purchase_does_not_end_a_later_offer(double[] waits, int number, int diamonds)
    {
        var first = Offers.GetSpecialOfferExecutorOrNull()!;
        foreach (var hours in waits)
            After(hours);
        Offers.SetSpecialOfferBought(first);
        Assert.Equal((0, number, diamonds), Current);
    }

    [AvaloniaFact]
    public void While_something_else_blocks_them_there_are_none_and_afterwards_they_rest()
    {
        Offers.SetBlockedBy("sale", true);
        After(hours: 30);
        Assert.Null(Offers.CurrentOffer);
        Offers.SetBlockedBy("sale", false);
        // The rest counts from hour 30, not from the start of the block, or it would be over by
        // now, at hour 101.
        After(hours: 71);
        Assert.Equal((0, 0, null), Current);
        After(hours: 1);
        Assert.Equal((0, 1, 25), Current);
    }

    private void After(double hours)
    {
        _game.Clock.Advance(TimeSpan.FromHours(hours));
        Offers.RefreshSpecialOffer();
    }
}
