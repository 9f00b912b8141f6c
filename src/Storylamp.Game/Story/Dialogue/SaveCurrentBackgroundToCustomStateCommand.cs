/*
 * Notes in the chapter's custom state the background name that FadeToBgCommand and PanToBgCommand
 * send before the picture changes.
 */
namespace Storylamp.Game.Story;

public sealed class SaveCurrentBackgroundToCustomStateCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string StoryBackgroundChanged = "StoryBackgroundChanged";

    public override string executeOnNotification => StoryBackgroundChanged;

    /// <summary>
    /// The body has to be a string; any other object fails the cast.
    /// </summary>
    public override void Execute(INotification notification) =>
        facade.GetCurrentChapterCustomStateProxy().SetBackground((string)notification.body!);
}
