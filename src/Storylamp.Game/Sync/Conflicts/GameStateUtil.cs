/*
 * Lets ConflictResolver prefer the other state where one shows no play.
 */
namespace Storylamp.Game.Sync;

/// <summary>
/// A first launch suffices; otherwise a single trace of play, such as claim day 2, makes it false.
/// </summary>
public static class GameStateUtil
{
    /// <summary>Whether nobody has played yet.</summary>
    public static bool IsGameStateDefault(SyncPublicPlayerState state) => state.IsFirstLaunch()
        || (!state.HasBoughtSomething() && state.GetDiamondsSpent() == 0 && state.GetClaimDay() <= 1 && !state.IsRestoring()
            && state.GetTotalChaptersPlayed() == 0 && state.GetAdsWatchedSuccesfully() == 0 && !state.HasChosenProgramOutfit());
}
