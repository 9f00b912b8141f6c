/*
 * Plays one data folder through several runs, with a server that fails in some of them, to see
 * what a returning player keeps. Each run is a TestGame on the same folder, and the earlier one
 * has to be disposed before the next opens it. Faults are set in the launch settings and cleared
 * while the game runs, so recovery has to come from the game's own repeated requests.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Game.Ads;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Tests.Startup;

/// <summary>Only a first launch needs the server: whoever has played here plays on without.</summary>
public sealed class OfflineStartTests : IDisposable
{
    /// <summary>
    /// Outlives the single games, so that each finds what the one before has saved; only Dispose
    /// deletes it.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>A line that is cut, and one on which nobody ever answers.</summary>
    [AvaloniaTheory]
    [InlineData("\"offline\": true")]
    [InlineData("\"delaySeconds\": 10000")]
    public void The_game_starts_without_its_server_and_goes_on_with_it_once_that_answers(string fault)
    {
        // Leaves a player who is no longer new: 140 diamonds and chapter 2 to read.
        using (var before = new TestGame(_data).LaunchAgain().ReachLobby())
            before.Play();

        using (var game = new TestGame(_data))
        {
            game.Listen(OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
            game.LaunchAgain(settings: $$"""{ "faults": [ { "method": "*", {{fault}} } ] }""");
            // Six seconds must do even where an answer would take 10000.
            game.RunUntil(() => game.Heard.Count > 0, withinSeconds: 6);
            game.EarnDiamonds(5);
            game.RunFor(60, frameSeconds: 0.1);
            // The lobby is open, yet the server's configuration has still not arrived, so the
            // start did not depend on it.
            Assert.False(game.Facade.GetConfigServerDataProxy().isInitialized);
            // However often it has asked, the log tells once what is wrong, besides what could not be loaded for that.
            Assert.InRange(game.Log.Count, 1, 10);
            // Lines of a .NET stack trace begin like this; an expected failure should be logged
            // without one.
            Assert.DoesNotContain(game.Log, line => line.Contains("   at "));
            game.Server.Faults.Clear();
            // Nothing is restarted here: the game has to ask again by itself. The 15 seconds after
            // that leave time to send the progress.
            game.RunUntil(() => game.Facade.GetConfigServerDataProxy().isInitialized, withinSeconds: 90);
            game.RunFor(15);
        }
        // With the player's own files gone, the next run can only get the progress from the
        // server: 140 + 5 earned offline = 145.
        Directory.Delete(Path.Combine(_data, "player"), recursive: true);

        using var again = new TestGame(_data).LaunchAgain().ReachLobby();
        Assert.Equal((145, 2), (again.Diamonds(), again.ChapterToRead()));
    }

    /// <summary>What the operator has taken back meanwhile ends as soon as the server tells so, not at the next start.</summary>
    [AvaloniaFact]
    public void Without_the_server_the_last_known_offers_hold_until_it_answers()
    {
        const string Offers = """
            { "type": "ads_config", "id": "videos", "payload": { "stages": [{ "reward": 7, "cooldown": 0 }] } },
            { "type": "exclusive_collection_event", "id": "today", "to": "today+1d", "payload": [{ "book": "ml9" }] },
            { "type": "sale_3x_offer", "id": "sale", "to": "today+1d", "payload": { "type": "sept20" } },
            { "type": "calendar", "id": "month", "payload": { "defaultMonth": { "rewards": [{ "day": 1, "items": [{ "type": 0, "amount": 5 }] }] } } },
            """;
        using (var before = new TestGame(_data).LaunchAgain(settings: $$"""{ "broadcasts": [ {{Offers}} ] }""").ReachLobby())
        {
            before.Play();
            before.Facade.GetPlayerPlaythroughProgressProxy().proxyData.firstOpenDate = "2026-01-01";
            // The next game reads the changed date from the folder, so it has to be written before
            // this one closes.
            before.Facade.GetPlayerPlaythroughProgressProxy().Save();
        }

        using var game = new TestGame(_data);
        game.Listen(OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
        // The broadcasts are empty already, but the line is cut as well, so the offers seen next
        // can only be the ones kept from the last run.
        game.LaunchAgain(settings: """{ "broadcasts": [], "faults": [ { "method": "*", "offline": true } ] }""");
        game.RunUntil(() => game.Heard.Count > 0, withinSeconds: 6);
        game.RunFor(5);
        Assert.Equal((7, true, true, true), GetOffers());
        game.Server.Faults.Clear();
        game.RunFor(35, frameSeconds: 0.1);
        // Makes the calendar look at the broadcasts again before isReady is read.
        game.Facade.GetCalendarProxy().Initialize();
        // The withdrawn reward of 7 falls back to the built-in default, not to nothing.
        Assert.Equal((AdsConfig.GetDefault().stages[0].reward, false, false, false), GetOffers());

        (int, bool, bool, bool) GetOffers() => (
            game.Facade.GetAdsShowSaveDataProxy().adsConfig.stages[0].reward,
            game.Facade.GetExclusiveCollectionEventProxy().IsEventActiveFor("ml9"),
            game.Facade.GetSale3xProxy().IsAnySaleStillActive(),
            game.Facade.GetCalendarProxy().isReady);
    }
}
