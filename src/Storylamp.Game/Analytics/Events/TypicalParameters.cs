namespace Storylamp.Game.Analytics;

/// <summary>What many events tell besides their own parameters, in this order.</summary>
[Flags]
public enum TypicalParameters : long
{
    None = 0,
    SessionId = 0x1,
    AppVersion = 0x2,
    Platform = 0x4,
    GameLanguage = 0x8,
    ServerTimestamp = 0x10,
    LocalTimestamp = 0x20,
    DeviceId = 0x40,
    SocialNetworkType = 0x80,
    PaymentGroup = 0x100,
    PaymentGroupBeforeTransaction = 0x200,

    /// <summary>On what, and as whom, the game is played.</summary>
    Player = AppVersion | DeviceId | SocialNetworkType,

    /// <summary>The same, with the time.</summary>
    PlayerAndTime = Player | ServerTimestamp,
}
