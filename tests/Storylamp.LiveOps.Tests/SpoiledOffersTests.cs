/*
 * Puts offers that cannot go on into the saved records and checks that the game copes with them.
 * Most tests fill a proxy's data by hand, send it through Reload, and then ask the proxy whether
 * the offer is still active. The checks on loading are what is tried here, so changing the data
 * without Reload would not reach them. The discount test is different: it shows a window straight
 * from the data.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class SpoiledOffersTests : IDisposable
{
    private readonly TestGame _game = new TestGame().StartInLobby();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void An_offer_that_could_not_go_on_is_over()
    {
        var sale = _game.Facade.GetNeverendingSaleProxy();
        // Each of the three records is spoiled in its own way: a pack with -5 diamonds, payment
        // group 9 with a single pack to choose from, and checkpoint 7 collected though no config
        // is set here.
        sale.proxyData.neverendingSaleIsActive = true;
        sale.proxyData.neverendingSaleConfig = OfferSamples.NeverendingSale;
        sale.proxyData.currentNeverendingSalePacks = [new() { diamonds = -5, keys = 1 }];
        var season = _game.Facade.GetSeasonalOfferProxy();
        season.proxyData.isSeasonalOfferActive = true;
        season.proxyData.seasonalActivationPaymentGroup = 9;
        season.proxyData.seasonalOfferConfig = new() { seasonType = "ChristmasOffer", offersForPaymentGroups = [OfferSamples.SeasonalPack] };
        var reading = _game.Facade.GetProgressOfferProxy();
        reading.proxyData.isActive = true;
        reading.proxyData.collectedCheckpointIndexes.Add(7);
        Reload(sale);
        Reload(season);
        Reload(reading);
        Assert.Equal((false, false, false), (sale.IsActive(), season.IsActive(), reading.isActive));
        Assert.Equal(0, reading.GetCollectedDiamonds());
    }

    [AvaloniaFact]
    public void An_offer_that_began_with_swapped_prices_is_over()
    {
        var lucky = _game.Facade.GetLuckyOfferProxy();
        (lucky.proxyData.isActive, lucky.proxyData.config) = (true, OfferSamples.LuckyOffer);
        var starter = _game.Facade.GetStarterPackProxy();
        (starter.proxyData.status, starter.proxyData.config) = (StarterPackProxy.Status.Started, OfferSamples.StarterPack);
        // The first round through the file shows that both offers survive with their prices in the
        // right order, so their end further down can only come from the swap.
        Reload(lucky);
        Reload(starter);
        Assert.True(lucky.isActive && starter.IsActive);
        // Fetched after Reload, because loading may have put new objects in place of those set
        // above, and a swap in the old ones would then not be saved.
        var (luck, start) = (lucky.proxyData.config, starter.config!);
        (luck.sku, luck.crossedSku) = (luck.crossedSku, luck.sku);
        (start.sku, start.fullPriceSku) = (start.fullPriceSku, start.sku);
        Reload(lucky);
        Reload(starter);
        Assert.False(lucky.isActive || starter.IsActive);
    }

    [AvaloniaTheory]
    [InlineData(60, true)]
    [InlineData(0, false)]
    public void An_offer_whose_discount_was_left_out_boasts_of_none(float discount, bool hasBadge)
    {
        var pack = _game.Facade.GetStarterPackProxy();
        pack.proxyData.config = new StarterPackConfig { sku = "app.storylamp.1_99_dollars", diamonds = 60, discount = discount };
        pack.proxyData.status = StarterPackProxy.Status.Started;
        _game.Run(() => _game.Facade.LoadWindow("UIStarterPackPromoWindow", UIStarterPackPromoWindowMediator.Name));
        _game.Facade.GetUIStarterPackPromoWindowMediator().Show();
        _game.RunFor(1);
        // Shows that the window has been filled. Without this, a missing percent sign would prove
        // nothing in the case with discount 0.
        Assert.Contains("60", _game.Screen.Texts);
        Assert.Equal(hasBadge, _game.Screen.Texts.Any(text => text.EndsWith('%')));
    }

    /// <summary>
    /// The bank holds 5000 diamonds with room for 100, and has two checkpoints but one reward.
    /// After loading it counts 100, and three claims bring in the single reward of 3, without
    /// failing at the checkpoint that has none.
    /// </summary>
    [AvaloniaFact]
    public void A_piggy_bank_pays_only_for_the_checkpoints_it_has()
    {
        var bank = _game.Facade.GetPiggyBankProxy();
        bank.proxyData.piggyBankIsActive = true;
        bank.proxyData.piggyBankConfig = new()
        {
            defaultPurchaseSku = "app.storylamp.2_99_dollars", totalSize = 100, checkpoints = [10, 20], checkpointRewards = [3],
        };
        bank.proxyData.currentPiggyBankDiamonds = 5000;
        Reload(bank);
        for (var i = 0; i < 3; i++)
            bank.ClaimAvailableCheckpointReward();
        Assert.Equal((100, 103), (bank.GetCollectedDiamondsCount(), _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds));
    }

    /// <summary>
    /// The first case has a price that is not sold, the others a length of time that cannot be
    /// used. With 2000000000 days, 24 * days wraps in unchecked int arithmetic to 755359744 hours,
    /// which is still some 86000 years and more than a DateTime can hold.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("app.storylamp.2_dollars", 14)]
    [InlineData("app.storylamp.2_99_dollars", -14)]
    [InlineData("app.storylamp.2_99_dollars", 2000000000)]
    public void What_cannot_be_sold_leaves_the_records_in_which_it_was_kept_and_the_shop_opens(string sku, int days)
    {
        var longTerm = _game.Facade.GetLongTermOfferProxy();
        (longTerm.proxyData.longTermOfferHasConfig, longTerm.proxyData.longTermOfferConfig) =
            (true, new() { sku = sku, days = days, reward = 20, dailyReward = 5 });
        var starter = _game.Facade.GetStarterPackProxy();
        (starter.proxyData.status, starter.proxyData.config) =
            (StarterPackProxy.Status.Started, new() { sku = sku, diamonds = 10, duration = 24 * days });
        // Here 24f makes the product a float, so the long case stays near 48000000000 hours
        // instead of wrapping.
        var promotion = _game.Facade.GetConversionPromoProxy();
        (promotion.proxyData.state, promotion.proxyData.currentPack, promotion.proxyData.config) =
            (ConversionPromoProxy.Status.Started, 0, new() { packs = [new() { sku = sku, durationHrs = 24f * days, contents = OfferGoods.Of(10, 0) }] });
        var special = _game.Facade.GetSpecialOffersProxy();
        special.proxyData.offerConfigs = [new() { sku = sku, durationHours = 24 * days, reward = new() { diamonds = 10 } }];
        Reload(longTerm);
        Reload(starter);
        Reload(promotion);
        Reload(special);
        Assert.Equal((null, false, null, null), (longTerm.Offer, starter.IsActive, promotion.GetCurrentPack(), special.CurrentOffer));
        // Drops what was logged while the records were loaded, so that only exceptions from
        // opening the shop count.
        _game.Log.Clear();
        Assert.True(_game.Facade.FindShop()!.TryShow(IShopWindow.Regular));
        _game.RunFor(2);
        Assert.DoesNotContain(_game.Log, line => line.Contains("Exception"));
    }

    private static void Reload<T>(StorageFileProxy<T> record) where T : class
    {
        // Saving has to come first: LoadOrReset reads the file, and would otherwise bring back the
        // older record instead of the one just changed. This is how a test gets the checks of a
        // new launch without launching again.
        record.Save();
        record.LoadOrReset();
    }
}
