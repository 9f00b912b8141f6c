using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

/// <summary>Where the player's currencies came from: a stack for each, the newest gain on top.</summary>
public sealed class CurrencyTrackingVO : IRecordHooks
{
    [SaveStateProperty]
    public bool currencyTrackingInitialized;

    [NotInRecord, SaveStateProperty]
    public Stack<ReceivingSourceVO> diamondsReceivingSources = new();

    [NotInRecord, SaveStateProperty]
    public Stack<ReceivingSourceVO> keysReceivingSources = new();

    [NotInRecord, SaveStateProperty]
    public Dictionary<EventTicketType, Stack<ReceivingSourceVO>> ticketsReceivingSources = [];

    /// <summary>
    /// What can be bought or earned but once, with what that has changed; see <see cref="CurrencyTrackingProxy.NoteOnce"/>. Where two
    /// devices of one player both have it, it counts as one.
    /// </summary>
    [SaveStateProperty]
    public Dictionary<string, int> onceOnly = [];

    // In the file, each stack is a list with its top first.
    [RecordField]
    private ReceivingSourceVO[] _diamondsReceivingSources = [];

    [RecordField]
    private ReceivingSourceVO[] _keysReceivingSources = [];

    [RecordField]
    private TicketReceivingSources[] _ticketReceivingSources = [];

    public void BeforeWriting()
    {
        _diamondsReceivingSources = [.. diamondsReceivingSources];
        _keysReceivingSources = [.. keysReceivingSources];
        _ticketReceivingSources = [.. ticketsReceivingSources
            .Select(pair => new TicketReceivingSources { ticketType = pair.Key, sources = [.. pair.Value] })];
    }

    public void AfterReading()
    {
        diamondsReceivingSources = ToStack(_diamondsReceivingSources);
        keysReceivingSources = ToStack(_keysReceivingSources);
        ticketsReceivingSources = _ticketReceivingSources.ToDictionary(entry => entry.ticketType, entry => ToStack(entry.sources));
    }

    private static Stack<ReceivingSourceVO> ToStack(ReceivingSourceVO[] topFirst) => new(topFirst.Reverse());

    public sealed class TicketReceivingSources
    {
        public EventTicketType ticketType;
        public ReceivingSourceVO[] sources = [];
    }
}
