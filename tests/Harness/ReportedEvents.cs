using Storylamp.Gallery;
using Storylamp.Game.Analytics;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Harness;

internal static class ReportedEvents
{
    private static readonly HashSet<string> General =
    [
        "language", "progress_Level", "keys", "diamonds", "purchased_Diamonds", "free_Diamonds", "user_server_id", "session_id",
        "version", "game_language", "timestamp", "device_id", "social_network_type", "transaction_key", "transaction_keys",
        "key", "session_key", "start_time_since_startup", "stop_time_since_startup", "duration", "longest_delta_time",
    ];

    /// <summary>Gives a game that is only some of its parts the hub, and what that asks for.</summary>
    public static TestGame WithAnalytics(this TestGame game)
    {
        var platform = SimulatedPlatform.Create(game.Host);
        game.Facade.Replace(new AnalyticsMediator(game.Facade, platform, SystemLanguage.English));
        if (!game.Facade.HasMediator(QeltControllerMediator.Name))
            game.Facade.RegisterMediator(new QeltControllerMediator(new QeltController(game.Facade, platform), platform, game.Facade));
        return game;
    }

    /// <summary>Sends a notification and tells what was reported then, a line an event.</summary>
    public static string Report(this TestGame game, string notification, object? body = null, string? type = null)
    {
        game.Host.Events.Clear();
        game.Facade.SendNotification(notification, body, type);
        return game.DescribeEvents();
    }

    /// <summary>What was reported, with the parameters that are each event's own.</summary>
    public static string DescribeEvents(this TestGame game) => string.Join('\n', game.Host.Events.Recent.Select(Describe));

    private static string Describe(LoggedEvent entry) => string.Join(", ", [
        entry.name, .. entry.parameters
            .Where(pair => !General.Contains(pair.Key))
            .Select(pair => $"{pair.Key}: {pair.Value}"),
    ]);
}
