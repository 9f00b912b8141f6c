namespace Storylamp.Game.Platform;

/// <param name="NoticeId">The text that the player is shown.</param>
/// <param name="CheckCountryBeforeInit">Whether players elsewhere are left in peace.</param>
/// <param name="InitTimeout">Seconds until the platform gives up and says so.</param>
public sealed record ConsentSetup(string NoticeId, bool CheckCountryBeforeInit, int InitTimeout);
