using Storylamp.Game.Platform;

namespace Storylamp.Game.Analytics;

/// <summary>Tells those who advertise the game that a player has come far.</summary>
public sealed class OnMilestoneReachedCommand(IFacade facade, IAttribution attribution) : SimpleCommand(facade)
{
    public override string executeOnNotification => MilestonesAnalyticsMediator.SendMilestoneAnalyticsEvent;

    public override void Execute(INotification notification) =>
        attribution.TrackEvent(notification.type!, (IReadOnlyDictionary<string, object?>)notification.body!);
}
