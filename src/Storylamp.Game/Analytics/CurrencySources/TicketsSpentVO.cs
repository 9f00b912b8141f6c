using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

/// <summary>Tickets that were spent in a chapter.</summary>
public sealed class TicketsSpentVO : SpentCurrencyVO
{
    public EventTicketType type;
}
