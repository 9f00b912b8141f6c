/*
 * Numbers the ticket kinds; EventTicketsVO uses the numbers as positions in its saved array, so
 * changing one would mix up saved counts.
 */
namespace Storylamp.Game.Economy;

public enum EventTicketType
{
    OutfitTicket = 0,
    HairstyleTicket = 1,
    ChoiceTicket = 2,
}
