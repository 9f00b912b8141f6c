using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>What the player has bought in one book.</summary>
public sealed class PremiumContentSaveDataVO
{
    [SaveStateProperty]
    public List<string> boughtPremiumChoices = [];

    [SaveStateProperty]
    public List<string> boughtPremiumHaircuts = [];

    [SaveStateProperty]
    public List<string> boughtPremiumOutfits = [];

    /// <summary>As "ch2_" and the call's bundle.</summary>
    [SaveStateProperty]
    public List<string> boughtAudioCalls = [];

    [SaveStateProperty]
    public List<string> receivedRandomRewards = [];

    [SaveStateProperty]
    public List<int> boughtChapters = [];

    /// <summary>Those whose end has paid. It does so once, however often the player begins anew.</summary>
    [SaveStateProperty]
    public List<int> rewardedChapters = [];

    public bool HasPremiumChoicesBought => boughtPremiumChoices.Count + boughtPremiumHaircuts.Count + boughtPremiumOutfits.Count > 0;
}
