/*
 * Checks that a purchase is credited once, whichever of two conflicting states a player keeps.
 * Phone and tablet are signed in to one account, and the phone's `TestGame` also holds the server,
 * so faults and web payments are set through `_phone.Server` even when the tablet is the one that
 * chooses. A typical test makes the states differ with `Buy` or `EarnDiamonds`, answers the
 * question with `Choose`, and compares diamonds and purchase history with `AssertHas`. It then
 * lets the other device exchange its state and compares that one too.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

/// <summary>Whatever becomes of two states of one player, what was paid in either of them goes on, once.</summary>
public sealed class PaidProgressTests : IDisposable
{
    private const int Before = 140;
    /// <summary>
    /// This is what the pack in `Buy` holds and also what the web shop's payment is made out for,
    /// so one constant serves both kinds of purchase.
    /// </summary>
    private const int Pack = 20;
    /// <summary>
    /// The tablet earns this to make its state differ from the phone's; whether it is in the final
    /// sum shows whose state went on.
    /// </summary>
    private const int Gift = 5;

    /// <summary>
    /// With a reward of 0 for signing in, the sums can start from 140 on both devices. Payments are
    /// asked for every 5 seconds, well within the 20 that the tests let pass.
    /// </summary>
    private const string Settings = """
        {
          "remoteConfig": {
            "bind_reward": { "rewardDiamonds": 0, "rewardKeys": 0 },
            "top_ups_config": { "enabled": true, "timeBetweenUpdatesSeconds": 5 }
          }
        }
        """;

    /// <summary>
    /// The phone must be in the lobby before the constructor launches the tablet beside it.
    /// </summary>
    private readonly TestGame _phone = new TestGame().LaunchAgain(settings: Settings).ReachLobby();
    private readonly TestGame _tablet = new();

    public PaidProgressTests()
    {
        _phone.Play();
        _phone.SignIn("ada", "lamplight");
        _tablet.LaunchBeside(_phone).ReachLobby().SignIn("ada", "lamplight");
        _tablet.ReachLobby();
    }

    /// <summary>
    /// The tablet goes first, because the phone has the server that it is connected to.
    /// </summary>
    public void Dispose()
    {
        _tablet.Dispose();
        _phone.Dispose();
    }

    /// <summary>
    /// The phone's own state gives 140 + 20 = 160. The tablet's gives 140 + 5, and the phone's
    /// purchase is added to it: 165. A lost answer must change neither sum.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("local", false, Before + Pack)]
    [InlineData("local", true, Before + Pack)]
    [InlineData("server", false, Before + Pack + Gift)]
    [InlineData("server", true, Before + Pack + Gift)]
    public void A_purchase_here_survives_every_choice(string choice, bool losesAnswer, int diamonds)
    {
        PayWhileOtherGetsGift();
        Choose(_phone, choice, losesAnswer);
        AssertHas(_phone, diamonds);

        // The tablet chose nothing. It gets a small change to send, and must end with the same sum
        // and the same single purchase.
        _tablet.Announce(SynchronizationRequestConfig.Important());
        _tablet.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        _tablet.RunFor(20);
        AssertHas(_tablet, diamonds);
    }

    /// <summary>
    /// Here the tablet chooses and the purchase lies in the other state. Its own state gives 140 +
    /// 5 + 20 = 165, and the phone's 140 + 20 + 1 = 161, without the gift.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("local", false, Before + Pack + Gift)]
    [InlineData("local", true, Before + Pack + Gift)]
    [InlineData("server", false, Before + Pack + 1)]
    public void So_does_one_that_another_device_has_sent(string choice, bool losesAnswer, int diamonds)
    {
        Buy(_phone);
        _phone.Screen.Tap("simulated_store/buy");
        // This one diamond marks the phone's state, so that the sum tells it from the tablet's.
        _phone.EarnDiamonds(1);
        _phone.RunFor(5);
        _tablet.EarnDiamonds(Gift);
        Choose(_tablet, choice, losesAnswer);
        AssertHas(_tablet, diamonds);

        _phone.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        _phone.Announce(SynchronizationRequestConfig.Important());
        _phone.RunFor(20);
        AssertHas(_phone, diamonds);
    }

    /// <summary>
    /// The sums are those of a purchase in the game, 160 or 165, although the server goes on
    /// reporting the payment while the question is settled.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("local", false, Before + Pack)]
    [InlineData("local", true, Before + Pack)]
    [InlineData("server", false, Before + Pack + Gift)]
    [InlineData("server", true, Before + Pack + Gift)]
    public void So_does_a_payment_in_the_web_shop_of_which_the_server_still_tells(string choice, bool losesAnswer, int diamonds)
    {
        _tablet.EarnDiamonds(Gift);
        _tablet.RunFor(2);
        // While this call fails, the payment stays open on the server and is reported again, so
        // the game itself must know that it has credited it.
        _phone.Server.Faults.Add(new FaultSettings { Method = "consumePayment", Status = 500 });
        _phone.Server.Payments.Add(
            _phone.Host.Device.UniqueIdentifier, "pack", $$"""{ "version": "1.0.0", "rewards": [{ "type": 0, "amount": {{Pack}} }] }""", cents: 199);
        Choose(_phone, choice, losesAnswer);
        _phone.Server.Faults.Clear();
        _phone.RunFor(20);
        AssertHas(_phone, diamonds);
        // 199 cents are 1.99; a payment counted twice would show here as 3.98.
        Assert.Equal(1.99, _phone.Facade.GetPlayerPlaythroughProgressProxy().GetTotalMoneySpent(), 2);
        // Once the fault is gone, the payment must also be closed on the server, or it would be
        // reported for ever.
        Assert.Empty(_phone.Server.Payments.FindOpen(_phone.Host.Device.UniqueIdentifier));

        _tablet.Announce(SynchronizationRequestConfig.Important());
        _tablet.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        _tablet.RunFor(20);
        AssertHas(_tablet, diamonds);
    }

    [AvaloniaFact]
    public void Nobody_pays_for_what_another_device_has_bought_already()
    {
        Buy(_phone);
        _phone.Screen.Tap("simulated_store/buy");
        _phone.RunFor(5);
        // The tablet has not yet heard of the phone's purchase when its player taps the same
        // price. The store must not open, and the tablet gets the 20 diamonds already paid for.
        Buy(_tablet);
        _tablet.RunFor(20);
        Assert.Null(_tablet.Host.Buttons.GetButtonById("simulated_store/buy"));
        Assert.False(_tablet.Facade.GetPurchaseHelperProxy().IsPurchaseInProgress());
        AssertHas(_tablet, Before + Pack);
    }

    /// <summary>The store of each device knows only what was bought there.</summary>
    [AvaloniaFact]
    public void A_subscription_runs_on_all_devices_of_the_player_for_as_long_as_it_is_paid()
    {
        _phone.Facade.GetPremiumSubscriptionProxy().BuySubscription(OfferWindow.Settings);
        _phone.RunFor(1);
        _phone.Screen.Tap("simulated_store/buy");
        _phone.RunFor(5);
        // This device signs in after the purchase, while the tablet was signed in before it, so
        // both ways of learning about the subscription are tried.
        using var newDevice = new TestGame();
        newDevice.LaunchBeside(_phone).ReachLobby().SignIn("ada", "lamplight");
        newDevice.RunFor(20);
        _tablet.EarnDiamonds(Gift);
        _tablet.Announce(SynchronizationRequestConfig.Important());
        _tablet.RunFor(20);
        foreach (var game in (TestGame[])[newDevice, _tablet])
        {
            Assert.True(game.Facade.GetPremiumSubscriptionProxy().HasActiveSubscription());
            // Restoring asks the device's own store, which knows of no subscription. That must not
            // end the one bought on the phone.
            game.Facade.SendNotification(RestorePurchasesCommand.Name, false);
            game.RunFor(5);
            Assert.True(game.Facade.GetPremiumSubscriptionProxy().HasActiveSubscription());
        }
        // The clock of the phone moves too, since the subscription was bought there and the server
        // runs there. After 32 days the new device must again see days left, which it can learn
        // from the others and not from its own store.
        foreach (var game in (TestGame[])[_phone, newDevice])
            game.Clock.Advance(TimeSpan.FromDays(32));
        newDevice.Step();
        newDevice.RunUntil(() => newDevice.Facade.GetPremiumSubscriptionProxy().GetDaysLeft() > 0);
    }

    /// <summary>
    /// Each device adds 300 diamonds, 7 keys and 5 tickets. Both purchases count, so each ends with
    /// 600 more diamonds, 2 + 14 keys and 10 tickets.
    /// </summary>
    [AvaloniaFact]
    public void The_same_pack_that_was_paid_on_both_at_once_is_no_question_and_comes_twice()
    {
        Pay(_phone, "first");
        Pay(_tablet, "second");
        // The phone comes twice: it sends its purchase, the tablet adds its own, and the phone
        // then fetches the tablet's.
        foreach (var game in (TestGame[])[_phone, _tablet, _phone])
        {
            game.Facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed($"{Guid.NewGuid()}");
            game.Announce(SynchronizationRequestConfig.Important());
            // Looking every second also catches a question that shows up for a moment and goes
            // away by itself.
            for (var seconds = 0; seconds < 20; seconds++)
            {
                game.RunFor(1);
                Assert.DoesNotContain("Which story goes on?", game.Screen.Texts);
            }
        }
        foreach (var game in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal((Before + 600, 2 + 14, 10), (
                game.Diamonds(), game.Facade.GetPlayerMonetaryDataProxy().keys, game.Facade.GetEventTicketProxy().GetTicketsAmount(EventTicketType.ChoiceTicket)));
        }

        // The internal id is the length of the text, 5 for "first" and 6 for "second", so the two
        // purchases differ in it as well as in the transaction.
        static void Pay(TestGame game, string id) => game.Facade.SendNotification(QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
            StoreProducts.UniversalSorted[0].sku, null,
            new PurchaseExecutor { diamonds = 300, keys = 7, choiceTickets = 5, source = "bundle", internalId = id.Length }.ToJson(),
            new QeltBankTransaction(id, "")));
    }

    /// <summary>
    /// The price is tapped before or after the question appears, and settling takes no time or 15
    /// seconds. In each case the first tap leads to no payment, and a second one works as usual.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("local", false, 0)]
    [InlineData("local", false, 15)]
    [InlineData("local", true, 0)]
    [InlineData("server", false, 0)]
    [InlineData("server", false, 15)]
    [InlineData("server", true, 0)]
    public void Whoever_taps_a_price_and_is_asked_which_story_goes_on_taps_it_again(string choice, bool isAskedAlready, int secondsToSettle)
    {
        // A delay of 15 seconds ends within the 20 that `Choose` waits after the confirmation.
        _phone.Server.Faults.Add(new FaultSettings { Method = "resolveStateConflictWithFullState", DelaySeconds = secondsToSettle });
        _tablet.EarnDiamonds(Gift);
        _tablet.RunFor(2);
        _phone.EarnDiamonds(1);
        if (isAskedAlready)
            _phone.RunUntil(() => _phone.Screen.Texts.Contains("Which story goes on?"));
        Buy(_phone);
        Choose(_phone, choice, losesAnswer: false);
        // The interrupted purchase must leave neither an open store nor a message behind.
        Assert.Null(_phone.Host.Buttons.GetButtonById("simulated_store/buy"));
        Assert.False(_phone.Facade.GetCommonMessagePanelMediator().panel.IsVisible);

        Buy(_phone);
        _phone.Screen.Tap("simulated_store/buy");
        _phone.RunFor(1);
        // The phone's own diamond gives 161 and the tablet's gift 165; the pack is in both once.
        AssertHas(_phone, Before + Pack + (choice == "local" ? 1 : Gift));
    }

    [AvaloniaFact]
    public void That_the_shop_did_not_answer_concerns_nobody_in_another_story()
    {
        _phone.Server.Faults.Add(new FaultSettings { Method = "setPartialState", Status = 503 });
        Buy(_phone);
        _phone.RunUntil(() => _phone.Screen.Texts.Any(text => text.StartsWith("The shop doesn't answer", StringComparison.Ordinal)));
        // The fault goes before the states are made to differ, so the message about the shop is
        // already up when the question comes. Taking the tablet's story must close it.
        _phone.Server.Faults.Clear();
        _tablet.EarnDiamonds(Gift);
        _tablet.RunFor(2);
        _phone.EarnDiamonds(1);
        Choose(_phone, "server", losesAnswer: false);
        Assert.False(_phone.Facade.GetCommonMessagePanelMediator().panel.IsVisible);
    }

    /// <summary>
    /// Opens the store and stops there. The caller pays by tapping "simulated_store/buy", which
    /// lets a test put something between the two steps.
    /// </summary>
    private static void Buy(TestGame game)
    {
        var pack = game.Facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(StoreProducts.ApplicationId + ".20_diamonds", canUseMultiplier: true);
        game.Facade.SendNotification(InitializePaymentCommand.Name, pack);
        game.RunFor(1);
    }

    /// <summary>
    /// Answers the question on either device. With `losesAnswer` the server settles the conflict
    /// but the device does not hear of it, so it may ask once more.
    /// </summary>
    private void Choose(TestGame game, string choice, bool losesAnswer)
    {
        game.RunUntil(() => game.Screen.Texts.Contains("Which story goes on?"));
        if (losesAnswer)
            _phone.Server.Faults.Add(new FaultSettings { Method = "resolveStateConflictWithFullState", LosesAnswer = true });
        game.Screen.Tap("conflict/" + choice);
        game.RunFor(1);
        game.Screen.Tap("question/positive");
        game.RunFor(20);
        if (!losesAnswer)
            return;
        // This removes all faults, those that the test itself has set included.
        _phone.Server.Faults.Clear();
        game.RunFor(20);
        // Whoever has not got the story that they chose is asked again.
        if (game.Screen.Texts.Contains("Which story goes on?"))
            Choose(game, choice, losesAnswer: false);
    }

    /// <summary>
    /// The sum shows that the diamonds came once, and the single entry in the history that the
    /// purchase itself is neither lost nor doubled.
    /// </summary>
    private static void AssertHas(TestGame game, int diamonds)
    {
        Assert.Equal(diamonds, game.Diamonds());
        Assert.Single(game.Facade.GetPlayerMonetaryDataProxy().purchases.GetPurchaseHistory());
    }

    /// <summary>
    /// The order makes the conflict: the store opens on the phone, the tablet's gift reaches the
    /// server, and then the payment goes through on a state that is no longer the latest.
    /// </summary>
    private void PayWhileOtherGetsGift()
    {
        Buy(_phone);
        _tablet.EarnDiamonds(Gift);
        _tablet.RunFor(2);
        _phone.Screen.Tap("simulated_store/buy");
        _phone.RunFor(1);
    }
}
