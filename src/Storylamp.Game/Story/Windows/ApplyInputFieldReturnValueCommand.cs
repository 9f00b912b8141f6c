/*
 * Ends the name input that OpenNameInputWindowCommand began: the typed name is cleaned, written to
 * the story and to the player's data, and the story goes on once the input has closed.
 */
namespace Storylamp.Game.Story;

/// <summary>Gives the story the name that the player entered; one that it cannot take leaves the name that it had.</summary>
public sealed class ApplyInputFieldReturnValueCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ApplyInputFieldReturnValueCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        // Without this proxy there is no variable to write the name to.
        if (!facade.HasProxy(NameVariableCurrentlyInInputProxy.Name))
            return;
        var variable = facade.GetNameVariableCurrentlyInInputProxy().variableName;
        var story = facade.GetInkStoryProxy();
        // "<Ann>" becomes "Ann", while "CMD" becomes empty, so that the variable's present value
        // is written back.
        var name = EnteredName.Clean((string)notification.body!);
        if (name.Length == 0)
            name = story.GetVariable(variable);
        story.SetVariable(variable, name);
        if (variable == InkStoryProxy.PlayerNameVariable)
            facade.GetPlayerOverallDataProxy().SetName(name);
        else
            facade.GetPlayerOverallDataProxy().SetCustomVariable(variable, name);
        story.UpdateSavableState(isAnswered: true);
        facade.GetNameInput().Close(() =>
        {
            facade.RemoveProxyIfExists(NameVariableCurrentlyInInputProxy.Name);
            facade.ContinueStoryAfter(EnterNameCmdDataVO.CmdName);
        });
    }
}
