/*
 * Shows the piggy bank at its stages: asleep, filling, at a checkpoint, full and bought. Start
 * registers the shop and the diamond reward window and then calls StartBank, while ShowIcon calls
 * StartBank alone for scenes that already have a lobby or a story. StartBank writes one fixed
 * config and the amount collected into the proxy's data, and the scenes choose that amount to
 * reach the stage they want. Windows are loaded after the data is written and before they are
 * shown.
 */
using Avalonia.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

/// <summary>
/// The amounts used below only make sense against the config in StartBank: a bank of 500 with
/// checkpoints at 100 and 300.
/// </summary>
public static class PiggyBankScenes
{
    /// <summary>The pig asleep, half full and full.</summary>
    public static Control Moods()
    {
        var pigs = new StackPanel { VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center, Spacing = 40 };
        // The amounts 0, 1 and 2 out of 2 give an empty, a half full and a full pig. Three
        // pictures of 440 with two gaps of 40 make the column 1400 high.
        for (var collected = 0; collected <= 2; collected++)
        {
            var pig = new PiggyPicture { Height = 440 };
            pig.ShowAmount(collected, 2);
            pigs.Children.Add(pig);
        }
        return pigs;
    }

    /// <summary>An answer puts diamonds into the pig, which looks in on the story for that.</summary>
    public static async Task FedByAnAnswer(IFacade facade)
    {
        await StoryScenes.Choices(facade);
        await OfferScenes.LoadPromotionsPanel(facade);
        await ShowIcon(facade);
        // Five diamonds are as many as the config gives for a paid choice. They are added
        // directly, on top of the 230 from ShowIcon, so no answer has to be tapped.
        facade.GetPiggyBankProxy().AddDiamonds(5);
    }

    public static async Task Introduction(IFacade facade)
    {
        await Start(facade, 0);
        await Load(facade, "UIPiggyBankPromoWindow", UIPiggyBankPromoWindowMediator.Name);
        facade.GetUIPiggyBankPromoWindowMediator().Show();
    }

    /// <summary>What comes after the introduction.</summary>
    public static async Task Hint(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        await PreparedEconomy.AddShop(facade);
        await OfferScenes.LoadPromotionsPanel(facade);
        await ShowIcon(facade);
        await Load(facade, "UITutorialOverlay", TutorialOverlayMediator.Name);
        // The button is set to stand alone before the hint is sent, and its icon goes along as the
        // thing to point at. ShowIcon must have run, or there would be no such mediator.
        facade.GetUIPiggyBankButtonMediator().ShowAlone();
        facade.SendNotification(TutorialOverlayMediator.ShowTutorialHint, facade.GetUIPiggyBankButtonMediator().Icon);
        await facade.host.Loop.Seconds(1.5);
    }

    public static async Task Info(IFacade facade)
    {
        await Start(facade, 230);
        // With 230 collected the first checkpoint, at 100, is passed and the second, at 300, is
        // not, so only the first reward is marked as received.
        facade.GetPiggyBankProxy().proxyData.checkpointRewardsReceived[0] = true;
        await Load(facade, "UIPiggyBankInfoWindow", UIPiggyBankInfoWindowMediator.Name);
        facade.GetUIPiggyBankInfoWindowMediator().Show();
    }

    public static async Task Checkpoint(IFacade facade)
    {
        // An amount of 320 lies just past the second checkpoint at 300.
        await Start(facade, 320);
        await Load(facade, "UIPiggyBankCheckpointWindow", UIPiggyBankCheckpointWindowMediator.Name);
        // The reward is claimed before the milestone is shown, and the window is loaded before
        // both, so it is there when the proxy asks for it.
        facade.GetPiggyBankProxy().ClaimAvailableCheckpointReward();
        facade.GetPiggyBankProxy().ShowPiggyBankCurrentMilestoneIfNeeded();
    }

    public static async Task BuyoutWithBonus(IFacade facade)
    {
        await Start(facade, 500);
        // The bank is full at 500. The proxy loads this window itself, so there is no call to
        // Load.
        await facade.GetPiggyBankProxy().LoadAndShowBuyoutWindow();
    }

    public static async Task BuyoutAlone(IFacade facade)
    {
        await Start(facade, 500);
        // The bonus is switched off after Start and before the window opens, which is the one
        // difference from BuyoutWithBonus.
        facade.GetPiggyBankProxy().proxyData.piggyBankShouldHaveBonus = false;
        await facade.GetPiggyBankProxy().LoadAndShowBuyoutWindow();
    }

    public static async Task Bought(IFacade facade)
    {
        await Start(facade, 500);
        await Load(facade, "UIPiggyBankFinalWindow", UIPiggyBankFinalWindowMediator.Name);
        // The executor carries the same 500 diamonds that were collected, so the purchase matches
        // the full bank.
        facade.GetPiggyBankProxy().PurchasePiggyBank(new PurchaseExecutor { piggyBankDiamonds = 500 });
        facade.SendNotification(PiggyBankProxy.ShowFinalWindow);
    }

    /// <summary>Puts the pig among the icons of a lobby.</summary>
    internal static Task ShowIcon(IFacade facade)
    {
        // The data comes first because this window, unlike those from Load, is active as soon as
        // it is loaded.
        StartBank(facade, 230);
        return facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            "UIPiggyBankButton", UIPiggyBankButtonMediator.Name, facade.host.Canvas.uiRoot, isActive: true);
    }

    private static async Task Start(IFacade facade, int collected)
    {
        await PreparedEconomy.RegisterShop(facade);
        await PreparedEconomy.LoadRewardWindow(facade, RewardType.Diamonds);
        StartBank(facade, collected);
    }

    /// <summary>
    /// Overwrites the bank's record with a running bank that holds the given amount. It doesn't
    /// check the amount, so callers keep it between 0 and the total of 500.
    /// </summary>
    private static void StartBank(IFacade facade, int collected)
    {
        var record = facade.GetPiggyBankProxy().proxyData;
        record.piggyBankIsActive = true;
        record.piggyBankConfig = new PiggyBankConfigVO
        {
            totalSize = 500, checkpoints = [100, 300], checkpointRewards = [10, 30], defaultPurchaseSku = "app.storylamp.250_diamonds",
            rewardFreeChoice = 1, rewardPaidChoice = 5, rewardPaidOutfit = 5, rewardPaidHaircut = 5, rewardDaily = 5,
            rewardAchievements = 5, rewardChapterFinished = 10, rewardBookFinished = 30, rewardNewBookOpened = 10,
            rewardExclusiveBookPurchased = 30,
        };
        // One flag for each checkpoint, none received yet. The length must follow the checkpoints
        // and their rewards, which pair up by position: 100 brings 10 and 300 brings 30.
        record.checkpointRewardsReceived = new bool[2];
        record.currentPiggyBankDiamonds = collected;
        record.startDate = facade.GetTimeServerProxy().GetUtcDateNow();
    }

    private static Task Load(IFacade facade, string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
