/*
 * Picks the broadcast from which a new sale can start, or null if there is none. The player must
 * have begun a book besides the first one and have spent enough diamonds. The caller keeps the
 * list of used broadcasts and starts the sale.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Operator;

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
        // The first unused broadcast decides alone: if its payload cannot be read or asks for more
        // spent diamonds, the result is null and no later one is tried.
        var broadcast = facade.GetBroadcastsProxy().GetNewBroadcasts(BroadcastType).FirstOrDefault(one => !usedBroadcasts.Contains(one.id));
        return broadcast != null
            && broadcast.TryParsePayload<NeverendingSaleConfigVO>(out var config)
            && facade.GetPlayerPlaythroughProgressProxy().totalDiamondsSpent >= config.minDiamondsSpentForActivation
                ? (broadcast.id, config)
                : null;
    }

    private bool HasStartedBooksOtherThanFirst()
    {
        // A book selected in the soft start goes before the one of the test.
        var first = facade.GetSoftStartProxy().proxyData.softStartSelectedBook ?? facade.GetABTestsProxy().Get<FirstBookABTest>().GetFirstBook();
        // While there is no books list, the comparison with true turns null into false, and no
        // sale starts.
        return facade.FindBooksListProxy()?.booksList.books.Select(book => book.GetFullId())
            .Any(id => id != first && BookProgressUtility.GetChapterProgressFor(facade, id)?.hasBegun == true) == true;
    }
}
