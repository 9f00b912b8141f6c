using Storylamp.Game.Platform;
using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>
/// Keeps this device and the server at the same progress. One thing is done at a time, in the order of the asking; the
/// game plays on meanwhile.
/// </summary>
internal sealed class Synchronization(IFacade facade, IReadOnlyDictionary<SyncSNType, ISocialLogin> logins)
{
    private readonly SimpleSemaphore _turn = new();
    private int _asking;
    private double _due;

    public TokenErrorsHandler Tokens { get; } = new(facade);

    public GameReload Game { get; } = new(facade);

    public ConflictsResolution Conflicts => field ??= new ConflictsResolution(this, facade);

    public ProfilesBinding Profiles => field ??= new ProfilesBinding(this, logins, facade);

    public StateManagement State => field ??= new StateManagement(this, facade);

    /// <summary>Uploads when something important waits, and otherwise from time to time; called every frame.</summary>
    public void Update(double interval)
    {
        if (_asking > 0 || (!State.IsImportant && facade.host.Loop.UnscaledTime < _due))
            return;
        _due = facade.host.Loop.UnscaledTime + interval;
        facade.host.Loop.Start(Upload);
    }

    /// <summary>Brings device and server together; false when that has to be tried again.</summary>
    public Task<bool> Upload() => InTurn(otherwise: false, async () =>
    {
        if (!await State.Send())
            return false;
        var metadata = facade.GetGameStateMetadataProxy();
        if (metadata.lostProfile is { } profile)
        {
            metadata.lostProfile = null;
            await Profiles.OnLost(profile);
        }
        return true;
    });

    /// <summary>Waits for the others and does the work.</summary>
    /// <param name="otherwise">The result when it fails.</param>
    /// <param name="work">What is not to happen beside anything else here.</param>
    public async Task<T> InTurn<T>(T otherwise, Func<Task<T>> work)
    {
        _asking++;
        await _turn.WaitAsync();
        try
        {
            return await work();
        }
        catch (Exception exception) when (exception is NetworkException or WebRequestException)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogWarning($"The server does not take part: {exception.Message}", "Sync");
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
        }
        finally
        {
            _turn.Release();
            _asking--;
        }
        return otherwise;
    }
}
