using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class SpecialOfferConfig
{
    public string? sku;
    public ExecutorConfig reward = new();
    public int durationHours;

    public List<PurchaseItemVO> GetItems() =>
        OfferGoods.Of(reward.diamonds, reward.keys, reward.outfitTickets, reward.haircutTickets, reward.choiceTickets);

    public sealed class ExecutorConfig
    {
        public int diamonds;
        public int keys;
        public int choiceTickets;
        public int outfitTickets;
        public int haircutTickets;
    }
}
