/*
 * Prepares the state of a loaded chapter and starts its story. Execute sets up the default looks,
 * tries to restore the saved story, prepares the player, settles the story's variables and at last
 * restores the stage or begins directly. Whether the story was restored steers all later steps:
 * the saved look and stage are used only with a restored story, so that they never meet a text at
 * its beginning. Both ways end in Begin, which announces the chapter and asks the story to
 * continue.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Ink;

namespace Storylamp.Game.Story;

/// <summary>Puts a loaded chapter where the player left it, or at its beginning, and lets the story go on.</summary>
public sealed class InitializeLoadedChapterCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string InitializeLoadedBook = "InitializeLoadedBook";

    public override string executeOnNotification => InitializeLoadedBook;

    public override void Execute(INotification notification)
    {
        var chapter = facade.GetCurrentChapterManifestProxy().manifest;
        // The defaults have to be set first, because PreparePlayer gives them to a player who has
        // no outfit or haircut.
        facade.GetCurrentChapterOutfitsManifestProxy().Initialize();
        facade.GetCurrentChapterHaircutsManifestProxy().InitializeDefaultHaircut();
        var isResumed = TryRestoreStory(chapter);
        // Stays null for a chapter that begins anew, and may be null for a restored one; either
        // way the story is then simply told to continue.
        var stage = isResumed ? BookProgressUtility.GetCustomStateFor(facade, chapter.GetFullId()) : null;
        PreparePlayer(chapter, isResumed, stage?.look);
        // A restored story brings its own variables, which are kept; a new one is given the custom
        // variables, after PreparePlayer has updated their mapping.
        if (isResumed)
            facade.GetInkStoryProxy().KeepOwnVariables();
        else
            facade.GetInkStoryProxy().ApplyCustomVariables();
        if (stage != null)
            RestoreStage(stage);
        else
            Begin(shouldContinue: true);
    }

    /// <summary>False when the chapter begins anew: there is no saved state, or the chapter has changed since.</summary>
    private bool TryRestoreStory(ChapterManifest chapter)
    {
        var saved = BookProgressUtility.GetStoryStateFor(facade, chapter.GetFullId());
        if (saved == null)
        {
            // Only a missing state counts as a newly opened book. One that is present but does not
            // fit is deleted below without this reward.
            facade.GetPiggyBankProxy().AddRewardFor(PiggyBankProxy.RewardType.NewBookOpened, chapter.GetFullId());
            return false;
        }
        if (IsFitting(saved, chapter) && TryLoad(saved.stateJson))
            return true;
        BookProgressUtility.DeleteStoryStateFor(facade, chapter.GetFullId());
        return false;
    }

    /// <summary>
    /// Major and minor version must both match: a place saved in 2.3 fits chapter 2.3 but not 2.4.
    /// A difference in any other part of the version does not discard it.
    /// </summary>
    private bool IsFitting(StoryStateJsonDataVO saved, ChapterManifest chapter) =>
        (saved.lastSavedVersion.major, saved.lastSavedVersion.minor) == (chapter.version.major, chapter.version.minor)
        && facade.FindOtherLanguage(chapter, saved) == null
        && saved.stateJson.Length > 0;

    /// <summary>
    /// A state that the story engine rejects is reported and answered with false, so the chapter
    /// begins anew; exceptions of other types pass through.
    /// </summary>
    private bool TryLoad(string stateJson)
    {
        try
        {
            facade.GetInkStoryProxy().ReplaceStoryStateWith(stateJson);
            return true;
        }
        catch (StoryException exception)
        {
            facade.host.ReportFailure(exception);
            return false;
        }
    }

    private void PreparePlayer(ChapterManifest chapter, bool isResumed, LookVO? look)
    {
        var outfits = facade.GetCurrentChapterOutfitsManifestProxy();
        var haircuts = facade.GetCurrentChapterHaircutsManifestProxy();
        var player = facade.GetPlayerOverallDataProxy();
        player.InitializeForChapter(chapter);
        // What the player did in a chapter that begins anew would else count twice.
        if (!isResumed)
            player.ReturnToBeginning();
        // The saved look goes on after any return to the beginning, which might otherwise undo it,
        // and before RememberBeginning, so that the remembered state includes it.
        look?.PutOn(player.playerData);
        player.RememberBeginning();
        // Fills in only what is still empty, so a saved or chosen outfit stays. Without a default
        // the id remains an empty string.
        if (player.playerData.outfit.Length == 0)
            player.playerData.outfit = outfits.defaultOutfit?.id.ToLowerInvariant() ?? "";
        if (player.playerData.haircut.Length == 0)
            player.playerData.haircut = haircuts.defaultHaircut?.id.ToLowerInvariant() ?? "";
        player.AddSeenOutfitIds(outfits.GetStarterPackOutfits());
        // Runs after the defaults were filled in, so that they too go through the chapter's
        // replacements, and before the variables are mapped from the final ids.
        player.ReplaceOutfitsId(outfits.manifest.replaceIdMappings);
        player.ReplaceHaircutsId(haircuts.manifest.replaceIdMappings);
        player.playerData.UpdateCustomVariablesMapping();
        player.NotifyPlayerDataChanged();
        // The book counts as engaged only once the heroine has both a face and a name.
        if (player.playerData is { phenotype.Length: > 0, name.Length: > 0 })
            facade.GetPlayerPlaythroughProgressProxy().SetLastEngagedBook(chapter.GetFullId());
    }

    private void RestoreStage(CurrentChapterCustomStateVO stage)
    {
        facade.GetCurrentChapterCustomStateProxy().data = stage;
        (facade.GetStoryScreen().people, facade.GetStoryScreen().isTurned) = (stage.company, stage.isTurned);
        // The timer and the music are set before Begin, so that the story does not go on without
        // them.
        if (stage.isChoiceTimerActive)
            facade.GetChoiceTimer().PrepareTimer(stage.choiceTimerDuration, stage.choiceTimerDefaultIndex);
        if (stage.currentMusicTrack.Length > 0)
            facade.GetMusicPlayer().ChangeClip(stage.currentMusicTrack, null, null, loop: true);
        // With a saved background the story waits for the fade to finish; without one there is no
        // callback to wait for, so Begin is called at once.
        if (stage.currentBackground.Length > 0)
            facade.GetStoryBackgrounds().FadeTo(stage.currentBackground, () => Begin(stage.shouldForceContinue));
        else
            Begin(stage.shouldForceContinue);
    }

    /// <summary>
    /// The announcement goes first, so its listeners hear of the chapter before the story is asked
    /// to move. The flag travels as the body: true for a fresh start, the saved shouldForceContinue
    /// for a restored stage.
    /// </summary>
    private void Begin(bool shouldContinue)
    {
        SendNotification(ChapterControllerMediator.ChapterInitialized);
        SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory, shouldContinue);
    }
}
