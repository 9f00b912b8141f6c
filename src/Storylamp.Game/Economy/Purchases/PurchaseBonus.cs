namespace Storylamp.Game.Economy;

/// <summary>What can come on top of purchases that others sell, such as a full piggy bank.</summary>
public sealed class PurchaseBonus
{
    /// <summary>Called when a purchase begins, to put in what comes with it.</summary>
    public required Action<PurchaseExecutor> AddTo { get; init; }

    /// <summary>Called when any purchase was paid, as a part of the change that gives the player the goods.</summary>
    public required Action<PurchaseExecutor> OnPaid { get; init; }

    /// <summary>Called when the player has seen what was bought.</summary>
    public required Action<PurchaseExecutor> OnResultSeen { get; init; }
}
