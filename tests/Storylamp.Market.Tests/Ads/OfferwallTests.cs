/*
 * Checks that what a player earns on the offerwall becomes diamonds exactly once. The first test
 * goes through the shop and the simulated wall; the others put a ScriptedOfferwall behind an
 * OfferwallMediator. That script keeps a spending open until FinishSpending is called, so a test
 * can change the balance, or start a second game, in the middle of it. The wallet starts with 100
 * diamonds, which the expected totals include.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery;
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Ads;

public sealed class OfferwallTests
{
    [AvaloniaFact]
    public void What_the_player_earns_on_the_wall_becomes_diamonds()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        game.RunFor(1);
        game.Screen.Tap("shop/offerwall/open");
        game.RunFor(0.5);
        game.Screen.Tap("simulated_offerwall/task1");
        game.Screen.Tap("simulated_offerwall/task3");
        game.Screen.Tap("simulated_offerwall/task3");
        game.Screen.Tap("simulated_offerwall/back");
        game.RunFor(5);
        Assert.Equal(104, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Contains("104", game.Screen.Texts);
    }

    [Fact]
    public void Each_diamond_is_credited_once_however_often_the_balance_is_asked_for()
    {
        using var game = new TestGame();
        game.WithEconomy();
        var wall = new ScriptedOfferwall { Balance = 25 };
        game.Facade.Replace(new OfferwallMediator(wall, game.Facade));
        game.Facade.GetOfferwallMediator().Initialize();
        game.RunFor(6);
        // The first attempt to connect fails by design, so 2 means one failure, one success and no
        // further attempts within the 6 seconds.
        Assert.Equal(2, wall.Connections);

        // 15 more are earned, and the player comes back, while the 25 are being spent.
        wall.Balance += 15;
        // The balance now reads 40 while 25 of it are still being spent, so crediting what it says
        // at this moment would pay the 25 twice.
        game.Facade.SendNotification(ApplicationEvents.FocusChanged, true);
        wall.FinishSpending();
        game.RunFor(0.1);
        // The first spending pays 100 + 25 = 125 and leaves 15 on the wall. Those need a spending
        // of their own, which ends with the next FinishSpending and gives 140.
        Assert.Equal(125, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        wall.FinishSpending();
        game.RunFor(0.1);
        Assert.Equal((140, 0), (game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds, wall.Balance));
    }

    /// <summary>
    /// With 0 or 10 the balance is below the 25 that were being spent, so that spending has gone
    /// through and its diamonds are still owed. What is left counts as new: 100 + 25 + 10 = 135.
    /// </summary>
    [Theory]
    [InlineData(25, 125)] // Nothing was spent yet.
    [InlineData(0, 125)]
    [InlineData(10, 135)] // Earned since.
    public void A_game_that_ends_while_the_balance_is_spent_credits_it_at_the_next_start(int balance, int diamonds)
    {
        using var killed = new TestGame();
        killed.WithEconomy();
        var wall = new ScriptedOfferwall { Balance = 25 };
        killed.Facade.Replace(new OfferwallMediator(wall, killed.Facade));
        killed.Facade.GetOfferwallMediator().Initialize();
        killed.RunFor(6);

        // The second game gets the data of the first, which has not been disposed, so the open
        // spending must already be stored without an orderly end.
        using var game = new TestGame(killed.Data);
        game.WithEconomy();
        wall = new ScriptedOfferwall { Balance = balance };
        game.Facade.Replace(new OfferwallMediator(wall, game.Facade));
        game.Facade.GetOfferwallMediator().Initialize();
        game.RunFor(6);
        wall.FinishSpending();
        game.RunFor(0.1);
        Assert.Equal((diamonds, 0), (game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds, wall.Balance));
    }

    private sealed class ScriptedOfferwall : IOfferwall
    {
        private TaskCompletionSource _spending = new();

        public event Action? ContentReady { add { } remove { } }

        public event Action? ContentDismissed { add { } remove { } }

        public int Balance { get; set; }

        public int Connections { get; private set; }

        public bool IsConnected { get; private set; }

        public bool IsContentReady => false;

        public void SetConsent(bool hasAccepted)
        {
        }

        public Task Connect()
        {
            // Counts first, then compares: call 1 fails, call 2 connects, and a third would fail
            // again.
            IsConnected = ++Connections == 2;
            return IsConnected ? Task.CompletedTask : Task.FromException(new IOException("not now"));
        }

        public void RequestContent()
        {
        }

        public void ShowContent(int factor)
        {
        }

        public Task<int> GetBalance() => Task.FromResult(Balance);

        public async Task Spend(int amount)
        {
            // Waits on the source that is current at the time of the call. The balance falls only
            // afterwards, so GetBalance tells the full amount while a spending is open.
            await _spending.Task;
            Balance -= amount;
        }

        public void FinishSpending()
        {
            var spending = _spending;
            // Replaced before the old source completes, because SetResult may run the waiting code
            // at once, and a Spend started from there must wait for the next call.
            _spending = new TaskCompletionSource();
            spending.SetResult();
        }
    }
}
