namespace Storylamp.Game.Sync;

/// <summary>Settles which progress goes on where this device and the server do not agree, and tells both.</summary>
internal sealed class ConflictsResolution(Synchronization sync, IFacade facade)
{
    /// <summary>The player's profile is somebody else's now; the body is the network's name.</summary>
    public const string DeviceKnockedOut = "DeviceKnockedOut";

    /// <summary>
    /// What the player has chosen last, between which states, and what they were shown of the one that was to go on; null once it is done.
    /// </summary>
    private (ConflictResolutionResult Choice, SyncRestLongUserState Local, SyncRestLongUserState Server, SyncPublicPlayerState Shown)? _chosen;

    private GameStateMetadataProxy Metadata => facade.GetGameStateMetadataProxy();

    /// <summary>Whether somebody has begun on this device who was never signed in: what they have read comes along to their profile.</summary>
    public bool HasNewcomer => Metadata.socialNetworkType == SyncSNType.NONE && Metadata.Left == null;

    private string BackupPath => Path.Combine(facade.host.PlayerFolder, "replaced");

    /// <summary>After an upload. False when nothing is settled yet; the next upload meets the conflict again.</summary>
    public async Task<bool> Resolve(SyncRestBindConflict conflict)
    {
        // Only this device's own state is left where another player has taken the profile.
        if (FindOther(conflict) is not { } other)
        {
            facade.SendNotification(DeviceKnockedOut, SyncSnInfo.GetSocialNetworkTypeName(Metadata.socialNetworkType));
            return await Keep(conflict.clientStateId);
        }
        var (local, theirs) = (DescribeLocal(), conflict.conflictChoices[other]);
        if (Metadata.HasGoneOnFrom(theirs.playerState))
        {
            GoOnFrom(theirs);
            return await sync.State.Send();
        }
        if (Metadata.IsChoiceOnItsWay() && theirs.playerState.GetValueOrDefault(GameStateMetadataProxy.GivenUpKey) == Metadata.proxyData.givenUp)
        {
            // Another device has gone on from it by now.
            Metadata.OnChoiceArrived();
            _chosen = null;
        }
        // A book that only one device has read on in goes on there, whatever comes of the rest. A server that went back to a backup
        // has gone on from nothing that this device knows, and so has another player's progress.
        var combines = local.stateId != 0 && theirs.stateId >= local.stateId && theirs.userId == local.userId;
        var (here, there) = combines ? JoinBoth() : (local, theirs);
        if (combines && !local.playerState.KeepsPurchases(theirs.playerState)
            && FindRule(local, theirs, here, there, isBindConflict: false) == ConflictResolutionResult.ResolutionNotAvailable)
        {
            // What was paid there comes along whatever the player chooses. Once it is here, there may be nothing left to choose.
            GiveUp(theirs.playerState);
            local = DescribeLocal();
            (here, there) = JoinBoth();
        }
        var (choice, isAsked) = await Settle(local, theirs, here, there, isBindConflict: false);
        // Who has chosen it knows why.
        var explanation = isAsked ? null
            : new GameReload.Explanation("#conflict_taken_over", CanBeMissed: local.playerState.LooksLike(theirs.playerState));
        switch (choice)
        {
            case ConflictResolutionResult.Local or ConflictResolutionResult.UpToDate:
                await Keep(theirs, combines, isAsked, explanation);
                return await sync.State.Send();
            case ConflictResolutionResult.Server:
                return await Replace(local, theirs, async () => await Choose(other), combines ? AddTo : null, explanation,
                    setback: isAsked ? new GameReload.Explanation("#server_connection_issues_message", CanBeMissed: true) : null);
            default:
                return false;
        }

        (SyncRestLongUserState Here, SyncRestLongUserState There) JoinBoth() => (
            With(local, Join(local.playerState, theirs.playerState)), With(theirs, Combine(theirs.playerState, local.playerState)));
    }

    /// <summary>Between this device and the progress of a profile: by the rules if they can tell, or else by the player.</summary>
    public async Task<ConflictResolutionResult> DecideBinding(SyncRestLongUserState local, SyncRestLongUserState server)
    {
        var there = HasNewcomer ? With(server, WithNewcomer(server.playerState, local.playerState)) : server;
        var (choice, isAsked) = await Settle(local, server, local, there, isBindConflict: true);
        if (isAsked && choice == ConflictResolutionResult.Local)
            Metadata.NoteGivenUp(server.playerState);
        return choice;
    }

    /// <summary>
    /// The progress of a profile, with the books that were begun on a new device before its player signed in there. What was once a
    /// copy of that progress has more in common with it than is known.
    /// </summary>
    public static SyncPublicPlayerState WithNewcomer(SyncPublicPlayerState state, SyncPublicPlayerState newcomer) =>
        state.GetFirstLaunchDate() == newcomer.GetFirstLaunchDate()
            ? state
            : state.WithProgressOf(newcomer, [], ProgressComparison.AmountsOfNewPlayer, []);

