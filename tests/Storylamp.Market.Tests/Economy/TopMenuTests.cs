using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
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

        Assert.Equal(["1", "123", "2:00:01"], game.Screen.Texts);
    }
}
