/*
 * Holds the ticket counts in one saved array, indexed by the number of the kind; a missing or
 * shorter array reads as 0.
 */
namespace Storylamp.Game.Economy;

/// <summary>How many tickets of each kind the player has.</summary>
public sealed class EventTicketsVO
{
    [SaveStateProperty]
    private int[]? _ticketsAmount;

    public int this[EventTicketType type]
    {
        get => _ticketsAmount != null && (int)type < _ticketsAmount.Length ? _ticketsAmount[(int)type] : 0;
        set
        {
            // With three kinds, an array of 2 grows to 3 and keeps its counts, while one of 5
            // stays at 5.
            Array.Resize(ref _ticketsAmount, Math.Max(_ticketsAmount?.Length ?? 0, Enum.GetValues<EventTicketType>().Length));
            _ticketsAmount[(int)type] = value;
        }
    }
}
