/*
 * Plays the egg hunt from start to end: eggs that turn up, are caught or roll away, golden eggs
 * opened with a video, rewards at checkpoints, and the ways the event ends. Begin must come first
 * in the played tests, since it launches the game with the hunt configured, and WaitForEgg then
 * runs it until an egg is out. Eggs can be caught through the button, or added through the Event
 * proxy where only the count matters. A last group of cases checks the config alone, without a
 * game.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Records;
using Storylamp.Gallery;
using Storylamp.Game.Ads;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class EggHuntTests : IDisposable
{
    /// <summary>
    /// Checkpoints lie at 2, 4 and 6 eggs. Type 0 pays diamonds and type 1 keys, as the sums below
    /// show. An egg comes 60 to 61 seconds after the wait begins and stays for 10, and the waiting
    /// times in the tests are chosen to fit.
    /// </summary>
    private const string Hunt = """
        "checkpoints": [2, 4, 6], "visibleSeconds": 10, "minFrequency": 60, "maxFrequency": 61, "qteAdDiamondsAmount": 50, "checkpointRewards": [
          { "rewards": [{ "type": 0, "amount": 5 }, { "type": 5, "amount": 1 }] }, { "rewards": [{ "type": 1, "amount": 3 }] },
          { "rewards": [{ "type": 0, "amount": 30 }] }]
        """;

    private readonly TestGame _game = new();

    private EasterOfferProxy Event => _game.Facade.GetEasterOfferProxy();

    private int Eggs => Event.proxyData.easterEggsCollected;

    private int Diamonds => _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    /// <summary>
    /// Looks at the button on screen, whereas Event.Eggs.IsEggThere asks the event itself.
    /// </summary>
    private bool IsEggShown => _game.Host.Buttons.GetButtonById("egg/catch") != null;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void An_egg_turns_up_is_caught_and_enough_of_them_make_a_reward()
    {
        Begin();
        Assert.Contains("0/6", _game.Screen.Texts);
        _game.Screen.Tap("egg_hunt/confirm");
        for (var egg = 0; egg < 2; egg++)
        {
            Assert.False(IsEggShown);
            WaitForEgg();
            _game.Screen.Tap("egg/catch");
            _game.RunFor(1);
        }
        // Two eggs reach the first checkpoint; collecting its reward adds 5 diamonds to the 100 at
        // the start.
        Assert.Equal((2, true), (Eggs, Event.RewardAvailable));
        _game.Screen.Tap("egg_hunt_icon/open");
        _game.RunFor(1);
        _game.Screen.Tap("egg_hunt/collect");
        Assert.Equal((105, false), (Diamonds, Event.RewardAvailable));
    }

    [AvaloniaFact]
    public void An_egg_that_is_not_caught_rolls_away_and_the_other_icons_come_back()
    {
        Begin();
        _game.Screen.Tap("egg_hunt/confirm");
        WaitForEgg();
        // While an egg is out, the hunt's own icon makes room for it.
        Assert.Null(_game.Host.Buttons.GetButtonById("egg_hunt_icon/open"));
        // The egg is visible for 10 seconds, so 11 are enough for it to leave uncaught.
        _game.RunFor(11);
        Assert.False(IsEggShown);
        Assert.NotNull(_game.Host.Buttons.GetButtonById("egg_hunt_icon/open"));
        Assert.Equal(0, Eggs);
    }

    [AvaloniaFact]
    public void No_egg_stays_or_comes_over_a_loading_screen()
    {
        Begin();
        WaitForEgg();
        _game.Facade.SendNotification(ActivePromotionsPanelMediator.ShowLockedSequence, new ActivePromotionDataVO { promotionId = "Loading" });
        _game.Facade.SendNotification(CommonLoadingWindowMediator.LoadscreenShown);
        // Longer than the 61 seconds an egg may take at most, so one would have come in this time
        // if the loading screen didn't hold it back.
        _game.RunFor(65);
        Assert.False(IsEggShown || Event.Eggs.IsEggThere);
        _game.Facade.SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, true);
        _game.Facade.SendNotification(CommonLoadingWindowMediator.LoadscreenHidden);
        _game.RunFor(30);
        Assert.NotNull(_game.Host.Buttons.GetButtonById("egg_hunt_icon/open"));
        WaitForEgg();
    }

    /// <summary>
    /// A watched video brings the egg and 50 diamonds. If no video can be played, the player still
    /// gets the egg but no diamonds, and whoever skips it gets neither.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(VideoAdResult.REWARDED, 1, 150)]
    [InlineData(VideoAdResult.ERROR, 1, 100)]
    [InlineData(VideoAdResult.UNAVAILABLE, 1, 100)]
    [InlineData(VideoAdResult.SKIPPED, 0, 100)]
    public void A_golden_egg_is_opened_with_a_video(VideoAdResult result, int eggs, int diamonds)
    {
        // A probability above 1 makes every egg a golden one, whatever is drawn.
        Begin(more: """, "adProbability": 1.1""");
        _game.Facade.Replace(new DecidedVideo(result, _game.Facade));
        WaitForEgg();
        Event.Eggs.Catch();
        // A second catch of the same egg must not count, so the expected number stays at 1 at
        // most.
        Event.Eggs.Catch();
        Assert.Equal((eggs, diamonds), (Eggs, Diamonds));
        // However the video ended, the next egg must still come.
        WaitForEgg();
    }

    [AvaloniaFact]
    public void The_last_reward_ends_the_hunt_and_leaves_nothing_behind()
    {
        Begin();
        // Six eggs reach all three checkpoints at once, so no more can be added while the rewards
        // wait.
        Event.AddEggs(6);
        Assert.False(Event.CanAddMoreEggs);
        Event.CollectReward();
        Event.CollectReward();
        // So far just the 5 diamonds of the first checkpoint have come and the event goes on.
        // After the next two calls the last 30 are there too, 100 + 5 + 30 = 135, and it is over.
        Assert.Equal((105, true), (Diamonds, Event.IsActive));
        Event.CollectReward();
        Event.CollectReward();
        _game.RunFor(2);
        Assert.Equal((135, false), (Diamonds, Event.IsActive));
        AssertNothingIsLeft();
        // Going through the lobby step again must not start a finished hunt anew.
        _game.Run(() => new EasterInLobby(Event, _game.Facade).Run());
        Assert.False(Event.IsActive);
    }

    [AvaloniaFact]
    public void When_the_time_is_over_what_was_reached_is_given_silently_and_a_video_still_counts()
    {
        Begin();
        // Three eggs pass the checkpoint at 2, and its reward is left uncollected on purpose.
        Event.AddEggs(3);
        _game.Clock.Advance(TimeSpan.FromDays(3));
        _game.Step();
        _game.RunFor(1);
        Assert.Equal((105, 2, false), (Diamonds, _game.Facade.GetPlayerMonetaryDataProxy().keys, Event.IsActive));
        AssertNothingIsLeft();
        // Stands for a video that ends after the event. The fourth egg reaches the checkpoint at
        // 4, so its 3 keys are paid without collecting: 2 + 3 = 5.
        Event.AddEggs(1);
        Assert.Equal(5, _game.Facade.GetPlayerMonetaryDataProxy().keys);
    }

    /// <summary>
    /// In turn: no checkpoints, checkpoints that fall, fewer rewards than checkpoints, a missing
    /// reward, a negative amount, and a billion keys for a video.
    /// </summary>
    [Theory]
    [InlineData("""{ "visibleSeconds": 5 }""")]
    [InlineData("""{ "visibleSeconds": 5, "checkpoints": [3, 2], "checkpointRewards": [{}, {}] }""")]
    [InlineData("""{ "visibleSeconds": 5, "checkpoints": [3, 5], "checkpointRewards": [{}] }""")]
    [InlineData("""{ "visibleSeconds": 5, "checkpoints": [3], "checkpointRewards": [null] }""")]
    [InlineData("""{ "visibleSeconds": 5, "checkpoints": [3], "checkpointRewards": [{ "rewards": [{ "type": 0, "amount": -5 }] }] }""")]
    [InlineData("""{ "visibleSeconds": 5, "checkpoints": [3], "checkpointRewards": [{ "rewards": [{ "amount": 5 }] }], "qteAdKeysAmount": 1000000000 }""")]
    public void A_hunt_that_could_not_be_played_is_refused(string config) => Assert.False(new RecordCheck(_ => { }).Check(config.FromJson<EasterConfig>()));

    /// <summary>
    /// The extra text is put straight after the hunt's JSON, so it must begin with a comma.
    /// </summary>
    private void Begin(string more = "")
    {
        var settings = $$"""{ "messages": [{ "type": "easter", "id": "e", "from": "today", "to": "today+2d", "payload": { {{Hunt}} {{more}} } }] }""";
        _game.LaunchAgain(settings: settings).RunToLobby();
        _game.RunFor(1);
        Assert.True(Event.IsActive);
    }

    private void WaitForEgg()
    {
        // The limit lies above the longest wait of 61 seconds; the further second lets the button
        // appear.
        _game.RunUntil(() => Event.Eggs.IsEggThere, withinSeconds: 70);
        _game.RunFor(1);
        Assert.True(IsEggShown);
    }

    private void AssertNothingIsLeft() => Assert.DoesNotContain(
        _game.Host.Canvas.uiRoot.Children, child => child is UIEasterOfferWindow or UIEasterQuickTimeEventButton or UIEasterOfferPromoIcon);
}
