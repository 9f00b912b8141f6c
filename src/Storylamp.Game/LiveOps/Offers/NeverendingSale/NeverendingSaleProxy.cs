using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The sale that hands out tickets. No sale runs yet; the tickets themselves can be spent.</summary>
[Inactive]
public sealed class NeverendingSaleProxy : StorageFileProxy<NeverendingSaleProxyVO>
{
    public const string Name = "NeverendingSaleProxy";

    public NeverendingSaleProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("nes");

    public void ClaimPurchasedPackContent()
    {
    }

    public int GetTotalTickets() => facade.GetEventTicketProxy().GetTicketsAmount(Enum.GetValues<EventTicketType>());

    public bool TrySpendTicket(EventTicketType ticket, ConsumeCurrencyObjectId reason) =>
        facade.GetEventTicketProxy().TrySpendTicket(ticket, reason, out _);

    public void CheckTimeAndDeactivateIfNeeded()
    {
    }

    protected override NeverendingSaleProxyVO GetDefault() => new();
}
