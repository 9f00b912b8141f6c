using Storylamp.Game.Content;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The days on which books of the exclusive collection cost less, as the server told them when the game started.</summary>
public sealed class ExclusiveCollectionEventProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "ExclusiveCollectionEventProxy";

    private const string BroadcastType = "exclusive_collection_event";

    private readonly Dictionary<string, BroadcastDataVO> _activeEvents = [];

    /// <summary>The full ids of the books that have an event.</summary>
    public IEnumerable<string> Books => _activeEvents.Keys;

    public override void OnRegister() => facade.GetServicesStepsProxy().Join(ServicesStep.ExclusiveCollection, _ => RefreshEventState());

    public void RefreshEventState()
    {
        _activeEvents.Clear();
        foreach (var broadcast in facade.GetBroadcastsProxy().GetBroadcasts(BroadcastType))
            Add(broadcast);
    }

    /// <summary>Takes the books of a broadcast; the first event of a book counts.</summary>
    public void Add(BackendDtoClientSideBroadcast broadcast)
    {
        if (!broadcast.TryToGetData(out var dates) || !broadcast.TryParsePayload<ExclusiveCollectionBroadcastItemJsonModel[]>(out var items))
            return;
        foreach (var item in items)
        {
            if (!_activeEvents.TryAdd(item.book, dates))
                Ovrix.LogWarning($"[ExclusiveCollectionEvent] Duplicated event for `{item.book}` in the broadcast '{broadcast.id}'");
        }
    }

    /// <summary>Not positive when the book has no event, or no longer.</summary>
    public TimeSpan GetRemainingEventTimeFor(string fullBookId) =>
        _activeEvents.TryGetValue(fullBookId, out var dates) ? dates.endDate - facade.GetTimeServerProxy().GetUtcDateNow() : TimeSpan.Zero;

    public TimeSpan GetTotalEventTimeFor(string fullBookId) =>
        _activeEvents.TryGetValue(fullBookId, out var dates) ? dates.endDate - dates.startDate : TimeSpan.Zero;

    public bool IsEventActiveFor(string fullBookId) => GetRemainingEventTimeFor(fullBookId) > TimeSpan.Zero;

    public ExclusivePrice GetPriceOf(LocalizedBookManifest book) =>
        GetPriceOf(book, facade.GetNovelFestivalProxy().IsFestivalDiscountBoughtForBook(book.GetFullId()));

    /// <summary>Whether an event makes the book cheaper.</summary>
    public static bool HasOffer(LocalizedBookManifest book) => book.offerDiamondsPrice > 0 && book.offerDiamondsPrice < book.diamondsPrice;

    /// <summary>A book without an offer's price never costs less.</summary>
    /// <param name="book">The book.</param>
    /// <param name="hasDiscount">Whether the player has the festival's discount on it.</param>
    public ExclusivePrice GetPriceOf(LocalizedBookManifest book, bool hasDiscount)
    {
        var hasEvent = IsEventActiveFor(book.GetFullId());
        return (hasEvent || hasDiscount) && HasOffer(book)
            ? new ExclusivePrice(book.offerDiamondsPrice, book.diamondsPrice, hasEvent && !hasDiscount)
            : new ExclusivePrice(book.diamondsPrice, book.diamondsPrice, HasCountdown: false);
    }
}
