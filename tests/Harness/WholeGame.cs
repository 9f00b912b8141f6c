using Storylamp.Game.Content;
using Storylamp.Game.DevTools;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Startup;

namespace Storylamp.Game.Tests.Harness;

/// <summary>Starts a game in a test as the launcher does: all parts, its own server, the simulated platform.</summary>
internal static class WholeGame
{
    /// <summary>The one book whose progress goes to the server.</summary>
    public const string PresentedBook = "ml1";

    /// <summary>The operator's settings as the game brings them.</summary>
    public static string ShippedSettings => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "settings", "server.json"));

    /// <param name="game">A game in which nothing is registered yet.</param>
    /// <param name="change">Puts other services in the place of simulated ones.</param>
    /// <param name="settings">What the operator's settings file says.</param>
    /// <param name="minimumVersion">The lowest version of the game that may start.</param>
    /// <param name="developer">Starts the developer tools: another day, other values of the operator.</param>
    public static TestGame Launch(
        this TestGame game, Func<PlatformServices, PlatformServices>? change = null, string settings = "{}",
        string minimumVersion = "1.0.0", DeveloperStart? developer = null)
    {
        game.PublishBasics(minimumVersion);
        return game.ConnectServer(settings).Start(change, developer);
    }

    /// <summary>Starts a game with all the books that are built with it.</summary>
    public static TestGame LaunchWithCatalogue(
        this TestGame game, string settings = "{}", Func<PlatformServices, PlatformServices>? change = null) =>
        game.ConnectServer(settings, bundles: ShippedBundles.DefaultFolder).Start(change);

    /// <summary>Starts a game on another device, whose player has agreed to the terms, with the first one's server.</summary>
    public static TestGame LaunchBeside(
        this TestGame game, TestGame first, Func<PlatformServices, PlatformServices>? change = null)
    {
        SimulatedPlatform.Create(game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        return game.ConnectTo(first.ServerAddress).Start(change);
    }

    /// <summary>Starts a game whose player has agreed to the terms earlier.</summary>
    public static TestGame LaunchAgain(
        this TestGame game, Func<PlatformServices, PlatformServices>? change = null, string settings = "{}",
        string minimumVersion = "1.0.0")
    {
        SimulatedPlatform.Create(game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        return game.Launch(change, settings, minimumVersion);
    }

    private static TestGame Start(
        this TestGame game, Func<PlatformServices, PlatformServices>? change = null, DeveloperStart? developer = null)
    {
        var platform = SimulatedPlatform.Create(game.Host);
        var controller = new MainController(
            game.Facade, change?.Invoke(platform) ?? platform, game.ServerAddress, SystemLanguage.English, developer);
        game.Ending += controller.Destroy;
        controller.Start();
        _ = game.Screen;
        return game;
    }

    /// <summary>Puts the least on the game's server that a start takes.</summary>
    public static void PublishBasics(this TestGame game, string minimumVersion = "1.0.0")
    {
        game.Publish("available_languages", "available_languages", new AvailableLanguagesManifest { languages = ["en"] });
        game.Publish("localization/en", "en", LocalizationLanguageAsset.From(0, [new("#test", "test")]));
        game.Publish("lobby_book_lists/v2/en", "book_list", new BookListManifest());
        game.Publish("v2/lobby_group_icons.sd", ("none.txt", ""));
        game.Publish("all_presented_books", "books", new AllPresentedBooksManifest { books = [PresentedBook] });
        game.Publish(
            "critically_minimum_client_version", "version",
            new CriticallyMinimumClientVersion { version = Version.FromString(minimumVersion)!.Value });
    }
}
