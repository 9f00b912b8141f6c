using Storylamp.Game.Books;

namespace Storylamp.Game.Story;

/// <summary>Writes the open chapter to disk, as of its last safe point.</summary>
public sealed class SaveChapterProgressCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string SaveChapterProgress = "SaveChapterProgress";

    public override string executeOnNotification => SaveChapterProgress;

    /// <summary>Does at once what the notification asks for; within a change of several records, it belongs to that.</summary>
    public static void Save(IFacade facade) => facade.ChangeTogether(() => Write(facade));

    /// <summary>Costs the frame no time; for what the player would only have to read again.</summary>
    public static void SaveInBackground(IFacade facade) => facade.host.Files.SaveInBackground(() => Write(facade));

    public override void Execute(INotification notification) => Save(facade);

    private static void Write(IFacade facade)
    {
        var chapter = facade.GetCurrentChapterManifestProxy().manifest;
        facade.GetPlayerOverallDataProxy().Save(chapter);
        // The state of a chapter that has ended would be taken for one of the next chapter.
        if (facade.GetInkStoryStateProxy().state.currentState == InkStoryStateVO.State.StoryEnd)
            return;
        var state = new StoryStateJsonDataVO
        {
            stateJson = facade.GetInkStoryProxy().savableStateJson,
            lastSavedVersion = chapter.version,
            lastOpenedLanguageCode = facade.GetChapterLanguage(chapter),
        };
        BookProgressUtility.SetStoryStateFor(
            facade, chapter.GetFullId(), state, facade.GetCurrentChapterCustomStateProxy().customData);
    }
}
