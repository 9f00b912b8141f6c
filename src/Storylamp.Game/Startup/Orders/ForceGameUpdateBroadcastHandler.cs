/*
 * Shows the update window and then holds the start by not returning while the server still lists a
 * broadcast of this type. It never returns false: a payload that can't be read, or a window that
 * can't be shown, lets the start go on.
 */
using Storylamp.Game.Operator;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>
/// Stops the start under a window that only offers the new version, until the order is taken back. The server chooses whom
/// it tells; it tells them at every start.
/// </summary>
public sealed class ForceGameUpdateBroadcastHandler(IFacade facade) : IBroadcastHandler
{
    private const string BroadcastType = "force_update";

    public string broadcastType => BroadcastType;

    public static Task LoadWindow(IFacade facade) => facade.LoadAndRegisterWindowIfNotPresent<UIForceUpdateWindow>(
        "UIForceUpdateWindow", UIForceUpdateWindowMediator.Name, facade.host.Canvas, isActive: false);

    public async Task<bool> HandleBroadcastAsync(BackendDtoClientSideBroadcast broadcast)
    {
        if (!broadcast.TryParsePayload<Payload>(out var payload))
            return true;
        try
        {
            await LoadWindow(facade);
            facade.GetUIForceUpdateWindowMediator().Show(payload.newVersion);
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Cannot show force update window: {exception.Message}\n{exception.StackTrace}");
            return true;
        }
        // The broadcast is not consumed, because its presence on the server is what keeps the game
        // waiting.
        await WaitUntilAllowed();
        facade.GetUIForceUpdateWindowMediator().Close();
        return true;
    }

    private async Task WaitUntilAllowed()
    {
        var broadcasts = facade.GetBroadcastsProxy();
        // The first question comes after a full interval of 30 seconds, since the list was fetched
        // shortly before.
        do
        {
            await facade.host.Loop.RealSeconds(ServerMessageHandlerProxy.SecondsToNextQuestion);
            await broadcasts.Update();
        }
        while (broadcasts.GetBroadcasts(BroadcastType).Any());
    }

    [Broadcast("force_update")]
    public sealed class Payload
    {
        public string newVersion = "";
    }
}
