/*
 * Checks the wheel of fortune on two levels. The plain facts work on its proxy: odds, choice of
 * prizes, refused settings and paid spins, with Start giving a game its configuration and Activate
 * making it look like a later session. The Avalonia tests go through lobby, shop and simulated
 * store, where the waits must outlast the animations. Saved data is handed from one game to the
 * next wherever a test needs a second start, because the wheel does not come with the first.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Records;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Analytics;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class WheelTests
{
    /// <summary>
    /// On spin 0 the weights are 0, 10, 0 and 30, together 40. A chance of 0.25 gives 10, which
    /// still belongs to sector 1, while 0.26 gives 10.4 and falls to sector 3. A chance of 0 skips
    /// the weightless sector 0. On spin 1 the weights are 30 and 10, so 10.4 stays in sector 1;
    /// spin 7 lies past the end of the lists and gives the same.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 0.25, 1)]
    [InlineData(0, 0.26, 3)]
    [InlineData(0, 1, 3)]
    [InlineData(1, 0.26, 1)]
    [InlineData(7, 0.26, 1)]
    public void The_odds_may_change_with_each_spin_and_what_has_none_never_wins(int spin, double chance, int sector)
    {
        var wheel = new WofWheel { sectors = [Sector(0), Sector(10, 30), Sector(0), Sector(30, 10)] };
        Assert.Equal(sector, wheel.FindSector(spin, chance));
    }

    [Fact]
    public void It_comes_with_the_second_start_and_has_other_prizes_for_those_who_have_read_more()
    {
        var config = LoadSample();
        // The right side is read before the assignment, so both entries come from the sample's own
        // first wheel: reversed for up to 5 chapters, unchanged for those who have read more.
        config.freeWheels = [new() { levelsUpTo = 5, sectors = [.. config.freeWheels[0].sectors.Reverse()] }, config.freeWheels[0]];
        using var game = Start(config);
        Assert.False(Wheel(game).TryActivate());
        // Trying again does not make a second start; only a new game over the same data does.
        Assert.False(Wheel(game).TryActivate());

        using var next = Start(config, game.Data);
        Assert.True(Wheel(next).TryActivate());
        Assert.Equal(3, Wheel(next).GetPrizes().Free[0].amount);
        // The wheel is chosen when the prizes are asked for, so the sixth chapter changes them
        // without a restart.
        next.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 6;
        Assert.Equal(2, Wheel(next).GetPrizes().Free[0].amount);
    }

    [Fact]
    public void What_does_not_fit_the_wheel_or_would_not_be_paid_is_refused()
    {
        var config = LoadSample();
        // One unfit prize on the paid wheel is enough to refuse the whole configuration: the free
        // wheel does not turn either and answers -1. Activate rules out that the wheel is missing
        // merely because this is the first session.
        config.paidWheels[0].sectors[3].prize = new(PurchaseItemVO.Type.OutfitTickets, 1);
        using var game = Activate(Start(config));
        Assert.False(Wheel(game).IsActive());
        Assert.Single(game.Log, line => line.StartsWith("Error [Remote config] wheel_of_fortune_config: "));
        Assert.Equal(-1, Wheel(game).SpinTheFreeWheelOfFortune());
    }

    [Fact]
    public void Spins_bought_before_the_lobby_was_there_all_wait_for_the_player_even_if_the_wheel_is_taken_away()
    {
        using var game = Activate(Start(LoadSample()));
        using var next = Start(LoadSample(), game.Data);
        // Puts the player, with 4 chapters, past the range of the first paid wheel. The spins that
        // were paid for must still bring a prize.
        Wheel(next).proxyData.config!.paidWheels[0].levelsUpTo = 3;
        next.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 4;
        // Two purchases with different ids count as two spins, although no lobby is there to show
        // them.
        Wheel(next).SetPaidSpinAvailable(new PurchaseExecutor { internalId = 1 });
        Wheel(next).SetPaidSpinAvailable(new PurchaseExecutor { internalId = 2 });
        next.Facade.GetRemoteConfigControllerMediator().SetOverride(WheelOfFortuneProxy.ConfigKey, "");
        // With its configuration overridden, the wheel stays active only as long as paid spins
        // wait. Two spins land on one of eight sectors, the third answers -1, and then the wheel
        // is gone.
        Assert.True(Activate(next).Facade.GetWheelOfFortuneProxy().IsActive());
        Assert.InRange(Wheel(next).SpinThePaidWheelOfFortune(), 0, 7);
        Assert.InRange(Wheel(next).SpinThePaidWheelOfFortune(), 0, 7);
        Assert.Equal(-1, Wheel(next).SpinThePaidWheelOfFortune());
        Assert.Equal(2, Wheel(next).proxyData.paidSpinCount);
        Assert.False(Activate(next).Facade.GetWheelOfFortuneProxy().IsActive());
    }

    [AvaloniaFact]
    public void A_waiting_spin_opens_the_shop_and_after_the_free_one_more_can_be_bought()
    {
        using var first = new TestGame().StartInLobby();
        using var game = new TestGame(first.Data);
        game.LaunchAgain(settings: $$"""{ "remoteConfig": { "{{WheelOfFortuneProxy.ConfigKey}}": {{RecordJson.Write(LoadSample())}} } }""").RunToLobby();
        // The widget comes some time after the lobby, so the test waits for its button instead of
        // a fixed time.
        game.RunUntil(() => game.Host.Buttons.GetButtonById("shop/wheel_widget/open") != null);
        game.RunFor(1);
        game.Screen.Tap("shop/wheel_widget/open");
        Spin(game, "wheel/free/spin");
        Assert.Contains("Spin for $1.99", game.Screen.Texts);

        game.Screen.Tap("wheel/paid/spin");
        game.RunFor(2);
        game.Screen.Tap("simulated_store/buy");
        game.RunFor(3);
        // Read after the purchase, so that only the prize of the spin can raise it.
        var before = Worth(game);
        Spin(game, "wheel/paid/spin");
        Assert.True(Worth(game) > before);
        game.Screen.Tap("wheel/close");
    }

    [AvaloniaFact]
    public void It_offers_a_spin_once_a_day_and_says_when_one_is_paid_for()
    {
        const string Free = "Free once a day, and there is always something on it.";
        const string Paid = "Your golden spin is paid for and waits for you.";
        using var first = new TestGame().StartInLobby();
        // The third start is a day later, so a free spin is due again, but only the hint about the
        // paid one may show. SingleOrDefault would throw if both were on the screen.
        foreach (var (day, hint) in new[] { (0, Free), (0, (string?)null), (1, Paid) })
        {
            using var game = new TestGame(first.Data);
            game.Host.Clock.Offset = TimeSpan.FromDays(day);
            game.LaunchAgain(settings: $$"""{ "remoteConfig": { "{{WheelOfFortuneProxy.ConfigKey}}": {{RecordJson.Write(LoadSample())}} } }""").RunToLobby();
            game.RunFor(5);
            Assert.Equal(hint, game.Screen.Texts.SingleOrDefault(text => text is Free or Paid));
            if (hint == null)
                Wheel(game).SetPaidSpinAvailable(new PurchaseExecutor { internalId = 1 });
        }
    }

    [AvaloniaFact]
    public void The_offer_for_which_the_shop_opens_stays_in_sight()
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => EconomyScenes.ShopWithOffers(game.Facade));
        game.RunFor(4);
        Assert.Contains("Offer 2", game.Screen.Texts);
        game.Facade.GetUIShopWindowMediator().SwitchCarouselToOffer("SampleShopOffer0", instant: true);
        // After four seconds the carousel showed Offer 2 by itself. Seven more without a change
        // show that it stays where it was sent. The ids count from 0 and the texts from 1.
        game.RunFor(7);
        Assert.Contains("Offer 1", game.Screen.Texts);
    }

    [AvaloniaTheory]
    [InlineData(false, new[] { CommonMessagePanelMediator.Name, CommonMessagePanelMediator.Name, UIShopWindowMediator.Name })]
    [InlineData(true, new[] { CommonMessagePanelMediator.Name })]
    public void A_waiting_spin_has_its_turn_after_what_else_wants_to_be_seen(bool isCalm, string[] windows)
    {
        using var first = new TestGame().StartInLobby();
        using var game = new TestGame(first.Data);
        // The flag goes through RecordJson because a C# bool would be inserted as "True", which is
        // not JSON.
        game.LaunchAgain(settings: $$"""
            { "remoteConfig": { "calm_lobby": {{RecordJson.Write(isCalm)}}, "{{WheelOfFortuneProxy.ConfigKey}}": {{RecordJson.Write(LoadSample())}} } }
            """);
        // The steps can be joined only once the proxies exist, and must be joined before the lobby
        // comes and goes through them.
        game.RunUntil(() => game.Facade.HasProxy(SessionDurationProxy.Name));
        foreach (var step in new[] { AfterShowingStep.Easter, AfterShowingStep.TargetBundles })
        {
            game.Facade.GetAfterShowingStepsProxy().Join(step, _ => game.Facade.GetAfterShowingStepsProxy().ShowInTurn(
                () => game.Facade.GetCommonMessagePanelMediator().ShowMessageWithTitle("Words", "Title", isCloseButtonActive: true)));
        }
        game.RunToLobby();
        List<string> opened = [];
        // Waits before each look so that the next window can open after the last was closed, and
        // ends when none is left. A calm lobby shows one window and leaves out the rest, the shop
        // included.
        for (game.RunFor(2); game.Facade.GetCurrentClosableWindowStackProxy().GetTopStackWindow() is { } window; game.RunFor(2))
        {
            opened.Add(window.mediatorName);
            window.Close();
        }
        Assert.Equal(windows, opened);
    }

    [AvaloniaFact]
    public void A_lobby_that_goes_while_the_wheel_turns_leaves_nothing_behind()
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => WheelScenes.Wheel(game.Facade));
        game.RunFor(1);
        game.Screen.Tap("wheel/free/spin");
        game.RunFor(1);
        game.Facade.SendNotification(UnloadLobbyCommand.UnloadLobby);
        // The lobby went one second into the turn. Twelve more are longer than a spin needs, so a
        // prize window would have appeared by now.
        game.RunFor(12);
        Assert.False(game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
        Assert.DoesNotContain("Collect", game.Screen.Texts);
    }

    /// <summary>
    /// Eleven seconds let the wheel come to rest, since the claim button is needed next; the last
    /// four let the prize arrive before the caller counts it.
    /// </summary>
    private static void Spin(TestGame game, string button)
    {
        game.RunFor(1);
        game.Screen.Tap(button);
        game.RunFor(11);
        game.Screen.Tap("wheel/claim");
        game.RunFor(4);
    }

    /// <summary>
    /// A prize may be diamonds or keys, so the sum rises with either.
    /// </summary>
    private static int Worth(TestGame game) =>
        game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds + game.Facade.GetPlayerMonetaryDataProxy().keys;

    private static WofSector Sector(params float[] chances) => new() { successfulSpinChances = chances };

    /// <summary>
    /// Parsed on each call, so a test may change its sample.
    /// </summary>
    private static WofConfig LoadSample() =>
        LaunchParametersScreenConfig.GetValue(WheelOfFortuneProxy.ConfigKey, "Enabled").FromJson<WofConfig>();

    private static TestGame Start(WofConfig config, string? data = null) =>
        new TestGame(data).WithEconomy((WheelOfFortuneProxy.ConfigKey, RecordJson.Write(config)));

    private static TestGame Activate(TestGame game)
    {
        // Any name other than that of the running session makes this one count as a later start.
        // The result of TryActivate is dropped because some callers expect the wheel to stay away.
        Wheel(game).proxyData.firstSession = "earlier";
        Wheel(game).TryActivate();
        return game;
    }

    private static WheelOfFortuneProxy Wheel(TestGame game) => game.Facade.GetWheelOfFortuneProxy();
}
