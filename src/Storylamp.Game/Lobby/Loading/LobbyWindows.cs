using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The windows that come and go with the lobby.</summary>
internal sealed class LobbyWindows(IFacade facade)
{
    // The lobby asks the navigation bar for its height, so the bar comes first.
    private static readonly (string Template, string Mediator)[] All =
    [
        ("UINavigationBar", NavigationBarMediator.Name),
        ("UILobbyBooksGroup", UILobbyBooksGroupWindowMediator.Name),
        ("UIBookResetWindow", UIBookResetWindowMediator.Name),
        ("UIAchievements", UIAchievementsWindowMediator.Name),
        ("UILobby", LobbyWindowMediator.Name),
    ];

    public async Task Load()
    {
        var root = facade.GetCommonCanvasMediator().uiRoot;
        foreach (var (template, mediator) in All)
            await facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, root, isActive: false);
        facade.SendNotification(CurrentClosableWindowStackProxy.ClosableWindowStackChanged);
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        if (!facade.HasMediator(FullScreenLobbyWindowsStackMediator.Name))
            facade.RegisterMediator(new FullScreenLobbyWindowsStackMediator(facade));
    }
}
