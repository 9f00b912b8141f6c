/*
 * Keeps the saved ticket counts and lets other code read, add and spend them. AddTickets and
 * TrySpendTicket follow the same path: change the count, save, report to analytics, then update
 * the currency tracking. Saving leads to OnSaved, whose notification makes listeners such as the
 * top bar read the amounts again.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Economy;

/// <summary>The tickets, each of which makes one premium choice, outfit or haircut free.</summary>
public sealed class EventTicketProxy : StorageFileProxy<EventTicketsVO>
{
    public const string Name = "EventTicketProxy";
    public const string EventTicketsAmountChanged = "EventTicketsAmountChanged";

    private readonly CurrencyTrackingProxy _tracking;

    public EventTicketProxy(IFacade facade)
        : base(Name, facade)
    {
        _tracking = facade.GetCurrencyTrackingProxy();
        LoadOrReset();
    }

    protected override string _savePath => GetPath("etickets");

    /// <summary>The tickets of all the given kinds together.</summary>
    public int GetTicketsAmount(params EventTicketType[] types) => types.Sum(type => proxyData[type]);

    /// <summary>Adds tickets and tells how many there are now; an amount of 0 or less adds none.</summary>
    public int AddTickets(EventTicketType type, int amount, string source, AddCurrencyObjectId recommendationObjectId, string? gainId = null)
    {
        // Returns before the save, so such an amount causes no notification, report or tracking
        // entry either.
        if (amount <= 0)
            return proxyData[type];
        proxyData[type] = Amounts.Add(proxyData[type], amount);
        Save();
        this.ReportGain(CurrencyOf(type), amount, recommendationObjectId);
        _tracking.AddTickets(type, amount, source, gainId);
        return proxyData[type];
    }

    public bool TrySpendTicket(EventTicketType type, ConsumeCurrencyObjectId recommendationObjectId, out SpentCurrencyVO? spent)
    {
        spent = null;
        // Without a ticket nothing changes and spent stays null. With 3 tickets the count becomes
        // 2, and spent holds an amount of 1 with the sources that the tracking returns for it.
        if (proxyData[type] <= 0)
            return false;
        proxyData[type]--;
        Save();
        this.ReportSpend(CurrencyOf(type), 1, recommendationObjectId);
        spent = new SpentCurrencyVO { amount = 1, sources = _tracking.ConsumeTickets(type, 1) };
        return true;
    }

    protected override void OnSaved(EventTicketsVO record) => SendNotification(EventTicketsAmountChanged);

    protected override EventTicketsVO GetDefault() => new();

    /// <summary>
    /// Analytics names the hairstyle ticket a haircut ticket. A kind without an arm here is
    /// reported as Undefined, so a new one needs its own.
    /// </summary>
    private static Currency CurrencyOf(EventTicketType type) => type switch
    {
        EventTicketType.OutfitTicket => Currency.OutfitTicket,
        EventTicketType.HairstyleTicket => Currency.HaircutTicket,
        EventTicketType.ChoiceTicket => Currency.ChoiceTicket,
        _ => Currency.Undefined,
    };
}
