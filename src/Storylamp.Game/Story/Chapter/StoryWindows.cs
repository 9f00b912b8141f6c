using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Story;

/// <summary>The windows that exist only while a chapter is open. Each view goes when its mediator is removed.</summary>
internal static class StoryWindows
{
    private static readonly (string Template, string Mediator, bool IsActive)[] Windows =
    [
        ("UIStory", IStoryScreen.MediatorName, false),
        ("UINameInput", INameInput.MediatorName, false),
        ("UIShowItemPanel", IItemPanel.MediatorName, false),
        ("UILookCloset", ILookCloset.MediatorName, false),
        ("UIStoryMenuHidingPanel", StoryPanels.MenuHiding, true),
        ("UIChoseItemWindow", IChooseItemWindow.MediatorName, false),
        ("UICallAndClosetButtonsPanel", IClosetButtonPanel.MediatorName, true),
        ("UITapToContinue", StoryPanels.TapToContinue, true),
        ("UIStoryTopMenu", StoryPanels.TopMenu, false),
        ("UIAudioCallWindow", IAudioCallWindow.MediatorName, false),
        ("UIRandomRewardWindow", IRandomRewardWindow.MediatorName, false),
        ("UIEndChapterScreen", IEndChapterScreen.MediatorName, false),
    ];

    /// <summary>Builds the windows behind the loading screen. The story's screen brings the backgrounds with it.</summary>
    public static async Task Load(IFacade facade, int chapterNumber)
    {
        foreach (var (template, mediator, isActive) in Windows)
            await facade.LoadWindow(template, mediator, isActive);
        if (facade.GetPlayerPlaythroughProgressProxy().ShouldShowRateUsWindowAfterChapter(chapterNumber))
            await facade.LoadWindow("UIRateUsPanel", UIRateUsPanelMediator.Name);
        if (facade.FindQuickTimeAdsEventProxy()?.IsAvailable == true)
        {
            await facade.LoadWindow("UIQuickTimeEventButton", UIQuickTimeEventButtonMediator.Name);
        }
    }

    /// <summary>Removes those that there are, also from the stack of closable windows.</summary>
    public static void Remove(IFacade facade)
    {
        string[] others = [UIRateUsPanelMediator.Name, UIQuickTimeEventButtonMediator.Name, IStoryBackgrounds.MediatorName];
        foreach (var mediator in Windows.Select(window => window.Mediator).Concat(others))
        {
            if (facade.RemoveMediator(mediator) is UIWindowMediator window)
                facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(window);
        }
    }
}
