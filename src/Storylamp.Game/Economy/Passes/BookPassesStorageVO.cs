/*
 * Holds the player's passes in the saved state and merges and trims them as stock. NameOf gives
 * alike passes one name; Stock lists the names, Add joins another record's passes to these, and
 * Keep cuts each name down to the count it is given.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

public sealed class BookPassesStorageVO : IStockRecord
{
    [SaveStateProperty]
    public List<BookPassStorageVO>? bookPasses;

    public IEnumerable<string> Stock => (bookPasses ?? []).Select(NameOf).OfType<string>();

    public void Add(IGiftsRecord other) =>
        bookPasses = [.. bookPasses ?? [], .. (((BookPassesStorageVO)other).bookPasses ?? []).Where(pass => NameOf(pass) != null)];

    public void Keep(Func<string, int> countLeft)
    {
        // Nameless passes are left uncounted here. Golden ones sort first, then the latest end, so
        // that DistinctBy below meets the longest-lasting pass of a book first.
        var left = (bookPasses ?? []).GroupBy(NameOf).SelectMany(alike => alike.Key == null ? alike : alike.Take(countLeft(alike.Key)))
            .OrderByDescending(pass => pass.type == BookPassStorageVO.Type.Gold ? DateTime.MaxValue : pass.endDate).ToList();
        // Two may have begun to run for one book: the one that lasts longer stays.
        var kept = left.Where(pass => !pass.IsActive).Concat(left.Where(pass => pass.IsActive).DistinctBy(pass => pass.bookId)).ToHashSet();
        bookPasses?.RemoveAll(pass => !kept.Contains(pass));
    }

    /// <summary>An offer has none: each device makes its own.</summary>
    private static string? NameOf(BookPassStorageVO pass) => pass.state switch
    {
        BookPassStorageVO.State.InStock => $"pass {pass.Origin}",
        BookPassStorageVO.State.IsActive => $"pass {pass.bookId} {pass.endDate.Ticks}",
        _ => null,
    };
}
