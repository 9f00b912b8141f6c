/*
 * Holds the heroine's record for the current book and is where her looks, closet and story
 * variables are changed. InitializeForChapter loads the record, the setters change it in memory,
 * and Save writes it through BookProgressUtility. Looks exist twice, as fields and as story
 * variables, so ChangeLook brings both into line before it notifies. RememberBeginning and
 * ReturnToBeginning work as a pair around needSaveClosetStatus, which decides whether a chapter's
 * starting state is still to be taken or can be restored.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>The heroine of the current book. Changes are in memory until <see cref="Save"/>.</summary>
public sealed class PlayerOverallDataProxy : Proxy
{
    public const string Name = "PlayerOverallDataProxy";
    public const string PlayerDataChanged = "PlayerDataChanged";

    public PlayerOverallDataProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new PlayerOverallDataVO();
    }

    public PlayerOverallDataVO playerData => (PlayerOverallDataVO)data!;

    /// <summary>
    /// Replaces the whole record, so unsaved changes are lost and a reference taken from playerData
    /// earlier no longer points to the current one. A book without a readable file starts with a
    /// fresh heroine.
    /// </summary>
    public void InitializeForChapter(ChapterManifest chapter) =>
        data = BookProgressUtility.GetPlayerOverallDataFor(facade, chapter.GetFullId()) ?? new PlayerOverallDataVO();

    /// <summary>
    /// The reload action reads the same chapter's record back from disk into this proxy.
    /// </summary>
    public void Save(ChapterManifest chapter) =>
        BookProgressUtility.SetPlayerOverallDataFor(
        facade, chapter.GetFullId(), playerData, reload: () => InitializeForChapter(chapter));

    /// <summary>Begins anew, in memory and on disk.</summary>
    public void ResetForChapterManifest(ChapterManifest chapter)
    {
        data = new PlayerOverallDataVO();
        BookProgressUtility.SetPlayerOverallDataFor(facade, chapter.GetFullId(), null);
    }

    public void NotifyPlayerDataChanged() => SendNotification(PlayerDataChanged);

    public void SetName(string name)
    {
        playerData.name = name;
        NotifyPlayerDataChanged();
    }

    public void SetOutfit(string id) => ChangeLook(player => player.outfit = id);

    public void SetHaircut(string id) => ChangeLook(player => player.haircut = id);

    public void SetPhenotype(string id) => ChangeLook(player => player.phenotype = id);

    public void SetSomePreviousOutfit(string id) => ChangeLook(player => player.somePreviousOutfit = id);

    public void SetSomePreviousHaircut(string id) => ChangeLook(player => player.somePreviousHaircut = id);

    /// <summary>Notes the value of a story variable.</summary>
    public void SetCustomVariable(string name, string value) => playerData.customVariablesMapping[name] = value;

    /// <summary>Locks or unlocks the closet, and shows its button from now on.</summary>
    public void SetClosetLocked(bool isLocked)
    {
        playerData.isClosetLocked = isLocked;
        playerData.isClosetVisible = true;
        NotifyPlayerDataChanged();
    }

    public void SetLastChapterOutfit(string id) => playerData.lastChapterOutfit = id;

    public void SetLastChapterHaircut(string id) => playerData.lastChapterHaircut = id;

    /// <summary>
    /// Sets the two fields only; the caller has to bring the story variables into line, as
    /// ReturnToBeginning does.
    /// </summary>
    public void ResetOutfitAndHaircutToLastCompletedChapter()
    {
        playerData.outfit = playerData.lastChapterOutfit;
        playerData.haircut = playerData.lastChapterHaircut;
    }

    /// <summary>
    /// Undoes the end of a book's last chapter, which is to be read once more: the heroine wears again what she came in, and the
    /// chapter begins with what it found then.
    /// </summary>
    public void ReopenLastChapter(ChapterManifest chapter)
    {
        // Starts from the saved record, so whatever was changed only in memory is dropped.
        InitializeForChapter(chapter);
        // Without remembered variables there is no beginning to go back to; the record stays as
        // loaded and nothing is saved.
        if (playerData.onBeginVariables is not { } found)
            return;
        // With the flag down, RememberBeginning keeps the stored beginning instead of overwriting
        // it, and ReturnToBeginning does not turn back at its first check.
        playerData.needSaveClosetStatus = false;
        // The last chapter's look is set too, because ReturnToBeginning dresses her from it. A
        // look missing among the variables becomes empty.
        playerData.outfit = playerData.lastChapterOutfit = found.GetValueOrDefault(PlayerOverallDataVO.NameOfOutfit, "");
        playerData.haircut = playerData.lastChapterHaircut = found.GetValueOrDefault(PlayerOverallDataVO.NameOfHaircut, "");
        Save(chapter);
    }

    /// <summary>Puts the heroine's looks, the closet and the story variables back to how the chapter found them.</summary>
    public void ReturnToBeginning()
    {
        // While the flag is up, this chapter's beginning has not been remembered, and the stored
        // values may belong to an earlier one.
        if (playerData.needSaveClosetStatus)
            return;
        ResetOutfitAndHaircutToLastCompletedChapter();
        playerData.isClosetVisible = playerData.onBeginClosetVisible;
        playerData.isClosetLocked = playerData.onBeginClosetLocked;
        if (playerData.onBeginVariables is { } variables)
            playerData.customVariablesMapping = new Dictionary<string, string>(variables);
        // Comes last, because the restored variables carry looks of their own, which the fields
        // set above must override.
        playerData.UpdateCustomVariablesMapping();
    }

    /// <summary>Remembers how a chapter finds the closet and the story variables; once for each chapter.</summary>
    public void RememberBeginning()
    {
        if (!playerData.needSaveClosetStatus)
            return;
        // Lowered at once, so later calls in the same chapter change nothing until
        // SaveClosetStatusOnNextTime raises it again.
        playerData.needSaveClosetStatus = false;
        playerData.onBeginClosetLocked = playerData.isClosetLocked;
        playerData.onBeginClosetVisible = playerData.isClosetVisible;
        // A copy, since SetCustomVariable goes on writing to the live dictionary and would
        // otherwise alter the remembered beginning.
        playerData.onBeginVariables = new Dictionary<string, string>(playerData.customVariablesMapping);
    }

    public void SaveClosetStatusOnNextTime() => playerData.needSaveClosetStatus = true;

    public void ReplaceOutfitsId(IReadOnlyCollection<ReplaceIdMapping> replacements)
    {
        playerData.outfit = replacements.Renew(playerData.outfit);
        playerData.somePreviousOutfit = replacements.Renew(playerData.somePreviousOutfit);
        playerData.lastChapterOutfit = replacements.Renew(playerData.lastChapterOutfit);
        replacements.Renew(playerData.seenOutfits);
    }

    public void ReplaceHaircutsId(IReadOnlyCollection<ReplaceIdMapping> replacements)
    {
        playerData.haircut = replacements.Renew(playerData.haircut);
        playerData.somePreviousHaircut = replacements.Renew(playerData.somePreviousHaircut);
        playerData.lastChapterHaircut = replacements.Renew(playerData.lastChapterHaircut);
    }

    public void AddSeenOutfits(IEnumerable<PlayerOutfitAsset> outfits) => AddSeenOutfitIds(outfits.Select(outfit => outfit.id));

    /// <summary>Adds outfits to the heroine's own closet.</summary>
    public void AddSeenOutfitIds(IEnumerable<string> ids)
    {
        // Except also drops repeats within the ids given. With "of2_knit" seen, adding
        // "of10_gala", "of2_knit", "of10_gala" leaves one "of10_gala". When nothing is left,
        // neither the list nor the listeners are touched.
        var added = ids.Except(playerData.seenOutfits).ToList();
        if (added.Count == 0)
            return;
        // Builds a new sorted list, so one fetched earlier from GetSeenOutfitIds does not show the
        // additions.
        playerData.seenOutfits = OutfitOrder.Sort([.. playerData.seenOutfits, .. added]);
        NotifyPlayerDataChanged();
    }

    public List<string> GetSeenOutfitIds() => playerData.seenOutfits;

    /// <summary>
    /// The order matters: the field changes first, then the story variables take it over, then a
    /// running story applies the looks, and listeners hear of it last, when all agree.
    /// </summary>
    private void ChangeLook(Action<PlayerOverallDataVO> change)
    {
        change(playerData);
        playerData.UpdateCustomVariablesMapping();
        // Looks can also be changed while no story proxy is registered; then only the record is
        // updated.
        if (facade.HasProxy(InkStoryProxy.Name))
            facade.GetInkStoryProxy().ApplyLooks();
        NotifyPlayerDataChanged();
    }
}
