/*
 * Shows the achievements window with entries in different states, and the popup that appears when
 * an achievement is completed. Both scenes write progress straight into the player's record and
 * report choices by notification, without a reader making them. Windows are loaded before the step
 * that needs them, because neither scene waits for anything afterwards.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

/// <summary>
/// Scene.All finds the public methods by reflection and drops the class name's ending, so
/// Achievements is listed as "Achievement.Achievements"; renaming either changes what Program's
/// arguments match.
/// </summary>
public static class AchievementScenes
{
    /// <summary>Some are under way, some wait to be collected, and one was.</summary>
    public static async Task Achievements(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        var root = facade.host.Canvas.uiRoot;
        await facade.LoadAndRegisterWindowIfNotPresent<NavigationBar>("UINavigationBar", NavigationBarMediator.Name, root, isActive: true);
        await facade.LoadAndRegisterWindowIfNotPresent<UIAchievementsWindow>(
            "UIAchievements", UIAchievementsWindowMediator.Name, root, isActive: false);
        Choose(facade, "first");
        var record = facade.GetPlayerPlaythroughProgressProxy().playerData.achievements;
        // Two are completed but only SelectOutfit is also claimed, which leaves BuyDiamonds
        // waiting to be collected; Read4Chapters has just a stage and is under way.
        record.singleAchievementsCompleted.AddRange([AchievementsProxy.SelectOutfit, AchievementsProxy.BuyDiamonds]);
        record.claimedAchievements.Add(AchievementsProxy.SelectOutfit);
        record.achievementStages.Add(new AchievementStageVO { name = AchievementsProxy.Read4Chapters, stage = 3 });
        facade.GetUIAchievementsWindowMediator().Show();
        // Called after Show, so that the bar lies above the window just opened.
        facade.GetNavigationBarMediator().PutOnTop();
    }

    /// <summary>The second choice in a chapter completes an achievement.</summary>
    public static async Task AchievementPopup(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        await facade.LoadAndRegisterWindowIfNotPresent<UIAchievementPopupWindow>(
            "UIAchievementPopup", UIAchievementPopupMediator.Name, facade.host.Canvas, isActive: false);
        // No choice is really on the screen, so the story is marked as blocked by one before an
        // answer is reported.
        facade.SetStoryIsBlockedBySomethingProxy(ChoicesCmdDataVO.CmdName);
        facade.GetPlayerPlaythroughProgressProxy().playerData.achievements.achievementStages.Add(
            new AchievementStageVO { name = AchievementsProxy.InteractiveChoices, stage = 1 });
        // Stage 1 above stands for a choice already made, which makes this the second.
        Choose(facade, "second");
    }

    /// <summary>
    /// The choice is made up here and carries only an id; it is not taken from the chapter's text.
    /// </summary>
    private static void Choose(IFacade facade, string id) =>
        facade.SendNotification(SelectChoiceAndContinueCommand.OnChoiceChosen, new InkChoiceVO { id = id });
}
