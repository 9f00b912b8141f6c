namespace Storylamp.Game.Story;

/// <summary>The commands that a chapter needs while it is open.</summary>
public sealed class ChapterController
{
    private readonly Commands _commands;

    public ChapterController(IFacade facade)
    {
        _commands = new Commands(facade);
        facade.RegisterProxy(new InkStoryStateProxy(facade));
        facade.RegisterProxy(new CurrentChapterCustomStateProxy(facade));
    }

    public void Teardown() => _commands.RemoveAllAndClear();
}
