namespace Storylamp.Game.Story;

public sealed class InkStoryStateProxy : Proxy
{
    public const string Name = "InkStoryStateProxy";

    /// <summary>With a command's name behind it, the notification that carries the command.</summary>
    public const string InkStoryStateChanged = "InkStoryStateChanged";

    public InkStoryStateProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new InkStoryStateVO();
    }

    public InkStoryStateVO state => (InkStoryStateVO)data!;

    public void UpdateState(InkStoryStateVO.State newState)
    {
        state.currentState = newState;
        state.currentStateData = null;
    }

    /// <summary>Announces what the story has come to, and blocks it until that is done with.</summary>
    public void UpdateStateWithDataAndSetStoryAsNotInteractable(InkStoryStateVO.State newState, ICmdData command)
    {
        state.currentState = newState;
        state.currentStateData = command;
        facade.SetStoryIsBlockedBySomethingProxy(command.cmdName);
        SendNotification(InkStoryStateChanged + command.cmdName, state);
    }
}
