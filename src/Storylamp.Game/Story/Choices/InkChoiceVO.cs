namespace Storylamp.Game.Story;

/// <summary>One choice as the player sees it.</summary>
public record struct InkChoiceVO
{
    /// <summary>The text on the button.</summary>
    public string answer;

    /// <summary>In diamonds; 0 for a free choice.</summary>
    public int cost;

    /// <summary>What the player pays after discounts; filled in by the screen that shows it.</summary>
    public int discountedPrice;

    /// <summary>The tier that the cost comes from; 0 for a free choice.</summary>
    public int priceTier;

    public string id;
    public bool alreadyBought;

    /// <summary>The choice's place in the story, from 0.</summary>
    public int choiceIndex;

    public readonly bool isPremium => !string.IsNullOrEmpty(id) && priceTier > 0;

    public override readonly string ToString() =>
        $"answer:{answer} cost:{cost} id:{id} premium:{isPremium} alreadyBought:{alreadyBought}";
}
