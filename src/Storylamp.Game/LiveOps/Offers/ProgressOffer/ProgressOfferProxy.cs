using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The offer whose rewards open with the chapters read.</summary>
[Inactive]
public sealed class ProgressOfferProxy : StorageFileProxy<ProgressOfferProxy.Data>
{
    public const string Name = "ProgressOfferProxy";

    public ProgressOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("pro");

    public void OnOfferBought()
    {
    }

    public bool isBought => proxyData.isBought;

    public void TryToIncreaseChaptersCounter()
    {
    }

    public void OnOneSecondHasPassed()
    {
    }

    protected override ProgressOfferProxy.Data GetDefault() => new();

    public sealed class CheckpointConfig
    {
        public int chaptersRequired;
        public int diamondsReward;
    }

    public sealed class Config
    {
        public float showWindowCooldownHours = 48;
        public int valuePercent = 1000;
        public int totalChaptersToActivate;
        public float hoursOfActivity;
        public int diamondsForBuying;
        public string sku = "";
        public CheckpointConfig[] checkpoints = [];
    }

    public sealed class Data
    {
        [SaveStateProperty("progressOfferBroadcastIds")]
        public List<string> consumedBroadcastIds = [];

        [SaveStateProperty("progressOfferIsActive")]
        public bool isActive;

        [SaveStateProperty("progressOfferConfig")]
        public Config config = new();

        [SaveStateProperty("progressOfferCollectedCheckpointIndexes")]
        public List<int> collectedCheckpointIndexes = [];

        [SaveStateProperty("progressOfferIsBought")]
        public bool isBought;

        [SaveStateProperty("progressOfferChaptersCounter")]
        public int chaptersCounter;

        [SaveStateProperty("progressOfferLastWindowShowDate")]
        private long _lastWindowShowDateTicks;

        [SaveStateProperty("progressOfferActivationDate")]
        private long _activationDateTicks;

        public DateTime lastWindowShowDate
        {
            get => _lastWindowShowDateTicks.ToUtcDate();
            set => _lastWindowShowDateTicks = value.Ticks;
        }

        public DateTime activationDate
        {
            get => _activationDateTicks.ToUtcDate();
            set => _activationDateTicks = value.Ticks;
        }
    }
}
