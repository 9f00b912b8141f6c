using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>An offer of a few minutes.</summary>
[Inactive]
public sealed class LuckyOfferProxy : StorageFileProxy<LuckyOfferProxy.Data>
{
    public const string Name = "LuckyOfferProxy";

    public LuckyOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("lo");

    public void OnOfferBought()
    {
    }

    public void OnOneSecondHasPassed()
    {
    }

    protected override LuckyOfferProxy.Data GetDefault() => new();

    public sealed class PaymentGroupConfig
    {
        public int groupNumber;
        public string sku = "";

        /// <summary>The product whose price is crossed out.</summary>
        public string crossedSku = "";

        public int discountPercent;
        public float minutesOfActivity;
        public int diamonds;
    }

    public sealed class Data
    {
        [SaveStateProperty("luckyOfferIsActive")]
        public bool isActive;

        [SaveStateProperty("luckyOfferConfig")]
        public PaymentGroupConfig config = new();

        [SaveStateProperty("luckyOfferPaymentGroup")]
        public int paymentGroup;

        [SaveStateProperty("luckyOfferActivationDate")]
        private long _activationDateTicks;

        public DateTime activationDate
        {
            get => _activationDateTicks.ToUtcDate();
            set => _activationDateTicks = value.Ticks;
        }
    }
}
