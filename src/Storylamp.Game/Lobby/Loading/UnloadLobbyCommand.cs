using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>
/// Takes the lobby down, with everything that is open over it. The books and their covers stay known until the next
/// lobby is built.
/// </summary>
public sealed class UnloadLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string UnloadLobby = "UnloadLobby";

    /// <summary>Windows that outlive the lobby, in the order of their closing.</summary>
    private static readonly string[] ToClose =
    [
        IShopWindow.MediatorName, SettingsWindowMediator.Name, SaveProgressPanelMediator.Name, PlayBookPreviewWindowMediator.Name,
        UIExclusiveBookPreviewWindowMediator.Name, UIExclusiveCollectionPopupMediator.Name,
        UIBigPackOfferMediator.Name, InstantPurchaseOfferPanelMediator.Name,
    ];

    /// <summary>These react when a window is closed, and would then show a lobby that is gone.</summary>
    private static readonly string[] ToRemoveFirst =
        [FullScreenLobbyWindowsStackMediator.Name, NavigationBarMediator.Name, LobbyWindowMediator.Name];

    private static readonly string[] ToRemove =
    [
        UILobbyBooksGroupWindowMediator.Name, UIAchievementsWindowMediator.Name,
        DailyRewardButtonPanelMediator.Name, UINovellFestivallButtonMediator.Name,
        UINovelCooldownWindowMediator.Name, UINovelNotPurchasedDiscountWindowMediator.Name,
        UINovelPurchasedDiscountWindowMediator.Name, UINovelReleasedWindowMediator.Name, UINovelPromoWindowMediator.Name,
        UINesPromoWindowMediator.Name, UISoftStartWindowMediator.Name, ConversionPromoMediator.Name, StarterPackMediator.Name,
        UILongTermOfferRewardWindowMediator.Name, UIWeeklyCalendarWindowMediator.Name, UIWeeklyCalendarIconMediator.Name,
    ];

    public override string executeOnNotification => UnloadLobby;

    public override void Execute(INotification notification)
    {
        RemoveAll(ToRemoveFirst);
        var stack = facade.GetCurrentClosableWindowStackProxy();
        foreach (var name in ToClose)
            stack.Find(name)?.Abandon();
        RemoveAll(ToRemove);
        while (stack.PopAndReturnTopWindow() is { } window)
            window.Abandon();
    }

    private void RemoveAll(string[] names)
    {
        foreach (var name in names)
            facade.RemoveMediatorIfExists(name);
    }
}
