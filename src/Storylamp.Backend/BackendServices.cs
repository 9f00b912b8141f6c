/*
 * Creates one database for a backend and hands it to the stores built on it, so that features and
 * operator commands reach the same data through one object. The constructor builds the stores at
 * once, while the settings wait until somebody asks for them. Disposing of this object disposes of
 * the database that they share.
 */
using Storylamp.Backend.Accounts;
using Storylamp.Backend.Api;
using Storylamp.Backend.Broadcasts;
using Storylamp.Backend.Promocodes;
using Storylamp.Backend.Settings;
using Storylamp.Backend.Storage;
using Storylamp.Backend.Synchronization;
using Storylamp.Backend.WebShop;

namespace Storylamp.Backend;

/// <summary>What the features of one backend share.</summary>
public sealed class BackendServices : IDisposable
{
    private readonly Lazy<ServerSettings> _settings;

    internal BackendServices(BackendOptions options)
    {
        // Set first, because Clock reads it and stores below are given that clock.
        Options = options;
        // Loaded at the first use of Settings and kept, so later edits of the file don't reach
        // this object.
        _settings = new Lazy<ServerSettings>(() => SettingsFile.Load(options));
        Database = new Database(options);
        Accounts = new AccountStore(Database);
        Messages = new ConsumedMessages(Database);
        States = new PlayerStates(Database, Clock);
        Profiles = new Profiles(Database);
        Guesses = new Guesses(Clock);
        SupportCodes = new SupportCodes(Database);
        Payments = new Payments(Database, Clock);
        // Comes last: it receives this object, whose other members are set by then.
        Faults = new FaultPlan(this);
    }

    public BackendOptions Options { get; }

    public TimeProvider Clock => Options.Clock;

    /// <summary>What the operator set, as it was when the backend started.</summary>
    public ServerSettings Settings => _settings.Value;

    public Database Database { get; }

    public AccountStore Accounts { get; }

    public SupportCodes SupportCodes { get; }

    public Payments Payments { get; }

    internal ConsumedMessages Messages { get; }

    internal PlayerStates States { get; }

    internal Profiles Profiles { get; }

    internal Guesses Guesses { get; }

    public FaultPlan Faults { get; }

    public void Dispose() => Database.Dispose();
}
