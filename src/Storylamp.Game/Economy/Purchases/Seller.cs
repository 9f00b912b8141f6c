namespace Storylamp.Game.Economy;

/// <summary>What others need to know of a feature that sells something.</summary>
public sealed class Seller
{
    /// <summary>The window that shows what was bought, for all that needs none of its own.</summary>
    public const string UsualResultWindow = "UIPurchaseCompletedWindowDefault";

    /// <summary>What the wallet's reports call it; null if they tell where the purchase was started instead.</summary>
    public required string? WalletSource { get; init; }

    /// <summary>What analytics calls it.</summary>
    public required string AnalyticsFeature { get; init; }

    /// <summary>What the store calls it, where the purchase holds no items that would tell.</summary>
    public Func<PurchaseExecutor, string>? Title { get; init; }

    /// <summary>The template of the window that shows what was bought; null if nothing is to be shown.</summary>
    public string? ResultWindow { get; init; } = UsualResultWindow;

    /// <summary>Gives the player the goods where it was not the store that took the money; null for all that the store sells.</summary>
    public Action<PurchaseExecutor>? HandOver { get; init; }

    /// <summary>Called when it was paid, as a part of the change that gives the player the goods.</summary>
    public Action<PurchaseExecutor>? OnPaid { get; init; }
}
