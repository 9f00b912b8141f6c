/*
 * Checks which window a player sees when diamonds or keys run short: an ad, a fitting pack, the
 * big pack or the starter pack. A test opens the lobby with Open, sets up the player's past with
 * Pay and Spend, and then reports a shortage with Miss, which also gives the window time to
 * appear. Shows and the screen texts tell what came up. The starter pack needs the settings in
 * StarterPack; without them Open starts a game that does not offer it. Wallet and Starter read the
 * state of the one game that the helpers share.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Economy;

/// <summary>What is offered to a player who cannot pay.</summary>
public sealed class ShortageTests : IDisposable
{
    /// <summary>
    /// Switches the pack on and delivers it as a broadcast; its 60 diamonds are the limit that the
    /// tests below rely on. The discount is a percentage: 1.99 instead of 4.99 saves about 60.
    /// </summary>
    private const string StarterPack = """
        {
          "remoteConfig": { "starter_pack_is_enabled": true },
          "broadcasts": [{ "type": "starter_pack", "id": "starter-1", "payload": {
            "diamonds": 60, "keys": 3, "sku": "app.storylamp.1_99_dollars", "fullPriceSku": "app.storylamp.4_99_dollars", "discount": 60 } }]
        }
        """;

    /// <summary>
    /// xUnit creates the class anew for each test case, so wallet, clock and purchase history start
    /// fresh every time.
    /// </summary>
    private readonly TestGame _game = new();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    private StarterPackProxy Starter => _game.Facade.GetStarterPackProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Up to 3 missing diamonds an ad will do, from 4 a pack is offered. A pack too small for the
    /// gap is left out: 60 missing still shows the 60, 61 does not. At 551 the 550 is shown all the
    /// same, although it falls short by one. Having paid 1.99 adds the next larger pack, and 99.99
    /// brings the big pack for diamonds but a second key pack for keys.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(ResourceType.Diamonds, 3, 0, "instant_ad")]
    [InlineData(ResourceType.Diamonds, 4, 0, "instant_offer", "60")]
    [InlineData(ResourceType.Diamonds, 60, 0, "instant_offer", "60")]
    [InlineData(ResourceType.Diamonds, 60, 1.99, "instant_offer", "60", "250")]
    [InlineData(ResourceType.Diamonds, 61, 1.99, "instant_offer", "250")]
    [InlineData(ResourceType.Diamonds, 251, 0, "instant_offer", "550")]
    [InlineData(ResourceType.Diamonds, 551, 0, "instant_offer", "550")]
    [InlineData(ResourceType.Diamonds, 20, 99.99, "big_pack", "1500")]
    [InlineData(ResourceType.Keys, 1, 0, "instant_offer", "15")]
    [InlineData(ResourceType.Keys, 1, 99.99, "instant_offer", "15", "50")]
    public void The_offer_fits_what_is_missing_and_what_the_player_pays(
        ResourceType missing, int amount, double paid, string window, params string[] packs)
    {
        Open();
        // The decimal sign depends on the culture of the machine, so both are replaced: 1.99
        // becomes 1_99, as in the sku.
        if (paid > 0)
            Pay($"{paid:0.00}".Replace('.', '_').Replace(',', '_'));
        Miss(missing, amount);
        Assert.True(Shows($"{window}/close"));
        // Intersect keeps the order of the screen texts and drops repeats, so the packs must be
        // listed as they stand on the screen. For the ad the expected list is empty.
        Assert.Equal(packs, _game.Screen.Texts.Intersect(["15", "50", "60", "250", "550", "1500"]));
    }

    [AvaloniaFact]
    public void Who_leaves_the_big_pack_is_offered_what_is_missing()
    {
        Open();
        Pay("99_99");
        Miss(ResourceType.Diamonds, 20);
        _game.Screen.Tap("big_pack/close");
        _game.RunFor(1);
        Assert.True(Shows("instant_offer/60_diamonds"));
    }

    /// <summary>A key grows back, and diamonds come with a gift.</summary>
    [AvaloniaTheory]
    [InlineData(ResourceType.Keys, 1, 0, "instant_offer")]
    [InlineData(ResourceType.Diamonds, 3, 0, "instant_ad")]
    [InlineData(ResourceType.Diamonds, 20, 99.99, "big_pack")]
    public void What_is_missing_no_longer_is_not_offered_any_longer(ResourceType missing, int amount, double paid, string window)
    {
        Open();
        if (paid > 0)
            Pay("99_99");
        Miss(missing, amount);
        // All but one of what is missing arrives, and the window must stay; the last one closes
        // it. With a single missing key this first part is 0: nothing is added, but the second
        // still passes.
        Get(amount - 1);
        Assert.True(Shows($"{window}/close"));
        Get(1);
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);

        void Get(int part)
        {
            if (missing == ResourceType.Keys && part > 0)
                Wallet.AddKeys(part, "test", default);
            else if (part > 0)
                Wallet.AddDiamonds(part, "test", default);
            _game.RunFor(1);
        }
    }

    [AvaloniaFact]
    public void Who_has_no_keys_sees_how_long_the_next_one_takes()
    {
        Open();
        Wallet.RemoveKeys();
        Miss(ResourceType.Keys, 1);
        _game.RunFor(45);
        // With the second inside Miss about 46 seconds have gone, which leaves 01:59:14 of two
        // hours. The prefix accepts anything from 01:59:10 to 01:59:19.
        Assert.Contains(_game.Screen.Texts, text => text.StartsWith("Next key: 01:59:1", StringComparison.Ordinal));
        _game.Screen.Tap("instant_offer/close");
        _game.RunFor(1);
        Miss(ResourceType.Diamonds, 20);
        // The same window serves both resources, so the countdown from the key shortage must not
        // linger when diamonds are missing.
        Assert.DoesNotContain(_game.Screen.Texts, text => text.StartsWith("Next key", StringComparison.Ordinal));
    }

    [AvaloniaFact]
    public void A_new_player_who_runs_short_gets_the_starter_pack_until_it_is_bought()
    {
        Open(StarterPack);
        // 80 of the 100 diamonds at the start are spent, which leaves 20 and makes the player
        // short enough for the starter pack.
        Spend(80);
        Miss(ResourceType.Diamonds, 20);
        Assert.Contains(_game.Screen.Texts, text => text.StartsWith("Ends in 23:59:5", StringComparison.Ordinal) || text == "Ends in 24:00:00");
        _game.Screen.Tap("starter_pack/close");
        _game.RunFor(1);
        // Nobody is asked for more money than that for as much.
        Miss(ResourceType.Diamonds, 60);
        _game.Screen.Tap("starter_pack/close");
        _game.RunFor(1);
        // One more than the pack holds, so the ordinary offer takes over, while the icon in the
        // lobby still leads back to the starter pack.
        Miss(ResourceType.Diamonds, 61);
        _game.Screen.Tap("instant_offer/close");
        _game.RunFor(1);
        foreach (var button in new[] { "starter_pack_icon/open", "starter_pack/buy", "simulated_store/buy" })
        {
            _game.Screen.Tap(button);
            _game.RunFor(2);
        }
        // The 20 diamonds left plus 60 from the pack make 80.
        Assert.Equal((StarterPackProxy.Status.Bought, 80), (Starter.proxyData.status, Wallet.totalDiamonds));
        Assert.False(Shows("starter_pack_icon/open"));
        Assert.False(Starter.TryActivate());
    }

    /// <summary>
    /// Spending 75 leaves 25 diamonds, which is still too much; 76 leaves 24 and starts the pack.
    /// At exactly 24 hours the day is over, and the attempt itself turns the status to Finished.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, 23.9, StarterPackProxy.Status.None)]
    [InlineData(75, 23.9, StarterPackProxy.Status.None)]
    [InlineData(76, 23.9, StarterPackProxy.Status.Started)]
    [InlineData(76, 24, StarterPackProxy.Status.Finished)]
    public void The_starter_pack_is_for_the_first_day_of_who_has_spent_nearly_all(int spent, double hours, StarterPackProxy.Status status)
    {
        Open(StarterPack);
        Spend(spent);
        var player = _game.Facade.GetPlayerPlaythroughProgressProxy();
        // Starting up has already taken some game time, so the clock moves by the difference to
        // the wanted hour and not by the full number of hours.
        _game.Clock.Advance(player.GetFirstOpenDate().AddHours(hours) - _game.Facade.GetTimeServerProxy().GetUtcDateNow());
        Assert.Equal(status == StarterPackProxy.Status.Started, Starter.TryActivate());
        Assert.Equal(status, Starter.proxyData.status);
    }

    [AvaloniaFact]
    public void The_starter_pack_ends_in_time()
    {
        Open(StarterPack);
        Spend(80);
        Miss(ResourceType.Keys, 1);
        // Jumps over the whole countdown while the window is open; the two seconds after it let
        // the game notice, and the buy button must go without a tap.
        _game.Clock.Advance(TimeSpan.FromHours(24));
        _game.RunFor(2);
        Assert.Equal(StarterPackProxy.Status.Finished, Starter.proxyData.status);
        Assert.False(Shows("starter_pack/buy"));
    }

    private void Open(string settings = "{}")
    {
        _game.LaunchWithBooks(List(Book("ml1")), settings: settings).RunToLobby();
        _game.RunFor(1);
    }

    /// <summary>
    /// Looks at tappable buttons, so one that is registered but cannot be tapped at the moment does
    /// not count.
    /// </summary>
    private bool Shows(string button) => _game.Screen.TappableButtons.Any(shown => shown.Name == button);

    private void Spend(int diamonds)
    {
        if (diamonds > 0)
            Wallet.ConsumeDiamonds(diamonds, default, out _);
    }

    /// <summary>
    /// Writes the purchase straight into the history and marks the player as a buyer. No store
    /// window opens and no pack is delivered, so the balance stays as it was.
    /// </summary>
    private void Pay(string price)
    {
        Wallet.proxyData.purchaseHistory.Add(new PurchaseHistoryEntryVO
        {
            sku = $"{StoreProducts.ApplicationId}.{price}_dollars", utcDate = _game.Facade.GetTimeServerProxy().GetUtcDateNow(),
        });
        _game.Facade.GetPlayerPlaythroughProgressProxy().SetBoughtSomething();
    }

    /// <summary>
    /// Sends the shortage as such and leaves the wallet alone, so the amount need not match the
    /// balance: 60 diamonds can be missing while 100 are there.
    /// </summary>
    private void Miss(ResourceType missing, int amount)
    {
        _game.Facade.SendNotification(NotEnoughResourceVO.NotEnoughResource, new NotEnoughResourceVO { type = missing, amount = amount });
        _game.RunFor(1);
    }
}
