namespace Storylamp.Game.Analytics;

/// <summary>Notes when the player has spent or read so and so much.</summary>
[Inactive]
public sealed class MilestonesAnalyticsMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "MilestonesAnalyticsMediator";
}
