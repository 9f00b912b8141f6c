/*
 * Follows a sale that triples diamonds from its window in the lobby to the purchase and its end.
 * Open launches a game with a two-day sale broadcast and sets the player's age in days; EnterLobby
 * then runs the one lobby step that may show the window. Open has to come first, as it brings the
 * game to the lobby.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class SaleTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_sale_opens_by_itself_once_stays_as_an_icon_and_gives_three_times_as_much()
    {
        Open(daysHere: 7);
        Assert.True(EnterLobby());
        _game.Screen.Tap("sale/close");
        _game.RunFor(1);
        Assert.False(EnterLobby());
        foreach (var button in new[] { "sale_icon/open", "sale/180_diamonds_3x_sale", "simulated_store/buy" })
        {
            _game.Screen.Tap(button);
            _game.RunFor(2);
        }
        // The 100 diamonds at the start and the 180 of the tapped pack.
        Assert.Equal(280, _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        _game.Clock.Advance(TimeSpan.FromDays(2));
        _game.RunFor(2);
        Assert.DoesNotContain(_game.Screen.TappableButtons, button => button.Name.StartsWith("sale", StringComparison.Ordinal));
    }

    [AvaloniaFact]
    public void New_players_get_no_sale()
    {
        // Just under the 7 days with which the other test gets its sale.
        Open(daysHere: 6.9);
        Assert.False(EnterLobby());
    }

    private void Open(double daysHere)
    {
        const string Sale = """{ "broadcasts": [{ "type": "sale_3x_offer", "id": "sale-1", "from": "today", "to": "today+2d", "payload": { "type": "Sept20" } }] }""";
        _game.LaunchWithBooks(List(Book("ml1")), settings: Sale).RunToLobby();
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.firstOpenDate =
            _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(-daysHere).ToString("O");
        // The lobby was reached before the first open date was changed, so activation is tried
        // again with the new age.
        _game.Facade.GetSale3xProxy().TryActivateSale();
        _game.RunFor(1);
    }

    private bool EnterLobby()
    {
        // The same step as first and last keeps other entry steps from taking the lobby instead.
        var isTaken = _game.Facade.GetLobbyEntryStepsProxy().Run(LobbyEntryStep.Sale3xWindow, LobbyEntryStep.Sale3xWindow);
        _game.RunFor(1);
        return isTaken;
    }
}