    /// <summary>Goes on with another progress. The game is taken down meanwhile.</summary>
    /// <param name="local">This device's progress when it was decided to give it up.</param>
    /// <param name="chosen">The progress that takes its place.</param>
    /// <param name="tell">Tells the server, which answers with that progress; null when the choice holds no more.</param>
    /// <param name="combine">Adds the books that were read on only here, which are the second; null where none go on.</param>
    /// <param name="explanation">The text for a player who was not asked.</param>
    /// <param name="setback">The text for one who was, should the server not hear of it.</param>
    public async Task<bool> Replace(
        SyncRestLongUserState local, SyncRestLongUserState chosen, Func<Task<SyncRestInstallResult?>> tell,
        Func<SyncPublicPlayerState, SyncPublicPlayerState, SyncPublicPlayerState>? combine, GameReload.Explanation? explanation = null,
        GameReload.Explanation? setback = null)
    {
        var state = facade.GetGameStateProxy();
        state.Check(chosen.playerState);
        return await sync.Game.Around(async () =>
        {
            if (await tell() is not { } answer)
                return false;
            // A purchase may have arrived since then: the player has not agreed to lose it.
            var now = sync.State.Describe();
            if (!local.playerState.Keeps(now, []))
                return false;
            // Whatever could not be read on this device is whole again.
            facade.host.Files.HasLost = false;
            var staysWithProfile = Metadata.socialNetworkType != SyncSNType.NONE && answer.playerState.userId != local.userId;
            return facade.ChangeTogether(() =>
            {
                state.ApplyState(combine?.Invoke(answer.playerState.playerState, now) ?? answer.playerState.playerState);
                if (!staysWithProfile)
                    GiveUp(Metadata.Left is { } left ? now.Since(left) : now);
                facade.host.Files.SaveObjectToFile(BackupPath, local.playerState);
                Metadata.TakeAccount(answer);
                Metadata.GoOverTo(answer.playerState.playerState);
                sync.State.GoOnFrom(answer.playerState);
                _chosen = null;
                return true;
            });
        }, explanation, setback);
    }

    /// <summary>
    /// Saves what must not be lost with a state, into the one that goes on. Where that is this device's own, it comes before the
    /// server is told: after a kill in between, nobody would know the other one any more.
    /// </summary>
    public void GiveUp(SyncPublicPlayerState state) =>
        facade.ChangeTogether(() => facade.SendNotification(GameStateProxy.StateGivenUp, state));

    /// <summary>Forgets the progress that was given up last: what took its place has proved itself.</summary>
    public void DropBackup() => facade.host.Files.DeleteFileIfExists(BackupPath);

    public SyncRestLongUserState DescribeLocal() => new()
    {
        userId = Metadata.GetUserId() ?? "",
        stateId = Metadata.GetStateId(),
        playerState = sync.State.Describe(),
        sn = Metadata.GetSocialNetworkInfo(),
    };

    public static string? FindOther(SyncRestBindConflict conflict) =>
        conflict.conflictChoices.Keys.LastOrDefault(key => key != conflict.clientStateId);

    /// <summary>On another device, the player has seen all that is here, but for some lines, and has chosen what is there.</summary>
    private static bool WasGivenUp(SyncRestLongUserState local, SyncRestLongUserState server) =>
        server.playerState.GetValueOrDefault(GameStateMetadataProxy.GivenUpKey) == local.playerState.GetWorth();

    /// <summary>
    /// What the player has chosen, if the other device had gone on before the server heard of it; otherwise null. This device still
    /// goes on from the same state then.
    /// </summary>
    private ConflictResolutionResult? FindLateChoice(SyncRestLongUserState local, SyncRestLongUserState server)
    {
        if (_chosen is var (choice, localBefore, serverBefore, _)
            && (local.stateId == localBefore.stateId || local.stateId == serverBefore.stateId)
            && serverBefore.userId == server.userId && serverBefore.stateId != server.stateId)
        {
            return choice;
        }
        return Metadata.IsChoiceOnItsWay() && local.userId == server.userId && _chosen?.Choice != ConflictResolutionResult.Server
            ? ConflictResolutionResult.Local
            : null;
    }

