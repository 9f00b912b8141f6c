/*
 * Asks for a name and leaves the story blocked until ApplyInputFieldReturnValueCommand has taken
 * the answer.
 */
namespace Storylamp.Game.Story;

public sealed class OpenNameInputWindowCommand(IFacade facade) : StoryCommand<EnterNameCmdDataVO>(EnterNameCmdDataVO.CmdName, facade)
{
    protected override void Execute(EnterNameCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        var defaultName = facade.GetInkStoryProxy().GetVariable(command.targetVariableName);
        // Registered before the input shows, because an answer that comes without it is ignored.
        facade.RegisterProxy(new NameVariableCurrentlyInInputProxy(command.targetVariableName, facade));
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(
            () => facade.GetNameInput().Show(command.caption, defaultName));
    }
}
