namespace Storylamp.Game.Economy;

/// <summary>What a card of the shop says now.</summary>
public sealed record ShopCardState
{
    public required int Amount { get; init; }

    /// <summary>What there is so much of.</summary>
    public required PurchaseItemVO.Type Kind { get; init; }

    public required string Price { get; init; }

    /// <summary>How much there would be otherwise; 0 shows nothing.</summary>
    public int CrossedAmount { get; init; }

    public bool IsPopular { get; init; }

    public bool IsDiscounted { get; init; }

    public bool IsOnSale { get; init; }

    /// <summary>Whether the piggy bank comes with the pack.</summary>
    public bool HasPiggyBank { get; init; }

    /// <summary>A text such as "2x"; empty without one.</summary>
    public string Multiplier { get; init; } = "";
}
