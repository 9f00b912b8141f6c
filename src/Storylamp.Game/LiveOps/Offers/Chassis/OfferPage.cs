using System.Globalization;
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

    /// <summary>What comes on top for nothing, shown by itself.</summary>
    public IReadOnlyList<PurchaseItemVO> Bonus { get; init; } = [];

    /// <summary>The name of a picture of the theme that sits on the window's corner.</summary>
    public string? Emblem { get; init; }

    /// <summary>A word under each item, where they need one.</summary>
    public IReadOnlyList<string> Notes { get; init; } = [];

    /// <summary>Other colours than the window's own.</summary>
    public OfferPalette? Palette { get; init; }

    /// <summary>False for something that is not to be had yet.</summary>
    public bool CanBeTaken { get; init; } = true;

    /// <summary>Whether there is a price to cross out.</summary>
    public bool HasFullPrice => !string.IsNullOrEmpty(FullPrice) && FullPrice != Price;

    /// <summary>A badge such as "+60%"; none where the operator has left out the number.</summary>
    public static string? PercentBadge(float percents, string sign = "") =>
        percents > 0 ? string.Create(CultureInfo.InvariantCulture, $"{sign}{percents}%") : null;
}
