using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.LiveOps.Broadcasts;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Finds the neverending sale that a player can start now.</summary>
internal sealed class NeverendingSaleChoice(IFacade facade)
{
    private const string BroadcastType = "neverending_sale";

    /// <param name="usedBroadcasts">The broadcasts that this player had a sale from already.</param>
    public (string BroadcastId, NeverendingSaleConfigVO Config)? Find(IReadOnlyCollection<string> usedBroadcasts)
    {
        if (!HasStartedBooksOtherThanFirst())
            return null;
        var broadcast = facade.GetBroadcastsProxy().GetBroadcasts(BroadcastType).FirstOrDefault(one => !usedBroadcasts.Contains(one.id));
        return broadcast != null
            && broadcast.TryParsePayload<NeverendingSaleConfigVO>(out var config)
            && facade.GetPlayerPlaythroughProgressProxy().totalDiamondsSpent >= config.minDiamondsSpentForActivation
            && HasAllPrices(config)
            && IsPossible(config)
                ? (broadcast.id, config)
                : null;
    }

    private bool HasStartedBooksOtherThanFirst()
    {
        var first = facade.GetSoftStartProxy().proxyData.softStartSelectedBook ?? facade.GetABTestsProxy().Get<FirstBookABTest>().GetFirstBook();
        return facade.FindBooksListProxy()?.booksList.books.Select(book => book.GetFullId())
            .Any(id => id != first && BookProgressUtility.GetChapterProgressFor(facade, id)?.hasBegun == true) == true;
    }

    private static bool HasAllPrices(NeverendingSaleConfigVO config)
    {
        var unknown = config.firstPacksPreset.Where(pack => !pack.isFree).Select(pack => pack.sku)
            .Concat(config.blockGenerationParameters.Select(block => block.paidPackSku))
            .FirstOrDefault(sku => StoreProducts.PriceOf(sku ?? "") == null, "");
        if (unknown == "")
            return true;
        Ovrix.LogError("Neverending sale config error: couldn't find price for sku " + unknown);
        return false;
    }

    private static bool IsPossible(NeverendingSaleConfigVO config)
    {
        if (config.IsPossible())
            return true;
        Ovrix.LogError("Neverending sale config error: there are packs without content, or too few of them", NeverendingSaleProxy.LogChannel);
        return false;
    }
}
