/*
 * Notes in the chapter's custom state the track name that PlayMusicCommand sends.
 */
namespace Storylamp.Game.Story;

public sealed class SaveCurrentMusicTrackToCustomStateCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string StoryMusicTrackChanged = "StoryMusicTrackChanged";

    public override string executeOnNotification => StoryMusicTrackChanged;

    /// <summary>
    /// The body has to be a string, as for the background; any other object fails the cast.
    /// </summary>
    public override void Execute(INotification notification) =>
        facade.GetCurrentChapterCustomStateProxy().SetMusicTrack((string)notification.body!);
}
