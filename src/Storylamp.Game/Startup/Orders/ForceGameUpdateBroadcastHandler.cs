using Storylamp.Game.Operator;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>
/// Ends the start under a window that only offers the new version. The server chooses whom it tells; it tells them at
/// every start.
/// </summary>
public sealed class ForceGameUpdateBroadcastHandler(IFacade facade) : IBroadcastHandler
{
    private const string BroadcastType = "force_update";

    public string broadcastType => BroadcastType;

    public async Task<bool> HandleBroadcastAsync(BackendDtoClientSideBroadcast broadcast)
    {
        if (!broadcast.TryParsePayload<Payload>(out var payload))
            return true;
        try
        {
            await facade.LoadAndRegisterWindowIfNotPresent<UIForceUpdateWindow>(
                "UIForceUpdateWindow", UIForceUpdateWindowMediator.Name, facade.host.Canvas, isActive: false);
            facade.GetUIForceUpdateWindowMediator().Show(payload.newVersion);
            return false;
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Cannot show force update window: {exception.Message}\n{exception.StackTrace}");
            return true;
        }
    }

    [Broadcast("force_update")]
    public sealed class Payload
    {
        public string newVersion = "";
    }
}
