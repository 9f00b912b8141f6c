using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A video for a small prize that is offered for a few seconds of a chapter.</summary>
[Inactive]
public sealed class QuickTimeAdsEventProxy : StorageFileProxy<QuickTimeAdsEventProxy.State>
{
    public const string Name = "QuickTimeAdsEventProxy";

    public QuickTimeAdsEventProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("qtae");

    protected override QuickTimeAdsEventProxy.State GetDefault() => new();

    /// <summary>How likely the prize is a key: it depends on whether the player has fewer than a number of them.</summary>
    public sealed class RandomConfig
    {
        public int threshold;
        public float chanceBeforeThreshold;
        public float chanceAfterThreshold;
    }

    public sealed class State
    {
        [SaveStateProperty]
        public bool quickTimeEventActive;

        /// <summary>Seconds in chapters until the next one. It changes all the time, so it alone is no reason for an upload.</summary>
        [SaveStateProperty(willNotTriggerPartialRequests: true)]
        public int quickTimeEventCooldown;

        [SaveStateProperty]
        public RewardType quickTimeEventRewardType;

        [SaveStateProperty("last_finished_qte_date")]
        private long _lastFinished;

        [SaveStateProperty("started_qte_date")]
        private long _started;

        public DateTime lastFinished
        {
            get => _lastFinished.ToUtcDate();
            set => _lastFinished = value.Ticks;
        }

        public DateTime started
        {
            get => _started.ToUtcDate();
            set => _started = value.Ticks;
        }
    }
}
