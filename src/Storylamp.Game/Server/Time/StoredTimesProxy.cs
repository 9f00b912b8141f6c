namespace Storylamp.Game.Server;

/// <summary>
/// Keeps all that the records remember in step with the server's clock, at each start and whenever that turns out to be
/// another one than the game went by. See <see cref="ClockChange"/>.
/// </summary>
public sealed class StoredTimesProxy : StorageFileProxy<StoredTimesProxy.Data>
{
    public const string Name = "StoredTimesProxy";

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
            var change = new ClockChange(now, device ?? now, proxyData.moved.FindAll(one => one.record == proxy.proxyName));
            record.FitTimes(change);
            foreach (var one in change.Moved)
                one.record = proxy.proxyName;
            moved.AddRange(change.Moved);
        }
        if (moved.Count + proxyData.moved.Count == 0)
            return;
        proxyData.moved = moved;
        Save();
    });

    /// <summary>Called each second: the computer may have slept, or its clock been put right.</summary>
    public async Task FollowClock()
    {
        if (await facade.GetTimeServerProxy().AskAgainIfNeeded() || proxyData.moved.Exists(one => one.from <= Now.Ticks))
            Fit();
    }

    protected override Data GetDefault() => new();

    public sealed class Data
    {
        public List<MovedTime> moved = [];
    }
}
