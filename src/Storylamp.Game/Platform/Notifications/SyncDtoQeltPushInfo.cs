namespace Storylamp.Game.Platform;

/// <summary>Who the player is to the publisher's services, and how they reach the device.</summary>
public sealed class SyncDtoQeltPushInfo
{
    public string userId = "";
    public string deviceId = "";
    public string deviceToken = "";
}
