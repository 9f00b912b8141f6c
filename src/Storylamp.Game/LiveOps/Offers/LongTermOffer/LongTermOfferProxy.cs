using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Diamonds for every day of a month, paid at once.</summary>
[Inactive]
public sealed class LongTermOfferProxy : StorageFileProxy<LongTermOfferProxy.Data>
{
    public const string Name = "LongTermOfferProxy";

    public LongTermOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("ltrmo");

    protected override LongTermOfferProxy.Data GetDefault() => new();

    public sealed class Config
    {
        public int minChaptersPlayed;

        /// <summary>The offer is for players who have never paid more, in US dollars.</summary>
        public float maxPayment;

        public int days;
        public int reward;
        public int dailyReward;
        public int maxBonus;
        public string? sku;
    }

    public sealed class Data
    {
        [SaveStateProperty]
        public bool longTermOfferHasConfig;

        [SaveStateProperty]
        public Config? longTermOfferConfig;

        [SaveStateProperty("long_term_offer_start_date")]
        private long _startDate;

        [SaveStateProperty("long_term_offer_last_claimed_daily_reward")]
        private long _lastClaimedDailyReward;

        public DateTime startDate
        {
            get => _startDate.ToUtcDate();
            set => _startDate = value.Ticks;
        }

        public DateTime lastClaimedDailyReward
        {
            get => _lastClaimedDailyReward.ToUtcDate();
            set => _lastClaimedDailyReward = value.Ticks;
        }
    }
}