    /// <summary>
    /// What the rules say; they may leave it to the player. Whoever has chosen the story that is less far has meant to: the other one
    /// does not go on by a rule.
    /// </summary>
    /// <inheritdoc cref="Settle"/>
    private ConflictResolutionResult FindRule(
        SyncRestLongUserState local, SyncRestLongUserState server, SyncRestLongUserState here, SyncRestLongUserState there, bool isBindConflict)
    {
        if (WasGivenUp(local, server))
            return ConflictResolutionResult.Server;
        var rule = Compare(local, server, here, there, isBindConflict);
        if (rule is ConflictResolutionResult.ResolutionNotAvailable or ConflictResolutionResult.UpToDate
            || FindLateChoice(local, server) is not { } choice || choice == rule)
        {
            return rule;
        }
        var (chosen, other) = choice == ConflictResolutionResult.Local ? (here, there) : (there, here);
        return chosen.playerState.Keeps(other.playerState, isBindConflict ? [] : Metadata.proxyData.sharedGains)
            ? choice
            : ConflictResolutionResult.ResolutionNotAvailable;
    }

    /// <inheritdoc cref="Settle"/>
    private ConflictResolutionResult Compare(
        SyncRestLongUserState local, SyncRestLongUserState server, SyncRestLongUserState here, SyncRestLongUserState there, bool isBindConflict)
    {
        if (!isBindConflict && CanReadOn(local, here, there))
            return ConflictResolutionResult.Local;
        // After a sign-in whose answer got lost, the account's progress is still none that this device went on from.
        if (isBindConflict || local.userId != server.userId)
        {
            if (Metadata.Left?.Keeps(local.playerState, [], countsLines: true) == true)
                return ConflictResolutionResult.Server;
            var rule = ConflictResolver.TryToResolveBindConflict(here, there);
            // However little is there, whoever went on here may have been somebody else.
            return rule == ConflictResolutionResult.Local && !HasNewcomer ? ConflictResolutionResult.ResolutionNotAvailable : rule;
        }
        var whole = With(here, facade.GetGameStateProxy().WithoutDamagedWallet(here.playerState, there.playerState));
        return ConflictResolver.TryToResolveStateConflict(whole, there, Metadata.proxyData.sharedGains);
    }

    /// <summary>Whether the player is in a chapter here that can stay open, since all of the other progress comes to this one.</summary>
    private bool CanReadOn(SyncRestLongUserState local, SyncRestLongUserState here, SyncRestLongUserState there) =>
        here != local && sync.Game.IsReadingOtherThan(local.playerState.CompareWith(here.playerState).Keys)
        && here.playerState.Keeps(there.playerState, Metadata.proxyData.sharedGains, countsLines: true);

    /// <param name="local">This device's progress.</param>
    /// <param name="server">The other one.</param>
    /// <param name="here">What would go on of the first, with all that comes to it.</param>
    /// <param name="there">The same of the other one.</param>
    /// <param name="isBindConflict">Whether a profile is being bound.</param>
    private async Task<(ConflictResolutionResult Choice, bool IsAsked)> Settle(
        SyncRestLongUserState local, SyncRestLongUserState server, SyncRestLongUserState here, SyncRestLongUserState there, bool isBindConflict)
    {
        var rule = FindRule(local, server, here, there, isBindConflict);
        var choice = FindLateChoice(local, server);
        if (rule != ConflictResolutionResult.ResolutionNotAvailable)
            return (rule, rule == choice);
        if (Metadata.IsChoiceOnItsWay() && there != server && !isBindConflict)
            there = With(server, AddTo(server.playerState, local.playerState));
        if (choice == null || choice != _chosen?.Choice || !StillHolds(local, server, here, there))
        {
            var hasGoneOn = choice != null;
            choice = await facade.GetUIStateConflictMediator().ShowConflictResolutionUIAsync(here, there, isBindConflict, hasGoneOn);
            _chosen = choice switch
            {
                ConflictResolutionResult.Local => (ConflictResolutionResult.Local, local, server, here.playerState),
                ConflictResolutionResult.Server => (ConflictResolutionResult.Server, local, server, there.playerState),
                _ => null,
            };
        }
        return (choice.Value, true);
    }

    /// <summary>
    /// Whether all that the player has chosen is still there, and there is nothing to give up that they have not seen, but for some
    /// lines. What both have goes on in any case.
    /// </summary>
    /// <inheritdoc cref="Settle"/>
    private bool StillHolds(
        SyncRestLongUserState local, SyncRestLongUserState server, SyncRestLongUserState here, SyncRestLongUserState there)
    {
        var (choice, localBefore, serverBefore, shown) = _chosen!.Value;
        var (chosenNow, other, otherNow) = choice == ConflictResolutionResult.Local
            ? (here, serverBefore, server)
            : (there, localBefore, local);
        return chosenNow.playerState.Keeps(shown)
            && other.playerState.Keeps(new SyncPublicPlayerState(otherNow.playerState.Except(chosenNow.playerState)), []);
    }

