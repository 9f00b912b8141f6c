using Storylamp.Game.Ads;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>The windows that are there from the start, hidden until they are needed.</summary>
internal sealed class CommonWindows(IFacade facade)
{
    // On the canvas itself lie those that must cover every other window.
    private static readonly (string Template, string Mediator, bool IsOnCanvas)[] All =
    [
        ("UIPurchaseCompletedWindowDefault", UIPurchaseCompletedWindowDefaultMediator.Name, false),
        ("UISettings", SettingsWindowMediator.Name, false),
        ("UITopMenu", TopMenuPanelMediator.Name, false),
        ("UIInstantPurchaseOffer", InstantPurchaseOfferPanelMediator.Name, false),
        ("UIBigPackOffer", UIBigPackOfferMediator.Name, false),
        ("UISale3xButtonPanel", Sale3xButtonPanelMediator.Name, false),
        ("UICriticalContentUpdatePanel", CriticalUpdateUIMediator.Name, false),
        ("UIStateConflict", UIStateConflictMediator.Name, true),
        ("UIExclusiveCollectionPopup", UIExclusiveCollectionPopupMediator.Name, false),
        ("UIBookPreviewWindow", PlayBookPreviewWindowMediator.Name, false),
        ("UIChapterLoadingScreen", ChapterLoadingScreenMediator.Name, false),
        ("UIExclusiveBookPreviewWindow", UIExclusiveBookPreviewWindowMediator.Name, false),
        ("UIPersonalizedMessage", UIPersonalizedMessageWindowMediator.Name, true),
        ("UIKeyRestorationTimer", KeyRestorationTimerPanelMediator.Name, false),
        ("UIInstantAdsOffer", UIInstantAdsOfferMediator.Name, false),
        ("RewardAnimations/UIDiamondsRewardAnimationWindow", "UIDiamondsRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIKeysRewardAnimationWindow", "UIKeysRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIOutfitTicketsRewardAnimationWindow", "UIOutfitTicketsRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIHaircutTicketsRewardAnimationWindow", "UIHaircutTicketsRewardAnimationWindowMediator", true),
        ("RewardAnimations/UIChoiceTicketsRewardAnimationWindow", "UIChoiceTicketsRewardAnimationWindowMediator", true),
        ("UIAchievementPopup", UIAchievementPopupMediator.Name, true),
        ("UIActivePromotionsPanel", "ActivePromotionsPanelMediatorMain", false),
        ("UIActivePromotionsPanelAlt", "ActivePromotionsPanelMediatorAlternative", false),
        ("UITooltipText", TextTooltipPanelMediator.Name, false),
        ("UITooltipTickets", TicketsTooltipPanelMediator.Name, false),
        ("UIShopV2", IShopWindow.MediatorName, false),
        ("UISpecialOfferShopPanel", UISpecialOfferShopPanelMediator.Name, false),
        ("UIConversionPromoPackWidget", UIConversionPromoShopPanelMediator.Name, false),
        ("UILongTermOfferBank", UILongTermOfferShopPanelMediator.Name, false),
        ("GoldenPass/UIGoldenPassOfferPopup", UIGoldenPassOfferPopupMediator.Name, false),
        ("UIAdsTrackingPopup", UIAdsTrackingPopupMediator.Name, true),
        ("UIGdprWindow", GdprWindowMediator.Name, true),
        ("UIBlocker", UIBlockerMediator.Name, true),
        ("UIBlackout", UIBlackoutMediator.Name, true),
    ];

    /// <summary>Loads the two windows that can tell the player what goes wrong later.</summary>
    public async Task LoadMessageWindows()
    {
        await Load("UICommonMessagePanel", CommonMessagePanelMediator.Name, isOnCanvas: true);
        await Load("UICustomMessagePanel", CustomMessageWindowMediator.Name, isOnCanvas: true);
    }

    /// <summary>A window that cannot be made is missed only by who needs it.</summary>
    public Task LoadAll() =>
        Task.WhenAll(All.Select(window => facade.host.Try(() => Load(window.Template, window.Mediator, window.IsOnCanvas))));

    private Task Load(string template, string mediator, bool isOnCanvas)
    {
        var canvas = facade.GetCommonCanvasMediator().canvas;
        return facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            template, mediator, isOnCanvas ? canvas : canvas.uiRoot, isActive: false);
    }
}
