using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Tests.Playing;

/// <summary>
/// Compares what the player has with what is noted of all that came and went. What nobody notes could come twice to a player with two
/// devices.
/// </summary>
internal static class Ledger
{
    /// <summary>The amounts that are not what they should be, as long as the player has given nothing up.</summary>
    /// <param name="facade">The game.</param>
    /// <param name="countsKeys">Whether it lasts so short that none comes back by itself; those are not noted.</param>
    public static IEnumerable<string> FindUnexplained(IFacade facade, bool countsKeys)
    {
        var (wallet, tickets) = (facade.GetPlayerMonetaryDataProxy(), facade.GetEventTicketProxy());
        var changes = facade.GetCurrencyTrackingProxy().proxyData.onceOnly.ToLookup(entry => entry.Key.Split(' ')[0], entry => entry.Value);
        List<(string What, int Amount, int Start)> amounts =
        [
            ("diamonds", wallet.totalDiamonds, PlayerMonetaryDataVO.StartingDiamonds),
            .. Enum.GetValues<EventTicketType>().Select(type => (CurrencyTrackingProxy.CountedOf(type), tickets.GetTicketsAmount(type), 0)),
        ];
        if (countsKeys)
            amounts.Add(("keys", wallet.keys, PlayerMonetaryDataVO.StartingKeys));
        return from entry in amounts
               let explained = entry.Start + changes[entry.What].Sum()
               where entry.Amount != explained
               select $"{entry.Amount} {entry.What} instead of {explained}";
    }
}
