namespace Storylamp.Game.Server;

/// <summary>Looks each second whether the game still knows what time it is.</summary>
public sealed class FollowClockCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => TickerCommand.OneSecondHasPassed;

    public override void Execute(INotification notification) => facade.host.Loop.Start(facade.GetStoredTimesProxy().FollowClock);
}
