using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Puts the button of the daily reward into the lobby while there is something left to claim.</summary>
public sealed class DailyRewardInLobby(IFacade facade)
{
    public async Task Load()
    {
        if (facade.GetDailyRewardProxy().isCompleted)
            return;
        facade.LoadWindowWhenAskedFor("UIDailyReward", DailyRewardWindowMediator.Name);
        // The lobby may be gone by now.
        if (facade.FindLobbyWindowMediator() is { } lobby)
        {
            await facade.LoadAndRegisterWindowIfNotPresent<DailyRewardButtonPanel>(
                "UIDailyRewardButton", DailyRewardButtonPanelMediator.Name, lobby.window.TopArea, isActive: true);
        }
    }
}
