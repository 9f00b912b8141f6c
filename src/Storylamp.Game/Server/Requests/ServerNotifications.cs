namespace Storylamp.Game.Server;

public static class ServerNotifications
{
    /// <summary>A request has not moved for a minute; the body is its address.</summary>
    public const string RequestFreezeNotification = "RequestFreezeNotification";
}
