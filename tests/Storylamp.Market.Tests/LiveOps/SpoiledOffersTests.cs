/*
 * Puts contradictory values into the saved records of offers, reloads them, and checks that the
 * game ends the offer or limits what it pays. Each test fills proxyData directly and then calls
 * Reload, since the values have to pass through storage as a spoiled file would.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class SpoiledOffersTests : IDisposable
{
    private readonly TestGame _game = new TestGame().StartInLobby();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void An_offer_that_could_not_go_on_is_over()
    {
        var sale = _game.Facade.GetNeverendingSaleProxy();
        sale.proxyData.neverendingSaleIsActive = true;
        sale.proxyData.neverendingSaleConfig = OfferSamples.NeverendingSale;
        sale.proxyData.currentNeverendingSalePacks = [new() { diamonds = -5, keys = 1 }];
        var season = _game.Facade.GetSeasonalOfferProxy();
        season.proxyData.isSeasonalOfferActive = true;
        // The config holds offers for a single payment group, so there is nothing to sell to group
        // 9.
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
    public void A_piggy_bank_pays_only_for_the_checkpoints_it_has()
    {
        var bank = _game.Facade.GetPiggyBankProxy();
        bank.proxyData.piggyBankIsActive = true;
        bank.proxyData.piggyBankConfig = new() { totalSize = 100, checkpoints = [10, 20], checkpointRewards = [3] };
        bank.proxyData.currentPiggyBankDiamonds = 5000;
        Reload(bank);
        for (var i = 0; i < 3; i++)
            bank.ClaimAvailableCheckpointReward();
        // The saved 5000 count as no more than the total size of 100. Of the two checkpoints
        // passed only the first has a reward, so three claims add 3 to the 100 diamonds in the
        // wallet.
        Assert.Equal((100, 103), (bank.GetCollectedDiamondsCount(), _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds));
    }

    private static void Reload<T>(StorageFileProxy<T> record) where T : class
    {
        // Saving first matters: loading alone would replace the spoiled values with those stored
        // before.
        record.Save();
        record.LoadOrReset();
    }
}
