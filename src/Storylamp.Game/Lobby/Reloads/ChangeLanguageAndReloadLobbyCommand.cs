using Storylamp.Game.Content;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Lobby;

/// <summary>Changes the language, whose code is the body, and starts the game anew in it.</summary>
public sealed class ChangeLanguageAndReloadLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    /// <summary>Tells analytics of the new language.</summary>
    public const string LanguageChange = "LanguageChange";

    public override string executeOnNotification => LocalizationProxy.LocalizationLanguageChangedEvent;

    public override void Execute(INotification notification)
    {
        var old = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        if (notification.body is string code && code != old)
            facade.host.Loop.Start(() => Change(old, code));
    }

    /// <summary>Whatever goes wrong with the change, the game is loaded anew: that mends what is half done.</summary>
    private async Task Change(string old, string code)
    {
        try
        {
            SendNotification(LanguageChange, code);
            SendNotification(DeleteLocalizedBundlesFromCacheCommand.Name, old);
            await facade.GetLocalizationHelperProxy().ChangeLanguageAsync(code);
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
        }
        SendNotification(ReloadLobbyCommand.ReloadLobby);
    }
}
