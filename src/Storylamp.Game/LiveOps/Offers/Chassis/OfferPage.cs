using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What stands in an offer's window.</summary>
/// <param name="Title">A text of the interface, as is the next.</param>
/// <param name="Text">What the offer is about, in a line or two.</param>
/// <param name="Items">What the player gets.</param>
/// <param name="Price">As the store writes it.</param>
public sealed record OfferPage(string Title, string Text, IReadOnlyList<PurchaseItemVO> Items, string Price)
{
    /// <summary>The price that is crossed out, where there is one.</summary>
    public string? FullPrice { get; init; }

    /// <summary>A few letters that catch the eye, such as "-60%".</summary>
    public string? Badge { get; init; }
}
