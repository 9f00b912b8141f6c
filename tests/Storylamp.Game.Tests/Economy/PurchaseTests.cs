/*
 * Buys a pack of diamonds in a launched game and lets the simulated store give each of its
 * answers. Launch brings the game past loading, Buy sends the payment command, and the test then
 * taps the answer and looks at the wallet, the open purchase and the texts on screen.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Tests.Startup;

namespace Storylamp.Game.Tests.Economy;

public sealed class PurchaseTests : IDisposable
{
    private const string Pack = StoreProducts.ApplicationId + ".20_diamonds";
    private const string PricePoint = StoreProducts.ApplicationId + ".1_99_dollars";

    private readonly TestGame _game = Launch(new TestGame());

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The wallet starts with 100 diamonds. Only "buy" adds the pack's 20, which makes 120, and
    /// only "pending" leaves the purchase open.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("buy", 120, false, null)]
    [InlineData("fail", 100, false, null)]
    [InlineData("cancel", 100, false, null)]
    [InlineData("pending", 100, true, "Please note")]
    public void A_purchase_ends_as_the_store_says(string answer, int diamonds, bool isOpen, string? title)
    {
        Buy(_game);
        Assert.Contains(_game.Screen.Texts, text => text == "$1.99");
        _game.Screen.Tap("simulated_store/" + answer);
        _game.RunFor(7);

        Assert.Equal(diamonds, Wallet.totalDiamonds);
        Assert.Equal(isOpen, _game.Facade.GetPurchaseHelperProxy().IsPurchaseInProgress());
        // With a null title both sides are false, so those rows pass without looking for any text.
        Assert.Equal(title != null, _game.Screen.Texts.Contains(title!));
    }

    private static TestGame Launch(TestGame game)
    {
        game.LaunchAgain();
        // The proxy does not exist from the beginning, so HasProxy is asked before its state is
        // read.
        game.RunUntil(() => game.Facade.HasProxy(CurrentGameStateProxy.Name) && !game.Facade.GetCurrentGameStateProxy().CheckState("Loading"));
        game.RunFor(2);
        return game;
    }

    private static void Buy(TestGame game)
    {
        var pack = game.Facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(Pack, canUseMultiplier: true)!;
        game.Facade.SendNotification(InitializePaymentCommand.Name, pack);
        game.RunFor(0.5);
    }
}
