namespace Storylamp.Game.Story;

/// <summary>Holds the commands of the open chapter, and knows when the story may begin.</summary>
public sealed class ChapterControllerMediator(ChapterController chapterController, IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "ChapterControllerMediator";

    /// <summary>Sent when the chapter is as the player left it, and its story about to go on.</summary>
    public const string ChapterInitialized = "ChapterInitialized";

    public bool IsChapterInitialized { get; private set; }

    public override IReadOnlyList<string> ListNotificationInterests() => [ChapterInitialized];

    public override void HandleNotification(INotification notification) => IsChapterInitialized = true;

    public void Teardown() => chapterController.Teardown();
}
