using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>What the player has bought in the current book. Each purchase is saved at once.</summary>
public sealed class PremiumContentSaveDataProxy : Proxy
{
    public const string Name = "PremiumContentSaveDataProxy";

    public PremiumContentSaveDataProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new PremiumContentSaveDataVO();
    }

    /// <summary>The full id of the book whose purchases these are.</summary>
    public string currentBookId { get; private set; } = "";

    public PremiumContentSaveDataVO premiumData => (PremiumContentSaveDataVO)data!;

    public bool HasPremiumChoicesBought => premiumData.HasPremiumChoicesBought;

    /// <summary>Makes a book the current one. To ask about another book, read its file with <see cref="BookProgressUtility"/>.</summary>
    public void InitializeForBook(string fullBookId)
    {
        currentBookId = fullBookId;
        data = BookProgressUtility.GetPremiumContentDataFor(facade, fullBookId) ?? new PremiumContentSaveDataVO();
    }

    /// <summary>Makes the chapter's book the current one, its purchases under the ids that hold now.</summary>
    public void InitializeForChapter(
        ChapterManifest chapter, PlayerOutfitsManifest outfits, PlayerHaircutsManifest haircuts)
    {
        InitializeForBook(chapter.GetFullId());
        outfits.replaceIdMappings.Renew(premiumData.boughtPremiumOutfits);
        haircuts.replaceIdMappings.Renew(premiumData.boughtPremiumHaircuts);
    }

    public void AddBoughtPremiumChoice(string id) => Add(premiumData.boughtPremiumChoices, id);

    public void AddBoughtPremiumOutfits(string id) => Add(premiumData.boughtPremiumOutfits, id);

    public void AddBoughtPremiumHaircut(string id) => Add(premiumData.boughtPremiumHaircuts, id);

    public void AddRandomRewardReceived(string id) => Add(premiumData.receivedRandomRewards, id);

    public void AddBoughtChapters(int chapterNumber) => Add(premiumData.boughtChapters, chapterNumber);

    /// <summary>Notes that the end of a chapter pays now; false when it has paid before.</summary>
    public bool AddRewardedChapter(int chapterNumber) => Add(premiumData.rewardedChapters, chapterNumber);

    public void AddBoughtAudioCall(int chapterNumber, string id) =>
        Add(premiumData.boughtAudioCalls, GetAudioCallIdWithChapter(chapterNumber, id));

    public bool IsChoiceAlreadyBought(string id) => premiumData.boughtPremiumChoices.Contains(id);

    public bool IsOutfitAlreadyBought(string id) => premiumData.boughtPremiumOutfits.Contains(id);

    public bool IsHaircutAlreadyBought(string id) => premiumData.boughtPremiumHaircuts.Contains(id);

    public bool IsRandomRewardAlreadyReceived(string id) => premiumData.receivedRandomRewards.Contains(id);

    public bool IsChapterAlreadyBought(int chapterNumber) => premiumData.boughtChapters.Contains(chapterNumber);

    /// <summary>Whether a chapter of any book was bought; the current book stays the same.</summary>
    public bool IsChapterAlreadyBought(string fullBookId, int chapterNumber) =>
        BookProgressUtility.GetPremiumContentDataFor(facade, fullBookId)?.boughtChapters.Contains(chapterNumber) == true;

    public bool IsAudioCallAlreadyBought(int chapterNumber, string id) =>
        premiumData.boughtAudioCalls.Contains(GetAudioCallIdWithChapter(chapterNumber, id));

    public string GetAudioCallIdWithChapter(int chapterNumber, string id) => $"ch{chapterNumber}_{id}";

    public void Save() => BookProgressUtility.SetPremiumContentDataFor(
        facade, currentBookId, premiumData, reload: () => InitializeForBook(currentBookId));

    private bool Add<T>(List<T> entries, T entry)
    {
        var isNew = entries.AddIfNotPresent(entry);
        if (isNew)
            Save();
        return isNew;
    }
}
