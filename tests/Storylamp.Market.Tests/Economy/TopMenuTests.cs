/*
 * Shows the top menu on a headless screen, changes the wallet or the tickets behind it, and reads
 * the texts that the bar then displays. The tests change only the records after that, and the bar
 * has to follow by itself.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Gallery;

namespace Storylamp.Game.Tests.Economy;

public sealed class TopMenuTests
{
    [AvaloniaFact]
    public void The_bar_follows_the_wallet_and_counts_down_to_the_next_key()
    {
        using var game = new TestGame().WithEconomy();
        game.Screen.Update();
        game.Run(() => PreparedEconomy.ShowTopMenu(game.Facade));
        var wallet = game.Facade.GetPlayerMonetaryDataProxy();
        wallet.AddDiamonds(23, "test", AddCurrencyObjectId.Ignored);
        wallet.ConsumeOneKey(ConsumeCurrencyObjectId.Chapter, out _);

        // The wallet starts with 100 diamonds and 2 keys: one key spent leaves 1, and 100 + 23
        // makes 123.
        Assert.Equal(["1", "123", "2:00:01"], game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Tickets_stay_hidden_while_the_wallet_changes_and_come_back_with_their_number()
    {
        using var game = new TestGame().WithEconomy();
        game.Screen.Update();
        game.Run(() => PreparedEconomy.ShowTopMenu(game.Facade));
        var bar = game.Facade.GetTopMenuPanelMediator();
        bar.SetTicketsActive(false);
        game.Facade.GetEventTicketProxy().AddTickets(EventTicketType.OutfitTicket, 7, "test", AddCurrencyObjectId.Ignored);
        game.RunFor(1);
        Assert.DoesNotContain("7", game.Screen.Texts);
        bar.SetTicketsActive(true);
        game.RunFor(1);
        Assert.Contains("7", game.Screen.Texts);
    }
}
