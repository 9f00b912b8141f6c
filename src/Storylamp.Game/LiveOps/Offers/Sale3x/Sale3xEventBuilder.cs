namespace Storylamp.Game.LiveOps.Offers;

/// <summary>How the window of a 3x sale was opened, for analytics.</summary>
public sealed class Sale3xEventBuilder(Sale3xType saleType, string openSource)
{
    public const string Popup = "popup";
    public const string Icon = "icon";

    public Sale3xType SaleType { get; } = saleType;

    public string OpenSource { get; } = openSource;

    /// <summary>The source of a purchase that is made in the window.</summary>
    public string PurchaseEventSource => $"offer_3x_{OpenSource}_{SaleType}";
}
