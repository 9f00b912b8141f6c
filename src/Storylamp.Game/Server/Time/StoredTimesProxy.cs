namespace Storylamp.Game.Server;

/// <summary>
/// Keeps all that the records remember in step with the server's clock, at each start and whenever that turns out to be
/// another one than the game went by. See <see cref="ClockChange"/>.
/// </summary>
public sealed class StoredTimesProxy : StorageFileProxy<StoredTimesProxy.Data>
{
    public const string Name = "StoredTimesProxy";

    /// <summary>So often at least, the game knows when a gift was taken: a month of what comes once a day.</summary>
    private const int KeptTimes = 31;

    /// <summary>When something that was moved, or taken while the clock was ahead, ceases to lie in the future.</summary>
    private long _next = long.MaxValue;

    public StoredTimesProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("times");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <param name="device">The device's clock, if the records were kept by that.</param>
    public void Fit(DateTime? device = null) => facade.ChangeTogether(() =>
    {
        var (now, moved) = (Now, new List<MovedTime>());
        foreach (var proxy in facade.GetProxies<IProxy>())
        {
            if (proxy is not IStorageFileProxy record)
                continue;
            var change = new ClockChange(
                now, device ?? now, proxyData.moved.FindAll(one => one.record == proxy.proxyName), proxyData.taken.GetValueOrDefault(proxy.proxyName));
            record.FitTimes(change);
            foreach (var one in change.Moved)
                one.record = proxy.proxyName;
            moved.AddRange(change.Moved);
        }
        _next = moved.Select(one => one.from).Concat(proxyData.taken.Values.SelectMany(times => times))
            .Where(ticks => ticks > now.Ticks).DefaultIfEmpty(long.MaxValue).Min();
        if (moved.Count + proxyData.moved.Count == 0)
            return;
        proxyData.moved = moved;
        Save();
    });

    /// <summary>
    /// Called with each record that is saved. The record itself knows only when its gift was taken last, which is too little
    /// once the clock was ahead for some days: each of those comes again.
    /// </summary>
    public void Remember(IStorageFileProxy record)
    {
        if (!facade.GetTimeServerProxy().isInitialized)
            return;
        var look = new ClockChange(Now, Now) { OnlyLooks = true };
        record.FitTimes(look);
        if (look.Taken is not { Ticks: var ticks })
            return;
        var name = ((IProxy)record).proxyName;
        var times = proxyData.taken.GetValueOrDefault(name, []);
        if (times.Contains(ticks))
            return;
        proxyData.taken[name] = [.. times.Append(ticks).Order().TakeLast(KeptTimes)];
        Save();
    }

    /// <summary>Called each second: the computer may have slept, or its clock been put right.</summary>
    public async Task FollowClock()
    {
        if (await facade.GetTimeServerProxy().AskAgainIfNeeded() || _next <= Now.Ticks)
            Fit();
    }

    protected override Data GetDefault() => new();

    public sealed class Data
    {
        [SaveStateProperty("movedTimes", willNotTriggerPartialRequests: true)]
        public List<MovedTime> moved = [];

        /// <summary>By the name of the record's owner, when its gift was taken, the latest last.</summary>
        [SaveStateProperty("takenTimes", willNotTriggerPartialRequests: true)]
        public Dictionary<string, List<long>> taken = [];
    }
}
