using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Six gifts and a book for the first week.</summary>
[Inactive]
public sealed class WeeklyCalendarProxy : StorageFileProxy<WeeklyCalendarProxy.Data>
{
    public const string Name = "WeeklyCalendarProxy";

    public WeeklyCalendarProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("wcp");

    public void OnOneSecondHasPassed()
    {
    }

    protected override WeeklyCalendarProxy.Data GetDefault() => new();

    public enum GiftType
    {
        Keys = 0,
        Diamonds = 1,
        OutfitTicket = 2,
        HaircutTicket = 3,
        ChoiceTicket = 4,
    }

    public sealed class Gift
    {
        public GiftType type;
        public int amount;
    }

    public sealed class Config
    {
        public Gift[] gifts = [];

        /// <summary>The full id of the book that ends the week.</summary>
        public string exclusive = "";

        /// <summary>Diamonds for those in whose language the book does not exist.</summary>
        public int rewardForUnsupportedLocales;
    }

    public sealed class Data
    {
        [SaveStateProperty("weeklyCalendarIsActive")]
        public bool isActive;

        [SaveStateProperty("weeklyCalendarActivationDateTicks")]
        public long activationDateTicks;

        [SaveStateProperty("weeklyCalendarNextGiftTicks")]
        public long nextGiftDateTicks;

        [SaveStateProperty("weeklyCalendarReceivedGiftsCounter")]
        public int receivedGiftsCounter;

        [SaveStateProperty("weeklyCalendarConfig")]
        public Config config = new();

        [SaveStateProperty("weeklyCalendarLastWindowAutoShowTicks")]
        public long lastWindowAutoShowTicks;
    }
}
