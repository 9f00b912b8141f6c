namespace Storylamp.Game.Story;

public sealed class ChapterCompletedMacroCommand(IFacade facade) : MacroCommand(facade)
{
    public override string executeOnNotification => ParseNextCmdAndContinueCommand.StoryEnded;

    protected override void InitializeMacroCommand()
    {
        AddSubCommand(new FadeToBlackAtTheEndOfTheStoryCommand(facade));
        AddSubCommand(new WriteCompletedChapterProgressCommand(facade));
    }
}
