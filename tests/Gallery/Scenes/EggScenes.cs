/*
 * Sets up the egg hunt at a chosen number of eggs and shows its window, its lobby icon or an egg
 * inside a chapter. Begin is the shared step: it writes the config and the progress into the
 * proxy's data and loads the hunt's windows last. Each scene prepares its surroundings first,
 * since Begin loads neither lobby, shop nor chapter.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Gallery.Scenes;

public static class EggScenes
{
    /// <summary>
    /// Eleven eggs lie between the checkpoints at 5 and 15, and the reward for 5 is already
    /// received, so nothing waits.
    /// </summary>
    public static Task Hunt(IFacade facade) => ShowHunt(facade, eggs: 11);

    /// <summary>A reward waits.</summary>
    public static Task Reward(IFacade facade) => ShowHunt(facade, eggs: 15);

    /// <summary>The basket among the lobby's icons; it glows, since a reward waits.</summary>
    public static async Task Icon(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        await OfferScenes.LoadPromotionsPanel(facade);
        await Begin(facade, eggs: 15);
    }

    /// <summary>An egg turns up in a chapter.</summary>
    public static async Task Egg(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        await OfferScenes.LoadPromotionsPanel(facade);
        await Begin(facade, eggs: 0);
        // The zero delay asks for the egg at once; otherwise the scene would depend on the
        // config's frequency of 60 to 61.
        facade.GetEasterOfferProxy().Eggs.LetComeIn(TimeSpan.Zero);
    }

    /// <summary>One with a video.</summary>
    public static async Task GoldenEgg(IFacade facade)
    {
        await Egg(facade);
        // The egg comes in on a later frame, and the quick time event is started only once it is
        // there.
        await facade.host.Loop.Until(() => facade.GetEasterOfferProxy().Eggs.IsEggThere);
        facade.SendNotification(EasterEggs.OnQuickTimeEventStarted, true);
    }

    private static async Task ShowHunt(IFacade facade, int eggs)
    {
        await PreparedEconomy.RegisterShop(facade);
        await PreparedEconomy.LoadResultWindow(facade);
        await Begin(facade, eggs);
        facade.SendNotification(EasterOfferProxy.ShowEasterOfferWindow);
    }

    private static async Task Begin(IFacade facade, int eggs)
    {
        var hunt = facade.GetEasterOfferProxy().proxyData;
        // Checkpoints and rewards are matched by position, so both lists need the same length, as
        // does the list of received rewards below.
        hunt.easterConfig = new EasterConfig
        {
            checkpoints = [5, 15, 30], visibleSeconds = 12, minFrequency = 60, maxFrequency = 61, adProbability = 1,
            checkpointRewards =
            [
                new() { rewards = [new() { amount = 5 }] },
                new() { rewards = [new(PurchaseItemVO.Type.Keys, 3), new(PurchaseItemVO.Type.OutfitTickets, 1)] },
                new() { rewards = [new() { amount = 30 }] },
            ],
        };
        // Only the first reward is marked as received. With 15 eggs the second checkpoint is
        // reached and its flag is still false, so that reward waits; with 11 it isn't reached yet.
        hunt.easterCheckpointRewardsReceived = [true, false, false];
        hunt.easterEggsCollected = eggs;
        // The end is counted from the server proxy's local time, so the hunt has three days left
        // whenever the scene runs.
        hunt.endDate = facade.GetTimeServerProxy().GetLocalDateNow().AddDays(3);
        hunt.easterIsActive = true;
        await new EasterInLobby(facade.GetEasterOfferProxy(), facade).LoadWindows();
    }
}
