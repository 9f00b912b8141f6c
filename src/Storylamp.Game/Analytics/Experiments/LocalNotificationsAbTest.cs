namespace Storylamp.Game.Analytics;

/// <summary>Whether the game may remind the player of itself.</summary>
public sealed class LocalNotificationsAbTest : ABTest
{
    public bool IsActive() => remoteConfig.GetBoolFromRemoteConfig("local_notifications_enabled") == true;
}
