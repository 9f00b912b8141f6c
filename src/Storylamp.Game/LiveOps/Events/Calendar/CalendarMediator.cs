namespace Storylamp.Game.LiveOps.Events;

/// <summary>The calendar's windows.</summary>
[Inactive]
public sealed class CalendarMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "CalendarMediator";
}
