/*
 * Starts a game with settings that SpoiledSettings derives from a seed, and shows that the player
 * can still open the shop and read a book. PrepareReader first writes the records of an
 * experienced player into the data folder. Play then runs twice on that folder, once with the
 * spoiled settings and once a day later with the shipped ones, so that harm kept in the records
 * shows as well. The order matters, since each game finds what the one before it has saved.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Play.Tests;

/// <summary>An operator's mistake costs players one feature, and no more.</summary>
public sealed class SpoiledSettingsTests : IDisposable
{
    private static readonly Size SmallWindow = new(135, 240);

    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public static TheoryData<int> Mistakes() => [.. Seeds.Choose("1-2")];

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [AvaloniaTheory]
    [MemberData(nameof(Mistakes))]
    public void Whatever_an_operator_mistypes_players_shop_and_read(int seed)
    {
        var settings = new SpoiledSettings(seed);
        try
        {
            // Even seeds get a player who has paid, odd ones a player who has not, so neighbouring
            // seeds cover both.
            PrepareReader(hasPaid: seed % 2 == 0);
            Play(settings.Text);
            // The next day, with what the player's records have kept of it.
            Play(WholeGame.ShippedSettings, days: 1);
        }
        catch (Exception exception)
        {
            // The seed is enough to repeat the failure, and the original exception is kept as the
            // inner one.
            throw new InvalidOperationException($"Seed {seed}: {exception.Message}\n{string.Join('\n', settings.Told)}", exception);
        }
    }

    /// <summary>Somebody for whom most of the offers are meant.</summary>
    private void PrepareReader(bool hasPaid)
    {
        // Disposed when the method ends, before Play opens another game on the same folder.
        using var game = new TestGame(_data);
        var now = game.Clock.GetUtcNow().UtcDateTime;
        // The file names have to be those under which the game looks for these records, or it
        // would start with a new player.
        Save("plthr", new PlayerPlaythroughProgressVO
        {
            isFirstLaunch = false, hasSeenBookPreviewV2InitialAnimation = true, totalChaptersPlayed = 12, secondBookOpen = true, diamondsSpent = 100,
        });
        Save("pm", new PlayerMonetaryDataVO
        {
            diamonds = 10, keys = 9,
            purchaseHistory = hasPaid ? [new() { sku = StoreProducts.UniversalSorted[4].sku, utcDate = now.AddDays(-2) }] : [],
        });
        SimulatedPlatform.Create(game.Host).DataProtection.OnAgreementAccepted(withAdvertising: true);

        void Save(string name, object record) => game.Host.Files.SaveObjectToFile(Path.Combine(game.Host.PlayerFolder, name), record);
    }

    private void Play(string settings, int days = 0)
    {
        using var game = new TestGame(_data);
        // The clock moves before the launch, so the game already starts on the later day; with 0
        // days nothing passes.
        game.Step(TimeSpan.FromDays(days).TotalSeconds);
        game.LaunchWithCatalogue(settings).Screen.Resize(SmallWindow);
        game.RunToLobby().RunFor(3);
        Assert.True(game.Facade.FindShop()!.TryShow(IShopWindow.Regular), "The shop does not open.");
        game.RunFor(2);
        game.Facade.GetUIShopWindowMediator().Close();
        game.RunFor(1);
        game.Facade.SendNotification(OpenBookPreviewCommand.Name, game.Facade.GetBooksListProxy().GetManifestForBook("ml1"));
        game.RunFor(1);
        game.Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = "ml1", cancelInterstitialShowing = true });
        // Reading may begin only after some loading, so this waits for the state and not for a
        // fixed time.
        game.RunUntil(game.IsReading);
        game.RunFor(3);
        lock (game.Log)
        {
            // An exception that the game catches and logs would not fail the test by itself, so
            // the log is searched for one. Other messages about the bad settings are allowed.
            var failure = game.Log.Find(line => line.Contains("Exception"));
            Assert.True(failure == null, failure);
        }
    }
}
