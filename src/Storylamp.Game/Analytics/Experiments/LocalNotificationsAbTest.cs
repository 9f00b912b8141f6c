using Storylamp.Game.Operator;

namespace Storylamp.Game.Analytics;

/// <summary>Whether the game may remind the player of itself.</summary>
[OperatorValue("local_notifications_enabled", Form = typeof(bool), Default = "false")]
public sealed class LocalNotificationsAbTest : ABTest
{
    public bool IsActive() => remoteConfig.GetBoolFromRemoteConfig("local_notifications_enabled") == true;
}
