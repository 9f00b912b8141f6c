/*
 * Checks what the commands for clearing content remove from the bundle cache and which
 * notifications they send on the way. The constructor registers the three commands with the
 * proxies they work on, and the tests start them by notification as the game does. A short run of
 * the loop then lets their asynchronous part finish. Cached versions show what was deleted, and
 * the names in Heard show the order of the steps.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Content;

public sealed class ClearContentTests : IDisposable
{
    private readonly TestGame _game = new TestGame().ConnectServer();
    private readonly RuntimeAssetManagementHelperProxy _bundles;

    public ClearContentTests()
    {
        var facade = _game.Facade;
        facade.RegisterProxy(new LoadingProgressTrackerProxy(facade));
        facade.RegisterProxy(_bundles = new RuntimeAssetManagementHelperProxy(facade, AssetBundleEnvironment.Prod, _game.Data));
        facade.RegisterProxy(new CurrentGameStateProxy(facade));
        facade.RegisterCommand(new ClearBundlesCacheCommand(facade));
        facade.RegisterCommand(new ClearBundlesCacheAndReloadLobbyCommand(facade));
        facade.RegisterCommand(new DeleteLocalizedBundlesFromCacheCommand(facade));
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("{\"books\":[{\"bookId\":\"ml\",\"bookInSeries\":1,\"availableChapters\":2}]}", false)]
    [InlineData("no list at all", true)]
    public void A_languages_content_goes_and_that_of_others_stays(string bookList, bool isBroken)
    {
        string[] names = ["localization/de", "localization/en", "ml/book1/localized/de/chapters/2", "ml/book1/localized/en/chapters/2"];
        foreach (var name in names)
            _game.Publish(name, ("a.json", "text"));
        _game.Publish("lobby_book_lists/v2/de", ("book_list.json", bookList));
        // Only what is in the cache can be seen to go, so the bundles and the book list are
        // downloaded first.
        _game.Run(() => _bundles.EnsureLatestVersions([.. names, "lobby_book_lists/v2/de"]));

        _game.Facade.SendNotification(DeleteLocalizedBundlesFromCacheCommand.Name, "de");
        _game.RunFor(0.2);
        // The book list says which chapters belong to the language. If it can be read,
        // localization/de and the German chapter go; if it is broken, the chapter stays because
        // nothing names it, but localization/de still goes. The English bundles stay in both
        // cases.
        Assert.Equal([false, true, isBroken, true], names.Select(name => _bundles.Cache.Versions(name).Count > 0));
        Assert.Empty(_bundles.Cache.Versions("lobby_book_lists/v2/de"));
    }

    [Fact]
    public void While_the_game_loads_a_reload_clears_the_cache_and_starts_again()
    {
        _game.Publish("a", ("a.json", "text"));
        _game.Run(() => _bundles.EnsureLatestVersion("a"));
        _game.Listen("ShowSplashEvent", "UnloadLobby", "ClearBundlesCache", "Startup");

        _game.Facade.SendNotification(ClearBundlesCacheAndReloadLobbyCommand.ClearBundlesCacheAndReloadLobby);
        _game.RunFor(0.2);
        // The game state is still Loading, so UnloadLobby is listened for but not sent. The cache
        // is cleared before Startup, or the new start could use the old bundles.
        Assert.Equal(["ShowSplashEvent", "ClearBundlesCache", "Startup"], _game.Heard);
        Assert.Empty(_bundles.Cache.Versions("a"));
    }

    [Fact]
    public void In_the_lobby_a_failed_upload_does_not_stop_the_reload()
    {
        var facade = _game.Facade;
        // This state is what makes the reload go by way of UnloadLobby.
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        facade.RegisterMediator(new Lobby(facade));
        facade.RegisterMediator(new SynchronizationWrapperMediator(facade));
        // The upload fails by an exception thrown in the middle of delivering its notification.
        new NotificationObserver(facade, "SynchronizeGameStateCommand").onNotificationReceived +=
            _ => throw new InvalidOperationException("no connection");
        _game.Listen("UnloadLobby", "ClearBundlesCache", "Startup");

        facade.SendNotification(ClearBundlesCacheAndReloadLobbyCommand.ClearBundlesCacheAndReloadLobby);
        _game.RunFor(0.2);
        Assert.Equal(["UnloadLobby", "ClearBundlesCache", "Startup"], _game.Heard);
        // The failure is not lost: its message reaches the log while the reload goes on.
        Assert.Contains(_game.Log, line => line.Contains("no connection"));
    }

    /// <summary>
    /// It only occupies the name LobbyWindowMediator in the facade and does nothing itself.
    /// </summary>
    private sealed class Lobby(IFacade facade) : Mediator("LobbyWindowMediator", facade);
}
