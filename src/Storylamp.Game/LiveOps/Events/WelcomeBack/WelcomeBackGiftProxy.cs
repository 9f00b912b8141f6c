using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A gift for players who were away for days.</summary>
[Inactive]
public sealed class WelcomeBackGiftProxy : StorageFileProxy<WelcomeBackGiftProxy.Data>
{
    public const string Name = "WelcomeBackGiftProxy";

    public WelcomeBackGiftProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("wbg");

    protected override WelcomeBackGiftProxy.Data GetDefault() => new();

    public sealed class Tier
    {
        /// <summary>How long the player was away; may be a part of a day.</summary>
        public float days;

        public int outfitTickets;
        public int haircutTickets;
        public int choiceTickets;
        public int keys;
        public int diamonds;
    }

    public sealed class Config
    {
        public Tier[] tiers = [];
    }

    public sealed class Data
    {
        [SaveStateProperty("welcomeBackGiftScheduledTiersDateTicks")]
        public List<long>? scheduledTiersDateTicks;

        [SaveStateProperty("welcomeBackGiftConfig")]
        public Config? config;
    }
}
