/*
 * Checks the sale with tripled packs: who gets it, when its window opens by itself, what a
 * purchase brings and how it ends. Open launches with a two-day sale and sets the player's age in
 * days, and EnterLobby runs just the lobby step for the sale and tells whether its window is up.
 * One test uses neither and lets a normal launch take all the lobby steps in order.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class SaleTests : IDisposable
{
    /// <summary>
    /// The dates are relative to the game's day, so the sale runs whatever the clock says.
    /// </summary>
    private const string Settings = """{ "broadcasts": [{ "type": "sale_3x_offer", "id": "sale-1", "from": "today", "to": "today+2d", "payload": { "type": "Sept20" } }] }""";

    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_sale_opens_by_itself_once_stays_as_an_icon_and_gives_three_times_as_much()
    {
        Open(daysHere: 7);
        Assert.True(EnterLobby());
        _game.Screen.Tap("sale/close");
        _game.RunFor(1);
        // The window opens by itself only once; from here on the icon leads to it.
        Assert.False(EnterLobby());
        foreach (var button in new[] { "sale_icon/open", "sale/180_diamonds_3x_sale", "simulated_store/buy" })
        {
            _game.Screen.Tap(button);
            _game.RunFor(2);
        }
        // 100 diamonds at the start and 180 from the pack.
        Assert.Equal(280, _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Contains(
            _game.Host.Canvas.uiRoot.Children.OfType<ActivePromotionsPanel>().SelectMany(panel => panel.ActivePromotions),
            icon => icon.promotionId == "sept20");   // by this name the operator orders it
        // Two days take the clock past the end at today+2d, and both the window and the icon have
        // to go.
        _game.Clock.Advance(TimeSpan.FromDays(2));
        _game.RunFor(2);
        Assert.DoesNotContain(_game.Screen.TappableButtons, button => button.Name.StartsWith("sale", StringComparison.Ordinal));
    }

    /// <summary>A subscriber's diamonds, for example, are those of the day.</summary>
    [AvaloniaFact]
    public void What_the_player_is_owed_comes_after_the_sale()
    {
        // Both files are written before the launch, which reads them: an old enough player, and a
        // reward still unclaimed.
        _game.Host.Files.SaveObjectToFile(
            Path.Combine(_game.Host.PlayerFolder, "plthr"), new PlayerPlaythroughProgressVO { isFirstLaunch = false, firstOpenDate = "2026-01-01" });
        _game.Host.Files.SaveObjectToFile(Path.Combine(_game.Host.PlayerFolder, "bndrwrd"), new BindRewardProxyVO { hasUnclaimedBindReward = true });
        _game.LaunchAgain(settings: Settings).RunToLobby();
        // The reward's amount may not be on screen while the sale window is open, and shows up
        // after that is closed.
        Assert.DoesNotContain("50", _game.Screen.Texts);
        _game.Screen.Tap("sale/close");
        _game.RunFor(2);
        Assert.Contains("50", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void New_players_get_no_sale()
    {
        // Just under the seven days that sufficed in the first test.
        Open(daysHere: 6.9);
        Assert.False(EnterLobby());
    }

    private void Open(double daysHere)
    {
        _game.LaunchWithBooks(List(Book("ml1")), settings: Settings).RunToLobby();
        // The age is changed after the launch has already looked for sales, so TryActivateSale is
        // called again. It counts back from the server's time and is stored as a round-trip
        // string.
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.firstOpenDate =
            _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(-daysHere).ToString("O");
        _game.Facade.GetSale3xProxy().TryActivateSale();
        _game.RunFor(1);
    }

    /// <summary>
    /// The step is both first and last of the range, so no other lobby step runs. A window left
    /// open from before would also give true, so close it before calling again.
    /// </summary>
    private bool EnterLobby()
    {
        _game.Facade.GetLobbyEntryStepsProxy().Run(LobbyEntryStep.Sale3xWindow, LobbyEntryStep.Sale3xWindow);
        _game.RunFor(1);
        return _game.Host.Buttons.GetButtonById("sale/close") != null;
    }
}
