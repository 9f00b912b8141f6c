using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Core;

/// <summary>
/// Brings the game from its parts to the request for the lobby: at its start, and at each reload. The full id of a book
/// as body names the one that opens then.
/// </summary>
public sealed class StartupCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Startup = "Startup";

    public override string executeOnNotification => Startup;

    public override void Execute(INotification notification) => facade.host.Loop.Start(() => Run(notification.body as string));

    private async Task Run(string? pendingBook)
    {
        var texts = facade.GetResourcesLocalizationProxy();
        await texts.RefreshLocalization(texts.GetSystemLanguageCode());
        facade.GetLocalizationProxy().SetLocalizationData(texts.GetCurrentLanguageCode(), texts.GetAvailableLanguages(), null);
        await facade.GetRemoteConfigControllerMediator().InitializeAsync();
        var progress = facade.GetCurrentSplashLoadingProgressProxy();
        progress.Reset();
        progress.SetPendingBook(pendingBook);
        await facade.GetTimeServerProxy().Initialize();
        facade.GetPlayerPlaythroughProgressProxy().SetFirstOpenDateFromTimeServerIfNeeded();
        facade.GetPlayerMonetaryDataProxy().ConvertGoldButtonsToDiamonds();
        facade.GetSessionDurationProxy().Initialize();
        await facade.LoadAndRegisterWindowIfNotPresent<GdprWindow>(
            "UIGdprWindow", GdprWindowMediator.Name, facade.GetCommonCanvasMediator().canvas, isActive: false);
        SendNotification(ApplicationEvents.SendLaunchEvents);
        SendNotification(InitializeServicesCommand.InitializeServices);
        SendNotification(ApplicationEvents.InitializeAndLoadLobby);
    }
}
