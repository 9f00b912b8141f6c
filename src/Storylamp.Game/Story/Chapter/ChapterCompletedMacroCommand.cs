namespace Storylamp.Game.Story;

/// <summary>Ends a chapter: the reward and the next position in the book are saved as one.</summary>
public sealed class ChapterCompletedMacroCommand(IFacade facade) : MacroCommand(facade)
{
    public override string executeOnNotification => ParseNextCmdAndContinueCommand.StoryEnded;

    public override void Execute(INotification notification) => facade.ChangeTogether(() => base.Execute(notification));

    protected override void InitializeMacroCommand()
    {
        AddSubCommand(new FadeToBlackAtTheEndOfTheStoryCommand(facade));
        AddSubCommand(new WriteCompletedChapterProgressCommand(facade));
    }
}
