using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>Outfits stand in the closet by the number in their ids: "of2_knit" before "of10_gala".</summary>
internal static class OutfitOrder
{
    private const int PrefixLength = 2;

    /// <summary>Ids without a number come last; equal ones keep their order.</summary>
    public static List<string> Sort(IEnumerable<string> ids) => [.. ids.OrderBy(NumberOf)];

    private static int NumberOf(string id)
    {
        var end = id.IndexOf('_');
        return end > PrefixLength && Numbers.TryParse(id[PrefixLength..end], out var number) ? number : int.MaxValue;
    }
}
