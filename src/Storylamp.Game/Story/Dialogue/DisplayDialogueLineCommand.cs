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
        if (line.instantEmotion)
            MoveCamera(line.facialExpression);
    }

    /// <summary>What strikes somebody at once is a turn of the story: one looks closer, and a shock shakes the place.</summary>
    private void MoveCamera(string feeling)
    {
        var place = facade.GetStoryBackgrounds();
        place.MoveCloser();
        if (feeling is "surprised" or "angry")
            place.Shake();
    }

    private string HeroineName() => facade.GetInkStoryProxy().GetVariable(InkStoryProxy.PlayerNameVariable);

    private string SpeakerName(DialogueLineCmdData line)
    {
        var name = facade.GetDisplayNamesMappingProxy().GetDisplayNameFor(line.characterName);
        return line.isNameHidden ? HiddenName : name;
    }
}
