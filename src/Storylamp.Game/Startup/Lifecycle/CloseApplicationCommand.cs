using Storylamp.Game.Core;

namespace Storylamp.Game.Startup;

public sealed class CloseApplicationCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string CloseApplication = "CloseApplication";

    public override string executeOnNotification => CloseApplication;

    public override void Execute(INotification notification) => facade.host.Quit?.Invoke();
}
