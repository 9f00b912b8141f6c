namespace Storylamp.Game.Story;

/// <summary>Shows who says what. The story is free when the line is written, and goes on when the player taps.</summary>
public sealed class DisplayDialogueLineCommand(IFacade facade)
    : StoryCommand<DialogueLineCmdData>(DialogueLineCmdData.CmdName, facade)
{
    private const string HiddenName = "???";

    protected override void Execute(DialogueLineCmdData line, SomethingIsBlockingFurtherProgressProxy block)
    {
        var name = line.isHeroine ? HeroineName() : SpeakerName(line);
        facade.GetInkStoryProxy().UpdateSavableState();
        facade.GetCurrentChapterCustomStateProxy().SetForceContinue(false);
        facade.GetStoryScreen().SetDialogueLine(line, name);
    }

    private string HeroineName() => facade.GetInkStoryProxy().GetVariable(InkStoryProxy.PlayerNameVariable);

    private string SpeakerName(DialogueLineCmdData line)
    {
        var name = facade.GetDisplayNamesMappingProxy().GetDisplayNameFor(line.characterName);
        return line.isNameHidden ? HiddenName : name;
    }
}
