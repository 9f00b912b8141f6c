namespace Storylamp.Game.Story;

/// <summary>What the player has bought in one book.</summary>
public sealed class PremiumContentSaveDataVO
{
    public List<string> boughtPremiumChoices = [];
    public List<string> boughtPremiumHaircuts = [];
    public List<string> boughtPremiumOutfits = [];

    /// <summary>As "ch2_" and the call's bundle.</summary>
    public List<string> boughtAudioCalls = [];

    public List<string> receivedRandomRewards = [];
    public List<int> boughtChapters = [];
}
