/*
 * Checks when conversion packs are offered and in what order they follow one another. Each test
 * runs on its own TestGame with a three-pack economy config, and Prepare and Pay write the
 * player's state straight into the proxies. Nothing activates by itself here: a test sets the
 * state, moves the clock if needed, calls TryActivate and then reads the proxy.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class ConversionPromoTests : IDisposable
{
    /// <summary>
    /// The middle pack holds just a day pass and no diamonds, so the diamonds of the current pack
    /// tell which one is active.
    /// </summary>
    private readonly TestGame _game = new TestGame().WithEconomy(("conversion_packs_promo_config", new ConversionPromoConfig
    {
        packs = [OfferSamples.ConversionPacks.packs[0], new() { sku = "x", contents = [new(PurchaseItemVO.Type.DayPass, 1)] }, OfferSamples.ConversionPacks.packs[3]],
    }.ToJson()));

    private ConversionPromoProxy Promo => _game.Facade.GetConversionPromoProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The first three rows each break one condition (starter pack still running, no chapter
    /// played, a payment made); the last meets them all.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(StarterPackProxy.Status.Started, 1, false, false)]
    [InlineData(StarterPackProxy.Status.Finished, 0, false, false)]
    [InlineData(StarterPackProxy.Status.Finished, 1, true, false)]
    [InlineData(StarterPackProxy.Status.Finished, 1, false, true)]
    public void Packs_are_for_readers_who_pay_nothing_and_had_their_starter_pack(
        StarterPackProxy.Status starterPack, int chapters, bool hasPaid, bool isOffered)
    {
        Prepare(starterPack, chapters);
        if (hasPaid)
            Pay();
        Promo.TryActivate();
        Assert.Equal(isOffered, Promo.GetCurrentPack() != null);
    }

    [AvaloniaFact]
    public void Each_showing_of_the_lobby_goes_on_from_an_ended_pack_and_the_last_one_repeats()
    {
        Prepare(StarterPackProxy.Status.Finished, 1);
        var seen = new List<int?>();
        // The hours add up: the first pack still stands at hour 23 and has ended at hour 24. The
        // day pass pack is passed over for the one with 60 diamonds, which comes again 48 hours
        // later because none follows it.
        foreach (var hours in new[] { 0, 23, 1, 48 })
        {
            _game.Clock.Advance(TimeSpan.FromHours(hours));
            Promo.TryActivate();
            seen.Add(Promo.GetPurchaseExecutorOrNull(default)?.diamonds);
        }
        Assert.Equal([15, 15, 60, 60], seen);
    }

    [AvaloniaFact]
    public void Any_purchase_ends_them_until_the_player_has_paid_nothing_for_a_month()
    {
        Prepare(StarterPackProxy.Status.Finished, 1);
        Promo.TryActivate();
        Pay();
        _game.Facade.SendNotification(PurchaseSuccessfulCommand.PurchaseExecuted, new PurchaseExecutor());
        Promo.TryActivate();
        Assert.False(Promo.IsActive);
        // Pay dated its entry with the present game time, so this makes the payment 30 days old.
        // The packs then start again from index 0, marked as a reconversion.
        _game.Clock.Advance(TimeSpan.FromDays(30));
        Promo.TryActivate();
        Assert.Equal((true, 0), (Promo.proxyData.reconversion, Promo.proxyData.currentPack));
    }

    private void Prepare(StarterPackProxy.Status starterPack, int chapters)
    {
        _game.Facade.GetStarterPackProxy().proxyData.status = starterPack;
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = chapters;
    }

    private void Pay() => _game.Facade.GetPlayerMonetaryDataProxy().proxyData.purchaseHistory.Add(new PurchaseHistoryEntryVO
    {
        sku = StoreProducts.ApplicationId + ".1_99_dollars", utcDate = _game.Facade.GetTimeServerProxy().GetUtcDateNow(),
    });
}
