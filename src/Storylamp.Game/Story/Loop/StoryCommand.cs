namespace Storylamp.Game.Story;

/// <summary>Does what a line of the story asks for.</summary>
/// <param name="cmdName">The name under which the line is announced.</param>
public abstract class StoryCommand<T>(string cmdName, IFacade facade) : SimpleCommand(facade) where T : class, ICmdData
{
    public override string executeOnNotification => InkStoryStateProxy.InkStoryStateChanged + cmdName;

    public sealed override void Execute(INotification notification) =>
        Execute(notification.GetCmdDataVO<T>(), facade.GetSomethingIsBlockingFurtherProgressProxy());

    /// <param name="command">What the line says.</param>
    /// <param name="block">Holds the story until it is lifted, now or later.</param>
    protected abstract void Execute(T command, SomethingIsBlockingFurtherProgressProxy block);
}
