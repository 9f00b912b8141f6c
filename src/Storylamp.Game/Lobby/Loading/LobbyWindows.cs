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
        ("UILobby", LobbyWindowMediator.Name),
    ];

    public async Task Load()
    {
        facade.LoadWindowWhenAskedFor("UIBookResetWindow", UIBookResetWindowMediator.Name);
        facade.LoadWindowWhenAskedFor("UIAchievements", UIAchievementsWindowMediator.Name);
        foreach (var (template, mediator) in All)
            await facade.LoadWindow(template, mediator);
        facade.SendNotification(CurrentClosableWindowStackProxy.ClosableWindowStackChanged);
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        if (!facade.HasMediator(FullScreenLobbyWindowsStackMediator.Name))
            facade.RegisterMediator(new FullScreenLobbyWindowsStackMediator(facade));
    }
}
