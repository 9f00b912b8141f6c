
/*
 * Keeps two sets of values in the saved record, fetched and active, and answers lookups from
 * active first and then from the defaults. FetchAsync fills only the first set, and
 * ActivateFetched copies it into the second. SetDefaults has to be called before a key without an
 * active value can be found, since the defaults start out empty.
 */
namespace Storylamp.Game.Operator;

/// <summary>
/// The values of the remote configuration. Fetched ones are kept and count only once they are activated, so that no
/// value changes under a running feature.
/// </summary>
public sealed class RemoteConfigProxy : StorageFileProxy<RemoteConfigRecord>
{
    public const string Name = "RemoteConfigProxy";

    private readonly IRemoteConfigService _service;
    private IReadOnlyDictionary<string, string> _defaults = new Dictionary<string, string>();

    public RemoteConfigProxy(IFacade facade, IRemoteConfigService service)
        : base(Name, facade)
    {
        _service = service;
        LoadOrReset();
    }

    public IReadOnlyDictionary<string, string> defaultValues { get; } =
        SettingsForms.RemoteConfig.Values.ToDictionary(value => value.Key, value => value.Default);

    /// <summary>When values were last fetched, by the device's clock.</summary>
    public DateTime fetchTime => proxyData.fetchTicks.ToUtcDate();

    public FetchStatus lastStatus => proxyData.lastStatus;

    public IEnumerable<string> keys => _defaults.Keys.Union(proxyData.active.Keys);

    protected override string _savePath => GetPath("remote_config");

    public bool isServiceAtHand => _service.isAtHand;

    public void SetDefaults(IReadOnlyDictionary<string, string> defaults) => _defaults = defaults;

    /// <summary>
    /// An active value wins even when it is empty, so an operator can switch off something whose
    /// default is not. A key in neither set gives "" with Static, which tells it apart from a known
    /// key with an empty text.
    /// </summary>
    public (string value, ConfigValueSource source) GetValue(string key)
    {
        if (proxyData.active.TryGetValue(key, out var remote))
            return (remote, ConfigValueSource.Remote);
        return _defaults.TryGetValue(key, out var value) ? (value, ConfigValueSource.Default) : ("", ConfigValueSource.Static);
    }

    public async Task FetchAsync()
    {
        try
        {
            // Assigned only after the await, so a failed fetch leaves the previous values and
            // their time in place.
            proxyData.fetched = new Dictionary<string, string>(await _service.FetchAsync());
            proxyData.fetchTicks = facade.host.Loop.Clock.GetUtcNow().Ticks;
            proxyData.lastStatus = FetchStatus.Success;
        }
        catch (Exception)
        {
            proxyData.lastStatus = FetchStatus.Failure;
            // The caller must see the failure: RemoteConfigControllerMediator then does not get as
            // far as activating.
            throw;
        }
        finally
        {
            Save();
        }
    }

    public void ActivateFetched()
    {
        // The whole set is replaced, so a key that the service no longer sends falls back to its
        // default.
        proxyData.active = new Dictionary<string, string>(proxyData.fetched);
        Save();
    }

    protected override RemoteConfigRecord GetDefault() => new();
}
