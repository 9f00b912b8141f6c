namespace Storylamp.Game.Sync;

/// <summary>
/// The rules by which one of two states goes on without a question. Nothing that was earned, bought or finished may get lost
/// by them: where the other state has some of that, the player has to choose.
/// </summary>
public static class ConflictResolver
{
    /// <summary>Between this device and another one of the same player.</summary>
    /// <param name="local">This device's state.</param>
    /// <param name="server">The other one's.</param>
    /// <param name="sharedGains">The gains that both went on with.</param>
    public static ConflictResolutionResult TryToResolveStateConflict(
        SyncRestLongUserState local, SyncRestLongUserState server, IReadOnlyCollection<string> sharedGains) =>
        WithoutLoss(local, server, CompareStates(local, server), local.stateId == 0 ? null : sharedGains);

    /// <summary>Between this device and the progress that belongs to a social profile.</summary>
    public static ConflictResolutionResult TryToResolveBindConflict(SyncRestLongUserState local, SyncRestLongUserState server) =>
        WithoutLoss(local, server, ComparePlayers(local.playerState, server.playerState));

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
        if (here.GetLastSaveDate() != there.GetLastSaveDate())
            return here.GetLastSaveDate() > there.GetLastSaveDate() ? ConflictResolutionResult.Local : ConflictResolutionResult.Server;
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
        return GameStateUtil.IsGameStateDefault(there)
            ? ConflictResolutionResult.Local
            : ConflictResolutionResult.ResolutionNotAvailable;
    }

    private static ConflictResolutionResult WithoutLoss(
        SyncRestLongUserState local, SyncRestLongUserState server, ConflictResolutionResult result,
        IReadOnlyCollection<string>? sharedGains = null)
    {
        var (winner, loser) = result == ConflictResolutionResult.Server ? (server, local) : (local, server);
        return winner.playerState.Keeps(loser.playerState)
            && (sharedGains == null || winner.playerState.KeepsGains(loser.playerState, sharedGains))
            ? result
            : ConflictResolutionResult.ResolutionNotAvailable;
    }
}
