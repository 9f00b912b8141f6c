using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>
/// Deletes all that is kept of the player: on the server first, and if that works, on this device. The game must end
/// then; what it still has in memory is not saved any more.
/// </summary>
public sealed class ResetUserProgressGDPRCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ResetUserProgressGDPR = "ResetUserProgressGDPR";

    /// <summary>Tells analytics that the player's data is gone.</summary>
    public const string AnalyticsUserGDPRInfoDelete = "AnalyticsUserGDPRInfoDelete";

    public override string executeOnNotification => ResetUserProgressGDPR;

    public override void Execute(INotification notification) => facade.host.Loop.Start(Reset);

    private async Task Reset()
    {
        var topMenu = facade.GetTopMenuPanelMediator();
        var wasTopMenuActive = topMenu.IsActive();
        var isDeleted = false;
        SendNotification(SplashLoadingWindowMediator.ShowSplashEvent, "");
        try
        {
            if (!await facade.GetSynchronizationWrapperMediator().DeleteUserDataAsync())
                Refuse("#server_connection_issues_message");
            else if (!facade.host.ErasePlayer())
                Refuse("#notification_something_went_wrong");
            else
                isDeleted = true;
        }
        finally
        {
            SendNotification(SplashLoadingWindowMediator.HideSplashEvent);
            topMenu.SetPanelActive(wasTopMenuActive && !isDeleted, withTween: false);
        }
        if (isDeleted)
            SayGoodbye();
    }

    private void Refuse(string reason)
    {
        facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Books);
        facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(reason, "#button_ok");
    }

    private void SayGoodbye()
    {
        SendNotification(AnalyticsUserGDPRInfoDelete);
        facade.FindKeyRestorationTimerPanelMediator()?.SetWindowActive(false);
        facade.GetSettingsWindowMediator().ShowProfileDeletedQuitWindow();
    }
}
