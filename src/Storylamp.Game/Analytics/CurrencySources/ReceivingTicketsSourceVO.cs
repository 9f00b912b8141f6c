/*
 * Tells listeners of OnTicketsAdded which kind of ticket was gained.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

public sealed class ReceivingTicketsSourceVO : ReceivingSourceVO
{
    public EventTicketType type;
}