    /// <summary>
    /// The device's own progress goes on, with the books that were read on only in the other one. From here on it counts as gone on
    /// from there, whether the server hears of it or not: what comes to the other one meanwhile is nothing that was read here.
    /// </summary>
    private async Task Keep(SyncRestLongUserState givenUp, bool combines, bool isAsked, GameReload.Explanation? explanation)
    {
        var changes = FindChanges().Values;
        if (changes.Count == 0 || sync.Game.IsReadingOtherThan(changes.Keys))
            TakeOver();
        else
            await sync.Game.Around(() =>
            {
                TakeOver();
                return Task.FromResult(true);
            }, explanation);

        (SyncPublicPlayerState Values, List<string> Gone) FindChanges()
        {
            var own = sync.State.Describe();
            var joined = combines ? Join(own, givenUp.playerState) : own;
            return (new SyncPublicPlayerState(own.CompareWith(joined)), [.. own.Keys.Except(joined.Keys)]);
        }

        void TakeOver() => facade.ChangeTogether(() =>
        {
            // The player may have paid for something while the game was taken down.
            var (values, gone) = FindChanges();
            facade.GetGameStateProxy().ApplyChanges(values, gone);
            GiveUp(givenUp.playerState);
            // Of two gifts that look the same, one may be given up without a question.
            if (isAsked || !sync.State.Describe().Keeps(givenUp.playerState, Metadata.proxyData.sharedGains))
                Metadata.NoteGivenUp(givenUp.playerState);
            else
                Metadata.TakeGivenUp(givenUp.playerState);
            var common = Metadata.GetCommon();
            GoOnFrom(givenUp);
            if (isAsked)
                Metadata.NoteChoice(common);
        });
    }

    /// <summary>All of a state that is to go on is here. It may be the first that this device hears of a sign-in or -out.</summary>
    private void GoOnFrom(SyncRestLongUserState state)
    {
        sync.Profiles.TakeOwner(state.userId, state.sn);
        sync.State.GoOnFrom(state);
    }

    /// <summary>The device's own progress goes on; what has changed since it was sent follows with the next upload.</summary>
    private async Task<bool> Keep(string ownStateId)
    {
        var answer = await Choose(ownStateId);
        Metadata.TakeAccount(answer);
        sync.State.GoOnFrom(answer.playerState);
        return true;
    }

    private static SyncRestLongUserState With(SyncRestLongUserState state, SyncPublicPlayerState progress) => new()
    {
        userId = state.userId, stateId = state.stateId, sn = state.sn, playerState = progress,
    };

    /// <summary>
    /// This device's progress with what comes to it. What was paid on the other one can only come with all else from there, to which
    /// that of this device is added; whoever is in a chapter need not leave it for that.
    /// </summary>
    private SyncPublicPlayerState Join(SyncPublicPlayerState own, SyncPublicPlayerState other)
    {
        if (!own.KeepsPurchases(other) && sync.Game.OpenBook is { } open && own.TryGetValue(open, out var book))
        {
            var joined = new SyncPublicPlayerState(Combine(other, own)) { [open] = book };
            if (new[] { own, other }.All(state => joined.Keeps(state, Metadata.proxyData.sharedGains, countsLines: true)))
                return joined;
        }
        return Combine(own, other);
    }

    private SyncPublicPlayerState Combine(SyncPublicPlayerState state, SyncPublicPlayerState other) =>
        Combine(state, other, (Metadata.proxyData.sharedGains, Metadata.proxyData.sharedAmounts));

    /// <summary>
    /// The other progress as it would go on, with what comes to it from here. What a choice has taken away here was not taken away
    /// there, should the player choose otherwise now.
    /// </summary>
    private SyncPublicPlayerState AddTo(SyncPublicPlayerState theirs, SyncPublicPlayerState own) => Combine(
        theirs,
        Metadata.IsChoiceOnItsWay() ? new SyncPublicPlayerState(own.Where(entry => entry.Key != GameStateMetadataProxy.GivenUpKey)) : own,
        Metadata.GetCommon());

    /// <summary>Another device may have put quite another progress in the place of the one that both had.</summary>
    private SyncPublicPlayerState Combine(
        SyncPublicPlayerState state, SyncPublicPlayerState other, (List<string> Gains, Dictionary<string, int> Amounts) common) =>
        state.GetFirstLaunchDate() == other.GetFirstLaunchDate()
            ? state.WithProgressOf(other, common.Gains, common.Amounts, facade.GetGameStateProxy().GiftRecords)
            : WithNewcomer(state, other);

    private Task<SyncRestInstallResult> Choose(string stateId) =>
        sync.Tokens.Send(new ResolveStateConflictWithFullStateRequest { selectedStateId = stateId });
}
