using Storylamp.Game.Platform;
using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>
/// Sends the player's progress: what has changed, as long as it is known what the server holds, and otherwise all of it.
/// What could not be sent stays due.
/// </summary>
internal sealed class StateManagement(Synchronization sync, IFacade facade)
{
    private readonly IReadOnlySet<string> _ignored = facade.GetGameStateProxy().GetKeysToIgnoreInNotImportantPartialRequests();
    private HashSet<string> _books = [];

    /// <summary>What the server holds; null while that is not known.</summary>
    private SyncPublicPlayerState? _serverState;

    /// <summary>Whether another device may have been there since the server answered last.</summary>
    private bool _isDoubtful;

    /// <summary>Whether something waits that should not wait long.</summary>
    public bool IsImportant { get; private set; }

    private GameStateProxy State => facade.GetGameStateProxy();

    private GameStateMetadataProxy Metadata => facade.GetGameStateMetadataProxy();

    public void Require(bool important, string? fullBookId)
    {
        IsImportant |= important;
        if (!string.IsNullOrEmpty(fullBookId))
            _books.Add(fullBookId);
        Metadata.UpdateLastSavedDate();
    }

    /// <summary>Has the server say with the next frame whether this is still the player's last progress.</summary>
    public void Doubt() => IsImportant = _isDoubtful = true;

    /// <summary>
    /// A device that has lost its records must not pass for one that went on: the server's state would be written over with next
    /// to nothing. As a new device it has to choose.
    /// </summary>
    public void AdmitLoss()
    {
        if (facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
            Metadata.ForgetStateId();
    }

    /// <summary>Whether the server has all progress now.</summary>
    /// <exception cref="NetworkException">It does not answer, or refuses.</exception>
    public async Task<bool> Send()
    {
        var books = _books;
        _books = [];
        var isSent = false;
        try
        {
            await sync.Tokens.InstallIfNeeded();
            return isSent = _serverState != null ? await SendChanges(_serverState, books) : await SendAll();
        }
        finally
        {
            if (!isSent)
                _books.UnionWith(books);
        }
    }

    /// <summary>The server holds this state now. Where the device's own progress differs, that goes there with the next upload.</summary>
    public void GoOnFrom(SyncRestLongUserState state)
    {
        _serverState = state.playerState;
        _isDoubtful = false;
        _books = [.. State.Books];
        IsImportant = true;
        Metadata.GoOnFrom(state.stateId, state.playerState);
    }

    /// <summary>Sends all of it with the next frame.</summary>
    public void Forget()
    {
        _serverState = null;
        IsImportant = true;
    }

    /// <summary>The player's progress as it is now, with all that is told about it.</summary>
    public SyncPublicPlayerState Describe() => new(State.BuildFullGameState().MergeWith(State.BuildStateMetadata()));

    private async Task<bool> SendChanges(SyncPublicPlayerState known, HashSet<string> books)
    {
        var (now, metadata) = (State.BuildPartialGameState(books), State.BuildStateMetadata());
        // Changes cannot tell that something is gone; the server would bring it back one day.
        if (State.IsBehind() || known.Keys.Except(now.Keys).Except(metadata.Keys).Except(State.Books.Except(books)).Any())
            return await SendAll();
        var changes = known.CompareWith(now);
        var isDue = changes.Keys.Any(key => IsImportant || !_ignored.Contains(key));
        IsImportant = false;
        if (!isDue && !_isDoubtful)
            return true;
        if (isDue)
            Metadata.NameUpload();
        var request = new SetPartialStateRequest
        {
            lastStateId = Metadata.GetStateId(),
            state = isDue ? new SyncPublicPlayerState(changes.MergeWith(State.BuildStateMetadata())) : [],
        };
        try
        {
            var answer = await sync.Tokens.Send(request);
            foreach (var (key, value) in request.state)
                known[key] = value;
            OnTaken(answer, known);
            return true;
        }
        catch (NetworkException exception) when (exception.code is SynchronizationError.StateConflict or SynchronizationError.WrongStateVersion)
        {
            return await SendAll();
        }
    }

    private async Task<bool> SendAll()
    {
        IsImportant = false;
        _serverState = null;
        Metadata.NameUpload();
        var state = Describe();
        // The server may have what was damaged here.
        if (State.IsBehind())
            Metadata.ForgetStateId();
        var answer = await sync.Tokens.Send(new SetStateGzipRequest
        {
            lastStateId = Metadata.GetStateId(),
            state = ProtocolUtils.ToBinary(state),
            qeltPushInfo = facade.FindQeltControllerMediator()?.GetCurrentUserId() is { Length: > 0 } payer
                ? new SyncDtoQeltPushInfo { userId = payer, deviceId = payer }
                : null,
        });
        if (answer.ifConflict != null)
            return await sync.Conflicts.Resolve(answer.ifConflict);
        if (answer.ifBindOk == null)
            return false;
        _serverState = state;
        OnTaken(answer.ifBindOk, state);
        return true;
    }

    private void OnTaken(SyncRestOkSendState answer, SyncPublicPlayerState state)
    {
        _isDoubtful = false;
        Metadata.GoOnFrom(answer.stateId, state);
        sync.Conflicts.DropBackup();
        if (answer.userId != null)
            sync.Profiles.TakeOwner(answer.userId, answer.sn);
    }
}
