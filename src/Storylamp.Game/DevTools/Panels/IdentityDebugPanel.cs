/*
 * Lists the ids of the device, the player and the social profile, and copies the same list to the
 * clipboard. The button calls Describe again, so the copy holds the values of that moment.
 */
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Who the player is to the server.</summary>
public sealed class IdentityDebugPanel : DebugPanel
{
    public IdentityDebugPanel(IFacade facade)
        : base("Player", facade)
    {
        AddText(Describe);
        AddButtons(("Copy", () => facade.host.Loop.Start(() => this.CopyToClipboard(Describe()))));
    }

    private string Describe()
    {
        var device = new DeviceIdStorage(facade.host.Preferences);
        var player = facade.GetGameStateMetadataProxy();
        var profile = player.GetSocialNetworkInfo();
        // A missing device id is left blank. Without a profile the type is NONE and the social id
        // stays empty.
        return $"Device ID: {(device.HasDeviceId() ? device.GetDeviceId() : "")}\n"
            + $"Social network type: {profile?.type ?? SyncSNType.NONE}\n"
            + $"UserID: {player.GetUserId()}\n"
            + $"SocialId: {profile?.id}\n"
            + $"DeviceUniqueIdentifier: {facade.host.Device.UniqueIdentifier}\n";
    }
}
