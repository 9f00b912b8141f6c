/*
 * Puts up the windows that are shared by lobby and story, in two ways. Those in FromTheStart are
 * loaded and registered at once but hidden, so that their mediators can already listen; those in
 * WhenAskedFor are only announced by template and mediator name and are made on demand.
 * LoadMessageWindows announces two more and stands apart from LoadAll, so that messages can be
 * shown before the rest is loaded. Each path asks PlaceOf for the parent panel, so the common
 * canvas mediator must be registered before either method is called.
 */
using Avalonia.Controls;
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

/// <summary>The windows that outlive lobby and story, hidden until they are needed.</summary>
internal sealed class CommonWindows(IFacade facade)
{
    // These hear what happens before anybody opens them. On the canvas itself lie those that must cover every other window.
    private static readonly (string Template, string Mediator, bool IsOnCanvas)[] FromTheStart =
    [
        ("UIPurchaseCompletedWindowDefault", UIPurchaseCompletedWindowDefaultMediator.Name, false),
        ("UITopMenu", TopMenuPanelMediator.Name, false),
        ("UISale3xButtonPanel", Sale3xButtonPanelMediator.Name, false),
        ("UIChapterLoadingScreen", ChapterLoadingScreenMediator.Name, false),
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
        ("UISpecialOfferShopPanel", UISpecialOfferShopPanelMediator.Name, false),
        ("UIConversionPromoPackWidget", UIConversionPromoShopPanelMediator.Name, false),
        ("UILongTermOfferBank", UILongTermOfferShopPanelMediator.Name, false),
        ("GoldenPass/UIGoldenPassOfferPopup", UIGoldenPassOfferPopupMediator.Name, false),
    ];

    // Whoever opens one of these asks for it, and it looks up then what it shows. Made earlier, they would only delay the lobby.
    private static readonly (string Template, string Mediator, bool IsOnCanvas)[] WhenAskedFor =
    [
        ("UISettings", SettingsWindowMediator.Name, false),
        ("UIInstantPurchaseOffer", InstantPurchaseOfferPanelMediator.Name, false),
        ("UIBigPackOffer", UIBigPackOfferMediator.Name, false),
        ("UICriticalContentUpdatePanel", CriticalUpdateUIMediator.Name, false),
        ("UIStateConflict", UIStateConflictMediator.Name, true),
        ("UIExclusiveCollectionPopup", UIExclusiveCollectionPopupMediator.Name, false),
        ("UIBookPreviewWindow", PlayBookPreviewWindowMediator.Name, false),
        ("UIExclusiveBookPreviewWindow", UIExclusiveBookPreviewWindowMediator.Name, false),
        ("UIPersonalizedMessage", UIPersonalizedMessageWindowMediator.Name, true),
        ("UIShopV2", IShopWindow.MediatorName, false),
        ("UIAdsTrackingPopup", UIAdsTrackingPopupMediator.Name, true),
        ("UIGdprWindow", GdprWindowMediator.Name, true),
        ("UIBlocker", UIBlockerMediator.Name, true),
        ("UIBlackout", UIBlackoutMediator.Name, true),
    ];

    /// <summary>The two windows that can tell the player what goes wrong later.</summary>
    public void LoadMessageWindows()
    {
        // The parent panel is worked out now, although the window is made only on demand. Both
        // message windows lie on the canvas itself, since trouble may have to be told while any
        // other window is open.
        facade.LoadWindowWhenAskedFor("UICommonMessagePanel", CommonMessagePanelMediator.Name, PlaceOf(isOnCanvas: true));
        facade.LoadWindowWhenAskedFor("UICustomMessagePanel", CustomMessageWindowMediator.Name, PlaceOf(isOnCanvas: true));
    }

    /// <summary>A window that cannot be made is missed only by who needs it.</summary>
    public Task LoadAll()
    {
        // Announcing comes first, so that a window of the other table that finishes early can
        // already ask for one of these.
        foreach (var (template, mediator, isOnCanvas) in WhenAskedFor)
            facade.LoadWindowWhenAskedFor(template, mediator, PlaceOf(isOnCanvas));
        // The loads are started in the order of the table without waiting for one another, and may
        // end in any order: UITooltipTickets must not count on UITooltipText being there. Try goes
        // around each single load, lookup of the canvas included, because one failure within a
        // bare WhenAll would fail the whole task. The task ends when the last load has ended.
        return Task.WhenAll(FromTheStart.Select(window =>
            facade.host.Try(() => Load(window.Template, window.Mediator, window.IsOnCanvas))));
    }

    /// <summary>
    /// Being inactive hides the window only; its mediator is registered all the same.
    /// </summary>
    private Task Load(string template, string mediator, bool isOnCanvas) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, PlaceOf(isOnCanvas), isActive: false);

    /// <summary>
    /// UITopMenu, marked false in its table, goes into uiRoot with the ordinary windows;
    /// UIAchievementPopup, marked true, becomes a child of the canvas.
    /// </summary>
    private Panel PlaceOf(bool isOnCanvas)
    {
        // Looked up at each call and not kept, so this object may be made before the canvas
        // mediator exists.
        var canvas = facade.GetCommonCanvasMediator().canvas;
        return isOnCanvas ? canvas : canvas.uiRoot;
    }
}
