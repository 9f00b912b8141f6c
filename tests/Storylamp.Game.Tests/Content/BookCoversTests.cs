/*
 * Checks how covers get from published bundles into the books of the lobby. The constructor
 * registers the proxies and the command in one facade and publishes small pictures for two of the
 * three books. Load sends the command and lets the game run for a second, after which the tests
 * look at the covers of the same book objects. They also check when a cover is reused, loaded
 * afresh, packed or unloaded.
 */
using Avalonia.Headless.XUnit;
using SkiaSharp;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Content;

public sealed class BookCoversTests : IDisposable
{
    private readonly TestGame _game = new TestGame().ConnectServer();
    private readonly LobbyBookDataVO[] _books;

    public BookCoversTests()
    {
        var facade = _game.Facade;
        // One ordinary book, one exclusive book and one for which nothing is published, so that
        // the ways a book can get its covers meet in a single load.
        _books = [Book("ml", 1), Book("ml", 9, isExclusive: true), Book("new", 1)];
        facade.RegisterProxy(new PlayerPlaythroughProgressProxy(facade));
        facade.RegisterProxy(new TimeMarkersProxy(facade));
        facade.RegisterProxy(new LoadingProgressTrackerProxy(facade));
        facade.RegisterProxy(new ResourcesLocalizationProxy(facade, SystemLanguage.English));
        facade.RegisterProxy(new LocalizationProxy(facade, SystemLanguage.English));
        facade.RegisterProxy(new RuntimeAssetManagementHelperProxy(facade, AssetBundleEnvironment.Prod, _game.Data));
        facade.RegisterProxy(new LoadedLobbyBooksProxy(facade, _books));
        facade.RegisterCommand(new LoadBookCoversCommand(facade));
        Publish("ml/book1/localized/en/v2/cover.sd", "lobby.png");
        Publish("ml/book1/v2/cover.sd", "loading.png", "preview.png");
        Publish("ml/book9/v2/covers/static/lobby.sd", "lobby.png");
        Publish("ml/book9/v2/covers/static/preview_loading.sd", "loading.png", "preview.png");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_book_gets_the_covers_that_are_published_one_bundle_in_a_frame()
    {
        var frames = new List<long>();
        new NotificationObserver(_game.Facade, LoadedLobbyBooksProxy.BookDataChanged).onNotificationReceived +=
            _ => frames.Add(_game.Host.Loop.FrameCount);
        Load();

        // A frame number that came twice would mean that two books or bundles were applied in the
        // same frame.
        Assert.Equal(frames.Distinct(), frames);
        // Names lists loading, lobby, preview and exclusive cover in that order, with an empty
        // text for a missing one.
        Assert.Equal(["loading", "lobby", "preview", ""], Names(_books[0]));
        // In an exclusive book the picture called lobby becomes the exclusive cover, and the
        // loading picture also fills the lobby place.
        Assert.Equal(["loading", "loading", "preview", "lobby"], Names(_books[1]));
        // A book without published covers keeps null here, and the empty log below shows that this
        // is not treated as an error.
        Assert.Null(_books[2].covers);
        Assert.Empty(_game.Log);
    }

    [Fact]
    public void Covers_stay_when_the_lobby_is_loaded_again_and_go_with_the_language()
    {
        Load();
        var lobbyCover = _books[0].covers!.lobby;
        var again = Book("ml", 1);
        _game.Facade.RegisterProxy(new LoadedLobbyBooksProxy(_game.Facade, [again]));
        _game.Facade.SendNotification(LoadBookCoversCommand.Name);
        // No frame has run since the command was sent, so the new book object gets the very sprite
        // that was loaded before.
        Assert.Same(lobbyCover, again.covers!.lobby);

        _game.RunFor(1);
        _game.Facade.GetLocalizationProxy().SetLocalizationData("es", ["es"], null);
        Publish("ml/book1/localized/es/v2/cover.sd", "lobby.png");
        Load();
        // The book object is the same as before the change of language; only its lobby cover has
        // been replaced by the one published for es.
        Assert.NotSame(lobbyCover, again.covers.lobby);
    }

    /// <summary>
    /// Reading Cover.Bitmap creates an Avalonia bitmap, so this test runs on the headless Avalonia
    /// platform.
    /// </summary>
    [AvaloniaFact]
    public void Large_covers_that_were_packed_come_back_when_they_are_seen()
    {
        Load();
        var covers = _books[0].covers!;
        Sprite[] all = [covers.loading!, covers.preview!, covers.lobby!];
        for (var i = 0; i < 2; i++)
        {
            // Reading Bitmap decodes a packed picture again, which is why the second round finds
            // all three at their full width of 4.
            Assert.All(all, cover => Assert.Equal(4, cover.Bitmap?.PixelSize.Width));
            covers.PackLargePictures();
            // Packing drops the decoded form of the loading and preview pictures and leaves the
            // lobby cover decoded.
            Assert.Equal([false, false, true], all.Select(cover => cover.IsDecoded));
        }
        covers.UnloadAssets();
        // After unloading, unlike after packing, reading Bitmap brings nothing back.
        Assert.All(all, cover => Assert.Null(cover.Bitmap));
    }

    private static LobbyBookDataVO Book(string id, int number, bool isExclusive = false) => new()
    {
        bookManifest = new LocalizedBookManifest { bookId = id, bookInSeries = number, isExclusiveCollectionBook = isExclusive },
    };

    private static IEnumerable<string> Names(LobbyBookDataVO book) =>
        new[] { book.covers!.loading, book.covers.lobby, book.covers.preview, book.covers.exclusiveCover }.Select(cover => cover?.Name ?? "");

    private void Load()
    {
        _game.Facade.SendNotification(LoadBookCoversCommand.Name);
        _game.RunFor(1);
    }

    private void Publish(string bundle, params string[] pictures)
    {
        // The picture's content does not matter; its width of 4 is what the packing test looks for
        // after decoding.
        using var bitmap = new SKBitmap(4, 4);
        var picture = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        _game.Publish(bundle, [.. pictures.Select(name => (name, picture))]);
    }
}
