/*
 * Follows the progress offer from its first showing through purchase and chapter counting to the
 * last collected reward, including purchases that arrive late. The constructor launches a game
 * whose broadcast carries the sample offer. ReturnFromChapter then imitates coming back to the
 * lobby from a book, which is what starts the offer, and the tests go on through taps or direct
 * calls to the proxy. Diamonds and Offer are read afresh from the game at each use.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using static Storylamp.Game.LiveOps.Offers.ProgressOfferProxy.CheckpointState;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class ProgressOfferTests : IDisposable
{
    private readonly TestGame _game = new();

    public ProgressOfferTests()
    {
        _game.LaunchAgain(settings:
            $$"""{ "broadcasts": [{ "type": "progress_offer", "id": "progress-1", "payload": {{OfferSamples.ProgressOffer.ToJson()}} }] }""").RunToLobby();
    }

    private ProgressOfferProxy Offer => _game.Facade.GetProgressOfferProxy();

    private int Diamonds => _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Chapters_read_after_the_purchase_bring_diamonds_until_the_last_reward_is_collected()
    {
        // One chapter read is too few for the offer to start, two are enough.
        ReturnFromChapter(chaptersRead: 1);
        Assert.False(Offer.isActive);
        ReturnFromChapter(chaptersRead: 2);
        // A chapter counted before the purchase; the first checkpoint must still be in progress
        // afterwards.
        Offer.TryToIncreaseChaptersCounter();
        Tap("subscription_offer/close", "progress_offer/buy", "simulated_store/buy", "purchase_result/collect");
        // 100 diamonds from the start and 50 for buying.
        Assert.Equal(150, Diamonds);
        Assert.Equal([IsInProgress, Inactive, Inactive], Offer.GetCheckpointStates());

        for (var i = 0; i < 5; i++)
            Offer.TryToIncreaseChaptersCounter();
        Assert.Equal([CanBeCollected, CanBeCollected, IsInProgress], Offer.GetCheckpointStates());
        // Checkpoints may be collected in any order. The repeated call pays nothing, nor does
        // checkpoint 2, which is still in progress, so the three calls add just 50.
        Offer.CollectCheckpoint(1);
        Offer.CollectCheckpoint(1);
        Offer.CollectCheckpoint(2);
        Assert.Equal(200, Diamonds);
        for (var i = 0; i < 4; i++)
            Offer.TryToIncreaseChaptersCounter();
        Offer.CollectCheckpoint(0);
        Offer.CollectCheckpoint(2);
        // The two remaining rewards add 110, and collecting the last one ends the offer.
        Assert.Equal((310, false), (Diamonds, Offer.isActive));
    }

    [AvaloniaFact]
    public void The_offer_shows_itself_once_in_two_days_and_does_not_end_while_the_player_looks()
    {
        ReturnFromChapter(chaptersRead: 2);
        // Moving the activation back makes the offer's time run out at once, but its open window
        // holds it active until it is closed.
        Offer.proxyData.activationDate = Offer.proxyData.activationDate.AddHours(-48);
        _game.RunFor(2);
        Assert.True(Offer.isActive);
        Tap("progress_offer/close");
        Assert.False(Offer.isActive);
        // A new start is refused here because the cooldown of the window, checked below, is still
        // running.
        Offer.RefreshActivation();
        Assert.False(Offer.isActive);
        Assert.True(Offer.CheckIfWindowCooldownIsInProgress());
    }

    [AvaloniaFact]
    public void A_purchase_that_arrives_where_the_offer_never_was_starts_none_without_rewards()
    {
        // The executor has no payload and no offer has run, so there are no rewards to give. The
        // later normal start must not inherit a bought state from it.
        Offer.OnOfferBought(new PurchaseExecutor());
        Assert.False(Offer.isActive);
        ReturnFromChapter(chaptersRead: 2);
        Assert.Equal((true, false), (Offer.isActive, Offer.isBought));
    }

    [AvaloniaFact]
    public void An_earlier_offer_that_was_paid_takes_the_place_of_the_one_that_runs()
    {
        ReturnFromChapter(chaptersRead: 2);
        var earlier = new ProgressOfferPurchase
        {
            broadcastId = "progress-0", config = new() { diamondsForBuying = 5, checkpoints = [new() { chaptersRequired = 1, diamondsReward = 7 }] },
        };
        // The payload carries the whole earlier offer, so it can be restored although its
        // broadcast is not in the settings.
        var late = new PurchaseExecutor { payload = earlier.ToJson() };
        Offer.OnOfferBought(late);
        Offer.TryToIncreaseChaptersCounter();
        Offer.CollectCheckpoint(0);
        // 100 + 7: the unpaid running offer gave way to the earlier one, whose single checkpoint
        // needs one chapter. The 5 for buying are not paid by OnOfferBought.
        Assert.Equal((107, false), (Diamonds, Offer.isActive));

        ReturnFromChapter(chaptersRead: 3);
        Assert.Equal((true, false, 3), (Offer.isActive, Offer.isBought, Offer.config.checkpoints.Length));
        Offer.OnOfferBought(new PurchaseExecutor());
        // Now the running offer is itself paid and may not be replaced. The earlier one pays its 7
        // at once (107 + 7 = 114), and the three checkpoints stay.
        Offer.OnOfferBought(late);
        Assert.Equal((114, 3), (Diamonds, Offer.config.checkpoints.Length));
    }

    /// <summary>
    /// Sets the total of chapters rather than adding to it. The source has to be Book before the
    /// command is sent, as the command then sees a return from reading and not a launch.
    /// </summary>
    private void ReturnFromChapter(int chaptersRead)
    {
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = chaptersRead;
        _game.Facade.GetLobbySourceProxy().currentSource = LobbySourceProxy.Source.Book;
        _game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
        _game.RunFor(2);
    }

    private void Tap(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            _game.Screen.Tap(button);
            _game.RunFor(1.5);
        }
    }
}
