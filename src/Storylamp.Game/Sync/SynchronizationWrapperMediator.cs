using Storylamp.Game.Platform;
using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>The game's way to the server that keeps the player's progress.</summary>
public sealed class SynchronizationWrapperMediator : Mediator
{
    public const string Name = "SynchronizationWrapperMediator";

    /// <summary>For how long the game waits for an upload before it goes on without.</summary>
    private const double Patience = 10;

    /// <summary>The same where the player only wants to read on.</summary>
    private const double ReadersPatience = 2;

    private readonly Synchronization _synchronization;

    /// <summary>Whether the server is kept up to date.</summary>
    private bool _isOn;

    /// <param name="facade">The game.</param>
    /// <param name="logins">The networks by whose profiles progress can be found again; none by default.</param>
    public SynchronizationWrapperMediator(IFacade facade, IReadOnlyDictionary<SyncSNType, ISocialLogin>? logins = null)
        : base(Name, facade)
    {
        _synchronization = new Synchronization(facade, logins ?? new Dictionary<SyncSNType, ISocialLogin>());
        _synchronization.Profiles.CurrentStateBound += () => onBindRewardCanBeClaimed?.Invoke();
        // Before they do something here that does not go with what they did on another device.
        On(ApplicationEvents.PlayerCameBack, () =>
        {
            if (_isOn)
                _synchronization.State.Doubt();
        });
    }

    /// <summary>Raised when the player has bound the progress of this device, which was not bound before.</summary>
    public event Action? onBindRewardCanBeClaimed;

    public override void OnRegister() => facade.host.Loop.Updating += Update;

    public override void OnRemove() => facade.host.Loop.Updating -= Update;

    /// <summary>Makes sure that the server knows the player; tells whether it does.</summary>
    public Task<bool> InstallIfNeeded() => _synchronization.InTurn(otherwise: false, async () =>
    {
        await _synchronization.Tokens.InstallIfNeeded();
        return true;
    });

    /// <summary>
    /// Brings this device and the server to the same progress while the game is loading, and keeps them there. Whoever has
    /// played here reads on without the server; it hears of that when it answers again.
    /// </summary>
    /// <returns>False when the player must not begin yet: there may be progress of theirs on the server.</returns>
    public async Task<bool> SynchronizeAsync()
    {
        _synchronization.Game.IsGameWaiting = true;
        try
        {
            _synchronization.State.AdmitLoss();
            if (!await _synchronization.Upload() && facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
                return false;
            return _isOn = true;
        }
        finally
        {
            _synchronization.Game.IsGameWaiting = false;
        }
    }

    /// <summary>Notes that the player's progress has changed. Nobody waits for the upload.</summary>
    /// <param name="important">Whether it is sent with the next frame, and not only some seconds later.</param>
    /// <param name="fullBookId">A book that has changed, too.</param>
    public void RequireSynchronization(bool important, string? fullBookId) =>
        _synchronization.State.Require(important, fullBookId);

    /// <summary>Uploads what has changed, now; tells whether it has arrived.</summary>
    public Task<bool> SendPartialStateImmediatelyAsync() => UploadWithin(Patience);

    /// <summary>Whether another device is being looked for.</summary>
    public bool isLooking { get; private set; }

    /// <summary>Brings what the player has done on another device, before they begin something here that does not go with it.</summary>
    public async Task LookForOtherDevice()
    {
        if (!_isOn)
            return;
        isLooking = true;
        try
        {
            _synchronization.State.Doubt();
            await UploadWithin(ReadersPatience);
        }
        finally
        {
            isLooking = false;
        }
    }

    /// <summary>Has the server forget the player; tells whether nothing is left there. What lies on this device stays.</summary>
    public async Task<bool> DeleteUserDataAsync()
    {
        var metadata = facade.GetGameStateMetadataProxy();
        if (string.IsNullOrEmpty(metadata.GetToken()))
            return true;
        return await WhilePlayerWaits(otherwise: false, async () =>
        {
            await _synchronization.Tokens.Send(new ArchiveMeRequest());
            _isOn = false;
            metadata.UpdateToken("");
            return true;
        });
    }

    public IReadOnlyList<SyncSNType> GetAvailableSocialNetworks() => _synchronization.Profiles.Networks;

    /// <summary>Whether the player's progress is bound to a profile.</summary>
    public bool IsLoggedIn() => GetAvailableSocialNetworks().Contains(facade.GetGameStateMetadataProxy().socialNetworkType);

    /// <summary>
    /// Binds the player's progress to their profile. Where other progress is bound to it already, the player may have to
    /// choose; if they take that one, the game is loaded anew.
    /// </summary>
    public Task<BindResult> BindSocialNetwork(SyncSNType type) =>
        WhilePlayerWaits(BindResult.Failure, () => _synchronization.Profiles.Bind(type));

    /// <summary>Signs the player out; tells whether that worked. The progress stays on this device, and with the profile.</summary>
    public Task<bool> UnbindSocialNetwork() => WhilePlayerWaits(otherwise: false, _synchronization.Profiles.Unbind);

    internal Task<T> SendAndHandleTokenErrorsAsync<T>(ClientRequestWithToken<T> request) where T : class =>
        _synchronization.Tokens.Send(request);

    private async Task<bool> UploadWithin(double seconds)
    {
        if (!_isOn)
            return false;
        var loop = facade.host.Loop;
        var upload = _synchronization.Upload();
        var due = loop.UnscaledTime + seconds;
        await loop.Until(() =>
        {
            // Whoever has to choose between two states may take their time.
            if (facade.GetCurrentClosableWindowStackProxy().Find(UIStateConflictMediator.Name) != null)
                due = loop.UnscaledTime + seconds;
            return upload.IsCompleted || loop.UnscaledTime >= due;
        });
        return upload.IsCompleted && await upload;
    }

    /// <summary>A server that keeps silent is given up soon, also where an earlier upload still waits for it.</summary>
    private Task<T> WhilePlayerWaits<T>(T otherwise, Func<Task<T>> work) =>
        facade.GetNetworkClientWrapper().Patience.LimitWhile(() => _synchronization.InTurn(otherwise, work));

    private void Update()
    {
        // While the player waits for the game, nothing else is asked of the server.
        if (_isOn && !facade.GetNetworkClientWrapper().Patience.IsLimited)
            _synchronization.Update(facade.GetConfigServerDataProxy().syncPeriod);
    }
}
