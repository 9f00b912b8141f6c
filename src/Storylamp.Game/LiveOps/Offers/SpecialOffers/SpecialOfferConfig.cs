namespace Storylamp.Game.LiveOps.Offers;

public sealed class SpecialOfferConfig
{
    public string? sku;
    public ExecutorConfig reward = new();
    public int durationHours;

    public sealed class ExecutorConfig
    {
        public int diamonds;
        public int keys;
        public int choiceTickets;
        public int outfitTickets;
        public int haircutTickets;
    }
}
