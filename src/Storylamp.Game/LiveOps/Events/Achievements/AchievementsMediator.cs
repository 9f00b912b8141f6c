namespace Storylamp.Game.LiveOps.Events;

/// <summary>Hears what the player does and counts it for the achievements.</summary>
[Inactive]
public sealed class AchievementsMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "AchievementsMediator";
}
