using Storylamp.Game.Server;

namespace Storylamp.Game.Ads;

/// <summary>Diamonds for watching videos, some times a day.</summary>
[Inactive]
public sealed class AdsShowSaveDataProxy : StorageFileProxy<AdsShowSaveDataVO>, IKeepsDeviceTimes
{
    public const string Name = "AdsShowSaveDataProxy";

    public AdsShowSaveDataProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("ads_show", "adsshow");

    /// <summary>Whether a video would be rewarded at this moment.</summary>
    public bool CanWatchRightNow() => false;

    public void RefreshRemaining()
    {
    }

    /// <summary>The instant of the last video was always the server's; it may only not lie in the future.</summary>
    public void MigrateToServerTime(ClockChange change)
    {
        if (proxyData.lastDate > change.server)
            proxyData.lastDate = change.server;
        Save();
    }

    protected override AdsShowSaveDataVO GetDefault() => new();
}
