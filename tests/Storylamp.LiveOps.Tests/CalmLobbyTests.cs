/*
 * Plays several weeks of visits and checks that the lobby stays calm: at most one window opens by
 * itself, and often none does. Each reading day is a new game on the same data folder with a
 * shifted clock, so what was seen earlier carries over. SettingsWith prepares the settings, and
 * CloseWhatOpened records and clears the windows after each showing of the lobby.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Lobby;
using Source = Storylamp.Game.Lobby.LobbySourceProxy.Source;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class CalmLobbyTests
{
    /// <summary>
    /// Ends with calm_lobby itself, because this text takes the place of that setting; without it
    /// the offers would run with the calm mode off.
    /// </summary>
    private const string AlsoOffers = """
        "conversion_packs_promo_config": { "packs": [{ "sku": "app.storylamp.0_99_dollars", "bonus": 2, "durationHrs": 24,
            "contents": [{ "type": 0, "amount": 20 }] }] },
        "long_term_offer": { "configs": [{ "minChaptersPlayed": 2, "maxPayment": 1000, "days": 14, "reward": 20, "dailyReward": 5,
            "maxBonus": 400, "sku": "app.storylamp.2_99_dollars" }] },
        "calm_lobby": true
        """;

    /// <summary>The days on which the player reads; the game as it ships, or with more offers.</summary>
    [AvaloniaTheory]
    [InlineData(false, new[] { 0, 1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 14, 17, 20 })]
    [InlineData(true, new[] { 0, 1, 4, 12, 13, 21 })]
    public void For_weeks_the_lobby_opens_one_window_by_itself_at_most_and_often_none(bool hasOffers, int[] days)
    {
        using var folder = new TestGame();
        List<string> opened = [];
        foreach (var day in days)
        {
            using var game = new TestGame(folder.Data);
            game.Host.Clock.Offset = TimeSpan.FromDays(day);
            game.LaunchAgain(settings: SettingsWith(hasOffers)).RunToLobby();
            opened.Add(CloseWhatOpened(game));
            for (var chapter = 0; chapter < 2; chapter++)
            {
                game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed++;
                // Saved so that the next day's game, which reads the same folder, continues from
                // this count.
                game.Facade.GetPlayerPlaythroughProgressProxy().Save();
                game.Facade.GetLobbySourceProxy().currentSource = Source.Book;
                game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
                opened.Add(CloseWhatOpened(game));
            }
        }
        // Names are joined with spaces, so a space means that two windows were open at once.
        Assert.DoesNotContain(opened, names => names.Contains(' '));
        // Three visits a day give 14 * 3 = 42 entries in the first case, of which 14 to 31 must be
        // empty, and 6 * 3 = 18 in the second, with 6 to 13. The lower bound asks for calm, the
        // upper one ensures that windows still come.
        Assert.InRange(opened.Count(names => names.Length == 0), opened.Count / 3, opened.Count * 3 / 4);
        Assert.All(
            ["UIWeeklyCalendarWindowMediator", "CalendarPromoWindowMediator", "UISubscriptionOfferPopupMediator"],
            name => Assert.Contains(name, opened));
    }

    /// <summary>
    /// Replace leaves the text as it is when nothing matches, so the searched pieces must equal the
    /// shipped settings to the letter, spaces included.
    /// </summary>
    private static string SettingsWith(bool offers) => WholeGame.ShippedSettings
        .Replace("\"soft_start\"", "\"unused\"", StringComparison.Ordinal)
        .Replace("\"calm_lobby\": true", offers ? AlsoOffers : "\"calm_lobby\": true", StringComparison.Ordinal);

    private static string CloseWhatOpened(TestGame game)
    {
        game.RunFor(2);
        // Copied first, as closing windows changes the stack that is being walked.
        var open = game.Facade.GetCurrentClosableWindowStackProxy().WindowStack.ToList();
        foreach (var window in open)
            window.Close();
        game.RunFor(4);                                  // what was collected flies to its counters
        return string.Join(' ', open.Select(window => window.mediatorName));
    }
}
