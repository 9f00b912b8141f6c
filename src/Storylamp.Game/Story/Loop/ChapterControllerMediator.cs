namespace Storylamp.Game.Story;

/// <summary>Holds the commands of the open chapter, and knows when the story may begin.</summary>
public sealed class ChapterControllerMediator : Mediator
{
    public const string Name = "ChapterControllerMediator";

    /// <summary>Sent when the chapter is as the player left it, and its story about to go on.</summary>
    public const string ChapterInitialized = "ChapterInitialized";

    private readonly ChapterController _chapterController;

    public ChapterControllerMediator(ChapterController chapterController, IFacade facade)
        : base(Name, facade)
    {
        _chapterController = chapterController;
        On(ChapterInitialized, () => IsChapterInitialized = true);
    }

    public bool IsChapterInitialized { get; private set; }

    public void Teardown() => _chapterController.Teardown();
}
