using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Lets the reminders be planned once the publisher's services can take them.</summary>
public sealed class RefreshWelcomeBackGiftProxyOnQeltLoggedInIfNeed(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => QeltController.LoggedIn;

    public override void Execute(INotification notification) => facade.GetWelcomeBackGiftProxy().OnQeltLoggedIn();
}
