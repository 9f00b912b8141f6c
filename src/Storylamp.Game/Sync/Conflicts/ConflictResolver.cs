namespace Storylamp.Game.Sync;

/// <summary>
/// The rules by which one of two states goes on without a question. Nothing that was earned, bought or read may get lost by
/// them: where each state has some of that alone, the player has to choose.
/// </summary>
public static class ConflictResolver
{
    /// <summary>Between this device and another one of the same player.</summary>
    /// <param name="local">This device's state.</param>
    /// <param name="server">The other one's.</param>
    /// <param name="shared">The gains and the places in books that both went on from.</param>
    public static ConflictResolutionResult TryToResolveStateConflict(
        SyncRestLongUserState local, SyncRestLongUserState server, IReadOnlyCollection<string> shared)
    {
        var result = WithoutLoss(local, server, CompareStates(local, server), local.stateId == 0 ? null
            // A server that went back to a backup has gone on from nothing that this device knows.
            : server.stateId < local.stateId ? [] : shared);
        return result == ConflictResolutionResult.ResolutionNotAvailable && local.playerState.LooksLike(server.playerState)
            ? ChooseTwin(local.playerState, server.playerState)
            : result;
    }

    /// <summary>Between this device and the progress that belongs to a social profile.</summary>
    public static ConflictResolutionResult TryToResolveBindConflict(SyncRestLongUserState local, SyncRestLongUserState server) =>
        WithoutLoss(local, server, ComparePlayers(local.playerState, server.playerState));

    /// <summary>
    /// Where a player could see no difference, it is no use to ask: what was read last goes on, or else the server's. Only what they
    /// have bought in books is not given up like that. What was paid in a store comes along in any case.
    /// </summary>
    private static ConflictResolutionResult ChooseTwin(SyncPublicPlayerState local, SyncPublicPlayerState server)
    {
        var isLocalLater = local.GetLastReadDate() > server.GetLastReadDate();
        var (later, earlier) = isLocalLater ? (local, server) : (server, local);
        if (!later.KeepsGoods(earlier))
            return ConflictResolutionResult.ResolutionNotAvailable;
        return isLocalLater ? ConflictResolutionResult.Local : ConflictResolutionResult.Server;
    }

    private static ConflictResolutionResult CompareStates(SyncRestLongUserState local, SyncRestLongUserState server)
    {
        var (here, there) = (local.playerState, server.playerState);
        if (server.stateId == 0)
            return ConflictResolutionResult.Local;
        if (local.stateId == 0)
            return ComparePlayers(here, there);
        if (here.GetFirstLaunchDate() != there.GetFirstLaunchDate())
            return ConflictResolutionResult.ResolutionNotAvailable;
        if (here.IsUsedServerTime() != there.IsUsedServerTime())
            return here.IsUsedServerTime() ? ConflictResolutionResult.Local : ConflictResolutionResult.Server;
        // Whoever only looks into the lobby is not further in any story.
        var later = (here.GetLastReadDate(), here.GetLastSaveDate()).CompareTo((there.GetLastReadDate(), there.GetLastSaveDate()));
        if (later != 0)
            return later > 0 ? ConflictResolutionResult.Local : ConflictResolutionResult.Server;
        if (here.GetDiamonds() != there.GetDiamonds() || here.GetKeys() != there.GetKeys())
            return ConflictResolutionResult.ResolutionNotAvailable;
        if (here.GetVersion() != there.GetVersion())
            return ConflictResolutionResult.Local;
        return local.stateId == server.stateId ? ConflictResolutionResult.UpToDate : ConflictResolutionResult.Server;
    }

    private static ConflictResolutionResult ComparePlayers(SyncPublicPlayerState here, SyncPublicPlayerState there)
    {
        if (here.IsEmpty())
            return ConflictResolutionResult.Server;
        if (there.IsEmpty())
            return ConflictResolutionResult.Local;
        if (GameStateUtil.IsGameStateDefault(here))
            return ConflictResolutionResult.Server;
        if (GameStateUtil.IsGameStateDefault(there))
            return ConflictResolutionResult.Local;
        // One player's progress, or that of somebody who has only begun here, of which the server has at least as much.
        return (here.GetFirstLaunchDate() == there.GetFirstLaunchDate() || here.GetTotalChaptersPlayed() <= 0)
            && there.Keeps(here, [])
            ? ConflictResolutionResult.Server
            : ConflictResolutionResult.ResolutionNotAvailable;
    }

    /// <param name="local">This device's state.</param>
    /// <param name="server">The other one.</param>
    /// <param name="result">Which of them the rules prefer.</param>
    /// <param name="shared">What both went on from; null when that is not known.</param>
    private static ConflictResolutionResult WithoutLoss(
        SyncRestLongUserState local, SyncRestLongUserState server, ConflictResolutionResult result,
        IReadOnlyCollection<string>? shared = null)
    {
        if (result == ConflictResolutionResult.ResolutionNotAvailable)
            return result;
        var isServer = result == ConflictResolutionResult.Server;
        var (winner, loser) = isServer ? (server.playerState, local.playerState) : (local.playerState, server.playerState);
        if (shared == null)
            return winner.Keeps(loser) && winner.KeepsReading(loser) ? result : ConflictResolutionResult.ResolutionNotAvailable;
        // A few lines are no reason to ask, but one to prefer who has read them.
        foreach (var countsLines in (bool[])[true, false])
        {
            if (winner.Keeps(loser, shared, countsLines))
                return result;
            // Whoever only opened a book later takes nothing from who has read on.
            if (loser.Keeps(winner, shared, countsLines))
                return isServer ? ConflictResolutionResult.Local : ConflictResolutionResult.Server;
        }
        return ConflictResolutionResult.ResolutionNotAvailable;
    }
}
