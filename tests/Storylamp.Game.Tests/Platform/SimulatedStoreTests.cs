/*
 * Plays purchases in the simulated store the way a player would, by tapping its buttons, and reads
 * back what the bank tells its delegate. Open creates a bank on a game's host and attaches an
 * Answers, which keeps each callback as a short text in the order heard. One test then opens a
 * second game over the first one's data, to see what a purchase leaves behind for the next start.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Platform;

public class SimulatedStoreTests
{
    private const string Product = StoreProducts.ApplicationId + ".4_99_dollars";

    /// <summary>
    /// Pending is the one row that outlives its game: the restore at the next start reports it as a
    /// success, with the payload given at purchase, and then completes. The other rows leave
    /// nothing but the completion.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("buy", "success payload", "restored")]
    [InlineData("cancel", "cancelled payload", "restored")]
    [InlineData("fail", "failed payload", "restored")]
    [InlineData("pending", "pending payload", "success payload, restored")]
    public void The_player_decides_how_a_purchase_ends_and_what_is_open_comes_at_the_next_start(
        string button, string now, string atNextStart)
    {
        using var game = new TestGame();
        var answers = new Answers();
        var bank = Open(game, answers);
        bank.PurchaseProduct(Product, "payload");
        game.RunFor(0.1);
        game.Screen.Tap("simulated_store/" + button);
        game.RunFor(0.1);
        Assert.Equal(now, answers.ToString());

        // Takes over the first game's Data, which is how a purchase left open there can turn up
        // here.
        using var next = new TestGame(game.Data);
        var later = new Answers();
        Open(next, later).RestorePurchases();
        next.RunFor(0.1);
        Assert.Equal(atNextStart, later.ToString());
    }

    [AvaloniaFact]
    public void Only_developers_can_make_a_payment_fail()
    {
        using var game = new TestGame();
        game.Screen.Update();
        SimulatedPlatform.Create(game.Host, isForPlayers: true).Bank.PurchaseProduct(Product, "");
        game.RunFor(0.1);
        Assert.Contains("$4.99", game.Screen.Texts);
        Assert.DoesNotContain(game.Screen.Texts, text => text is "Fail" or "Pending");
    }

    private static IStoreBank Open(TestGame game, IStoreBankDelegate answers)
    {
        // The value is dropped: the property is read only for what reading it does, before the
        // platform is created on the same host.
        _ = game.Screen;
        var bank = SimulatedPlatform.Create(game.Host).Bank;
        bank.Delegate = answers;
        return bank;
    }

    private sealed class Answers : IStoreBankDelegate
    {
        private readonly List<string> _heard = [];

        public override string ToString() => string.Join(", ", _heard);

        public void OnReceiveProductsResponse(QeltBankProductsResponse response) => _heard.Add("products");

        public void OnReceiveProductsError(QeltBankProductsResponse response) => _heard.Add("error");

        public void OnReceiveSuccessfulPurchase(QeltBankPurchaseResult purchase) => _heard.Add("success " + purchase.DeveloperPayload);

        public void OnReceiveFailedPurchase(QeltBankPurchaseResult purchase) => _heard.Add("failed " + purchase.DeveloperPayload);

        public void OnReceivePendingPurchase(QeltBankPurchaseResult purchase) => _heard.Add("pending " + purchase.DeveloperPayload);

        public void OnReceiveCancelledPurchase(QeltBankPurchaseResult purchase) => _heard.Add("cancelled " + purchase.DeveloperPayload);

        public void OnTransactionsRestoreCompleted() => _heard.Add("restored");

        public void OnSubscriptionManagerClosed() => _heard.Add("managed");
    }
}
