/*
 * Gives a test device one gift by name and then announces the change, so that the server hears of
 * it. Take leads each name to the game's own way of claiming. Eggs, bank, ladder, spin and sale go
 * through helpers that first fill in a sample event or purchase if none is noted, and then earn
 * and collect from it. The ids are constants, so the same gift taken on two devices carries the
 * same id on both.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Harness;

/// <summary>What a player can be given on each of their devices.</summary>
internal static class Gifts
{
    /// <summary>Those for which the server needs no settings.</summary>
    public static readonly string[] Always = ["day", "small", "video", "eggs", "bank", "ladder", "sale", "spin", "message", "pass"];

    /// <summary>
    /// One fixed purchase for every device; SpinWheel looks up its GainId to tell whether this spin
    /// was already counted.
    /// </summary>
    private static readonly PurchaseExecutor Spin = new() { product = PurchasedProductType.WheelOfFortune, internalId = 1 };

    /// <summary>Takes a gift if it is there.</summary>
    public static void Take(this TestGame device, string gift)
    {
        var facade = device.Facade;
        switch (gift)
        {
            case "week":
                // Activation comes first, so that there is a current gift to receive.
                facade.GetWeeklyCalendarProxy().TryToActivateOnce();
                facade.GetWeeklyCalendarProxy().ReceiveCurrentGift();
                break;
            case "month":
                // The reset comes before the claim, so that the claim is not made against a past
                // month.
                facade.GetCalendarProxy().ResetMonthIfNeeded();
                facade.GetCalendarProxy().ClaimReward(2);
                break;
            case "day":
                facade.SendNotification(ClaimDailyRewardCommand.Name);
                break;
            case "small":
                facade.GetAchievementsProxy().GetDailyReward().Claim();
                break;
            case "video":
                // Pays 4 diamonds as for a video watched to its end, without playing one.
                VideoAdResult.REWARDED.TryPayDiamonds(facade, 4, "ad_reward", AddCurrencyObjectId.AdReward, () => { });
                break;
            case "eggs":
                FindEggs(facade.GetEasterOfferProxy());
                break;
            case "bank":
                FillBank(facade.GetPiggyBankProxy());
                break;
            case "ladder":
                ReadForLadder(facade.GetProgressOfferProxy());
                break;
            case "sale":
                TakePack(facade.GetNeverendingSaleProxy());
                break;
            case "spin":
                SpinWheel(facade);
                break;
            case "message":
                // The receipt and the diamonds belong to one joint change. AddIfNotPresent is true
                // just the first time, so a second "letter" on a device that already has the
                // receipt pays nothing.
                facade.ChangeTogether(() =>
                {
                    if (facade.GetPlayerMonetaryDataProxy().proxyData.receivedPresents.AddIfNotPresent("letter"))
                        new AddDiamondsAction(facade).Give("5", "letter");
                });
                break;
            case "pass":
                facade.ChangeTogether(() =>
                {
                    // Leaves the lambda and not Take, so the announcement below is still made when
                    // the pass was received before.
                    if (!facade.GetPlayerMonetaryDataProxy().proxyData.receivedPresents.AddIfNotPresent("pass"))
                        return;
                    // The receipt was added directly to the record, so it is saved here before the
                    // pass is claimed.
                    facade.GetPlayerMonetaryDataProxy().Save();
                    new PurchaseItemVO(PurchaseItemVO.Type.HourPass, 1).ClaimOnce(facade, "test", AddCurrencyObjectId.Calendar, "pass");
                });
                break;
            default:
                throw new ArgumentException(gift);
        }
        // Reached for every known gift, even if there was nothing to take; an unknown name has
        // thrown before.
        device.Announce(SynchronizationRequestConfig.Important());
    }

    /// <summary>
    /// Each call adds 2 eggs, against checkpoints at 2, 5 and 100. Starting from none, the first
    /// call reaches the first checkpoint, the second stands at 4 and reaches nothing new, and the
    /// third passes 5.
    /// </summary>
    private static void FindEggs(EasterOfferProxy hunt)
    {
        var record = hunt.proxyData;
        // Without a broadcast id there is no hunt yet, and a sample is set up; a hunt already in
        // the record is kept, with its eggs and received rewards. The flags must match the
        // checkpoints in number, three here.
        if (record.easterBroadcastId.Length == 0)
        {
            (record.easterBroadcastId, record.easterIsActive, record.endDate) = ("eggs", true, new DateTime(2100, 1, 1, 0, 0, 0, DateTimeKind.Utc));
            record.easterCheckpointRewardsReceived = new bool[3];
            record.easterConfig = new EasterConfig
            {
                checkpoints = [2, 5, 100],
                checkpointRewards = [.. Enumerable.Repeat(new EasterConfig.CheckpointRewards
                {
                    rewards = [new(PurchaseItemVO.Type.Diamonds, 5), new(PurchaseItemVO.Type.ChoiceTickets, 1)],
                }, 3)],
            };
        }
        hunt.AddEggs(2);
        hunt.CollectReward();
    }

    /// <summary>
    /// Each call adds 10 diamonds, against checkpoints at 10 and 30 that reward 5 and 6. Starting
    /// from an empty sample bank, the first call reaches the first checkpoint, the second stands at
    /// 20, and the third reaches the second.
    /// </summary>
    private static void FillBank(PiggyBankProxy bank)
    {
        var record = bank.proxyData;
        // A bank already in the record is left as it is, so its content and received rewards carry
        // over between calls.
        if (record.piggyBankId.Length == 0)
        {
            (record.piggyBankId, record.piggyBankIsActive, record.checkpointRewardsReceived) = ("bank", true, new bool[2]);
            record.piggyBankBroadcastIds.Add("bank");
            record.piggyBankConfig = new PiggyBankConfigVO { totalSize = 1000, checkpoints = [10, 30], checkpointRewards = [5, 6] };
        }
        bank.AddDiamonds(10);
        bank.ClaimAvailableCheckpointReward();
    }

    /// <summary>It was bought earlier.</summary>
    private static void ReadForLadder(ProgressOfferProxy offer)
    {
        if (!offer.isBought)
        {
            var paid = new ProgressOfferPurchase { broadcastId = "ladder", config = OfferSamples.ProgressOffer };
            // The purchase carries the whole offer as JSON in its payload, so the offer need not
            // have been set up before.
            offer.OnOfferBought(new PurchaseExecutor { payload = paid.ToJson() });
        }
        // Every call counts two chapters, also when the offer was bought in an earlier one.
        offer.TryToIncreaseChaptersCounter();
        offer.TryToIncreaseChaptersCounter();
        // IndexOf gives -1 when nothing can be collected, which the pattern rejects; otherwise it
        // is the first such checkpoint. One call therefore collects one checkpoint at most.
        if (Array.IndexOf(offer.GetCheckpointStates(), ProgressOfferProxy.CheckpointState.CanBeCollected) is >= 0 and var reached)
            offer.CollectCheckpoint(reached);
    }

    /// <summary>One spin was bought earlier.</summary>
    private static void SpinWheel(IFacade facade)
    {
        var wheel = facade.GetWheelOfFortuneProxy();
        // A spin already noted in the currency tracking is not made available again, but one that
        // still waits can be spun below.
        if (!facade.GetCurrencyTrackingProxy().IsNoted(WofPrepaidSpin.Counted, Spin.GainId))
        {
            var sector = new WofSector { prize = new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, 7) };
            // A configuration the wheel already has is kept; the sample fills in just for a
            // missing one.
            wheel.proxyData.config ??= new WofConfig { paidWheels = [new WofWheel { levelsUpTo = 100, sectors = [sector] }] };
            wheel.SetPaidSpinAvailable(Spin);
        }
        // The sample wheel has a single sector, so the spin must land on index 0, which holds 7
        // diamonds.
        if (wheel.IsPaidSpinAvailable())
            Assert.Equal(0, wheel.SpinThePaidWheelOfFortune());
    }

    private static void TakePack(NeverendingSaleProxy sale)
    {
        var record = sale.proxyData;
        // Without a broadcast id a sample sale is set up: 50 packs of 3 diamonds, where i % 2 adds
        // a choice ticket to every second one, none for pack 0 and one for pack 1. The counter is
        // set to the same 50.
        if (record.neverendingSaleBroadcastId == null)
        {
            (record.neverendingSaleIsActive, record.neverendingSaleBroadcastId, record.neverendingSaleBroadcastIds) = (true, "sale", ["sale"]);
            record.neverendingSaleConfig = OfferSamples.NeverendingSale;
            record.currentNeverendingSalePacks = [.. Enumerable.Range(0, 50).Select(i => new NeverendingSalePackVO { imageId = i, diamonds = 3, choiceTickets = i % 2 })];
            record.packsCounter = 50;
        }
        // Takes a pack just when the first in line is free; with no packs, or a paid one in front,
        // the sale stays as it is.
        if (sale.Packs is [{ isFree: true }, ..])
            sale.TryBuyingNextPack();
    }
}
