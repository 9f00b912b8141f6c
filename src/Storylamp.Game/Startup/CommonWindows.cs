using Storylamp.Game.Ads;
using Storylamp.Game.Core;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>The windows that are there from the start, hidden until they are needed.</summary>
internal sealed class CommonWindows(IFacade facade)
{
    // The splash stutters if there are more, and stays longer if there are less.
    private const int WindowsInOneFrame = 4;

    // On the canvas itself lie those that must cover every other window.
    private static readonly (string Template, string Mediator, bool IsOnCanvas)[] All =
    [
        ("UIPurchaseCompletedWindowDefault", "UIPurchaseCompletedWindowDefaultMediator", false),
        ("UISettings", "SettingsWindowMediator", false),
        ("UITopMenu", "TopMenuPanelMediator", false),
        ("UIInstantPurchaseOffer", InstantPurchaseOfferPanelMediator.Name, false),
        ("UIBigPackOffer", UIBigPackOfferMediator.Name, false),
        ("UISale3xButtonPanel", Sale3xButtonPanelMediator.Name, false),
        ("UICriticalContentUpdatePanel", "CriticalUpdateUIMediator", false),
        ("UIStateConflict", "UIStateConflictMediator", true),
        ("UIExclusiveCollectionPopup", UIExclusiveCollectionPopupMediator.Name, false),
        ("UIBookPreviewWindow", "PlayBookPreviewWindowMediator", false),
        ("UIChapterLoadingScreen", "ChapterLoadingScreenMediator", false),
        ("UIExclusiveBookPreviewWindow", UIExclusiveBookPreviewWindowMediator.Name, false),
        ("UIPersonalizedMessage", "UIPersonalizedMessageWindowMediator", true),
        ("UIKeyRestorationTimer", "KeyRestorationTimerPanelMediator", false),
        ("UIInstantAdsOffer", UIInstantAdsOfferMediator.Name, false),
        ("RewardAnimations/UIDiamondsRewardAnimationWindow", "UIDiamondsRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIKeysRewardAnimationWindow", "UIKeysRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIOutfitTicketsRewardAnimationWindow", "UIOutfitTicketsRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIHaircutTicketsRewardAnimationWindow", "UIHaircutTicketsRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIChoiceTicketsRewardAnimationWindow", "UIChoiceTicketsRewardAnimationWindowMediator", true),
        ("UIAchievementPopup", UIAchievementPopupMediator.Name, true),
        ("UIActivePromotionsPanel", "ActivePromotionsPanelMediatorMain", false),
        ("UIActivePromotionsPanelAlt", "ActivePromotionsPanelMediatorAlternative", false),
        ("UITooltipText", "TextTooltipPanelMediator", false),
        ("UITooltipTickets", "TicketsTooltipPanelMediator", false),
        ("UIShopV2", "UIShopWindowMediator", false),
        ("UISpecialOfferShopPanel", UISpecialOfferShopPanelMediator.Name, false),
        ("UIConversionPromoPackWidget", UIConversionPromoShopPanelMediator.Name, false),
        ("UILongTermOfferBank", UILongTermOfferShopPanelMediator.Name, false),
        ("GoldenPass/UIGoldenPassOfferPopup", "UIGoldenPassOfferPopupMediator", false),
        ("UIAdsTrackingPopup", "UIAdsTrackingPopupMediator", true),
        ("UIGdprWindow", "GdprWindowMediator", true),
        ("UIBlocker", UIBlockerMediator.Name, true),
        ("UIBlackout", UIBlackoutMediator.Name, true),
    ];

    /// <summary>Loads the two windows that can tell the player what goes wrong later.</summary>
    public async Task LoadMessageWindows()
    {
        await Load("UICommonMessagePanel", CommonMessagePanelMediator.Name, isOnCanvas: true);
        await Load("UICustomMessagePanel", CustomMessageWindowMediator.Name, isOnCanvas: true);
    }

    public async Task LoadAll()
    {
        foreach (var group in All.Chunk(WindowsInOneFrame))
            await Task.WhenAll(group.Select(window => Load(window.Template, window.Mediator, window.IsOnCanvas)));
    }

    private Task Load(string template, string mediator, bool isOnCanvas)
    {
        var canvas = facade.GetCommonCanvasMediator().canvas;
        return facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            template, mediator, isOnCanvas ? canvas : canvas.uiRoot, isActive: false);
    }
}
