/*
 * Checks what the player keeps and is told when records can't be written, can't be read or hold
 * absurd numbers. The main game runs on a FullDisk, whose two switches make writes fail in the
 * middle of a test. What a restart finds is seen by opening further games on the same data folder
 * without that disk; they are collected in _later. ReachLobby brings a launched game to the point
 * where its records are loaded and in use, and StoredDiamonds reads the wallet's file past the
 * running game.
 */
using System.Reflection;
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Core;

public sealed class SavingTroubleTests : IDisposable
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private readonly FullDisk _disk = new();
    private readonly TestGame _game;
    private readonly List<TestGame> _later = [];

    public SavingTroubleTests() => _game = new TestGame(disk: _disk);

    /// <summary>
    /// The later games work in the data folder of the first one, so they are closed before it.
    /// </summary>
    public void Dispose()
    {
        _later.ForEach(game => game.Dispose());
        _game.Dispose();
    }

    [AvaloniaFact]
    public void On_a_full_disk_the_old_state_stays_the_player_is_told_once_and_saving_goes_on_when_there_is_room()
    {
        ReachLobby(_game.LaunchAgain());
        var wallet = _game.Facade.GetPlayerMonetaryDataProxy();
        _disk.IsFull = true;
        wallet.AddDiamonds(5, "test", AddCurrencyObjectId.Ignored);
        _game.RunUntil(() => _game.Screen.Texts.Any(text => text.StartsWith("We can't save your progress")));
        // The wallet in memory is already at 105, while the file must still hold the 100 from
        // before the failed save.
        Assert.Equal(100, StoredDiamonds());
        // The failing write leaves an empty file behind, and this shows that no such temporary
        // file stays.
        Assert.Empty(Directory.GetFiles(_game.Host.PlayerFolder, "*.tmp", SearchOption.AllDirectories));

        _game.Facade.GetCommonMessagePanelMediator().CloseButtonPressed();
        wallet.AddDiamonds(5, "test", AddCurrencyObjectId.Ignored);
        _game.RunFor(5);
        Assert.DoesNotContain(_game.Screen.Texts, text => text.StartsWith("We can't save your progress"));
        // Two saves have failed by now, and they share one line in the log just as they share one
        // message.
        Assert.Single(_game.Log, line => line.Contains("[Storage]"));

        _disk.IsFull = false;
        // Nothing is saved by the test after there is room again; the game has to try by itself.
        // Both additions must arrive: 100 + 5 + 5 = 110.
        _game.RunFor(2);
        Assert.Equal(110, StoredDiamonds());
    }

    [AvaloniaFact]
    public void A_folder_that_belongs_to_another_user_is_named_whatever_fails_for_it()
    {
        // Set before the launch, so that the very first writes fail. The server fails as well, and
        // the message must name the folder even then.
        _disk.IsForbidden = true;
        _game.LaunchAgain(settings: """{ "faults": [ { "method": "install", "status": 500 } ] }""");
        _game.RunUntil(() => _game.Screen.Texts.Any(text => text.StartsWith("We can't save your progress") && text.Contains(_game.Data)));
        Assert.Contains("Try again", _game.Screen.Texts);
        // Lets the second try through. The disk stays forbidden, so the message with the folder
        // has to come again in the lobby.
        _game.Server.Faults.Clear();
        _game.Screen.Tap("question/positive");
        ReachLobby(_game);
        _game.RunUntil(() => _game.Screen.Texts.Any(text => text.Contains(_game.Data)));
    }

    [AvaloniaTheory]
    [InlineData("")]
    [InlineData("{\"isFirstLaunch\":")]
    public void A_lost_record_resets_no_other_one_and_the_player_is_told(string text)
    {
        ReachLobby(_game.LaunchAgain());
        _game.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(300, "test", AddCurrencyObjectId.Ignored);
        var progress = Path.Combine(_game.Host.PlayerFolder, "plthr");
        File.WriteAllText(progress, text);
        // The older copy would let the game restore the record, and then nothing would be lost.
        File.Delete(progress + ".old");

        var again = new TestGame(_game.Data);
        _later.Add(again);
        again.Launch();
        // The server has the progress, but not the diamonds.
        again.RunUntil(() => again.Screen.Texts.Contains("Which story goes on?"));
        again.RunFor(1);
        again.Screen.Tap("conflict/local");
        again.RunFor(1);
        again.Screen.Tap("question/positive");
        ReachLobby(again);
        // 100 at the start and 300 added. Had the loss of the one record reset the wallet, this
        // would be 100 again.
        Assert.Equal(400, again.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.False(again.Facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch());
        again.RunUntil(() => again.Screen.Texts.Any(shown => shown.Contains("couldn't be restored")));
    }

    [AvaloniaFact]
    public void A_record_that_another_program_holds_is_waited_for_and_not_written_over()
    {
        ReachLobby(_game.LaunchAgain());
        _game.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(300, "test", AddCurrencyObjectId.Ignored);
        var again = new TestGame(_game.Data);
        _later.Add(again);
        // FileShare.None keeps the game from opening the file until the block ends. It must end
        // before the restart is tapped, or the second try would fail like the first.
        using (File.Open(Path.Combine(_game.Host.PlayerFolder, "pm"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            again.Launch();
            again.RunUntil(() => again.Host.Buttons.GetButtonById("failure/restart") != null);
        }
        again.Screen.Tap("failure/restart");
        ReachLobby(again);
        Assert.Equal(400, again.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    /// <summary>
    /// Neither number of ticks makes a DateTime: -5 lies before its range and long.MaxValue beyond
    /// it.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(-5, -1000)]
    [InlineData(long.MaxValue, int.MaxValue)]
    public void The_lobby_opens_whatever_numbers_the_records_hold(long ticks, int amount)
    {
        ReachLobby(_game.LaunchAgain());
        foreach (var record in _game.Facade.GetGameStateProxy().RuntimeFileProxiesToSync)
        {
            foreach (var field in record.storageDataType.GetFields(Fields).Where(field => !field.IsStatic))
            {
                if (field.FieldType == typeof(long))
                    field.SetValue(record.data, ticks);
                else if (field.FieldType == typeof(int))
                    field.SetValue(record.data, amount);
            }
            // The property is protected in the proxies, so it is looked up by reflection, with the
            // same flags as the fields.
            var path = (string)record.GetType().GetProperty("_savePath", Fields)!.GetValue(record)!;
            _game.Host.Files.SaveObjectToFile(path, record.data!);
        }
        // A new game has to read the files, since the running one already holds the changed
        // objects. An amount of -1000 must come out as 0, while int.MaxValue stays as it is.
        var wallet = Restart().Facade.GetPlayerMonetaryDataProxy();
        Assert.Equal(Math.Max(amount, 0), wallet.totalDiamonds);
    }

    /// <summary>
    /// Uses a plain Disk of its own, so the switches of FullDisk don't touch it. It takes the first
    /// stored text that is offered, and First throws if there is none.
    /// </summary>
    private int StoredDiamonds() =>
        new RecordFiles(_game.Data, new Disk()).Read(Path.Combine(_game.Host.PlayerFolder, "pm"))
            .Select(stored => RecordJson.Read<PlayerMonetaryDataVO>(stored.Text.Base64Decode())!.diamonds).First();

    private TestGame Restart()
    {
        var game = new TestGame(_game.Data);
        _later.Add(game);
        return ReachLobby(game.Launch());
    }

    /// <summary>
    /// Call it after a launch and before the game has run to the lobby: the observer hears just
    /// what is sent from here on, and would wait in vain for a notification already gone. The short
    /// run afterwards gives the lobby time for what follows its loading.
    /// </summary>
    private static TestGame ReachLobby(TestGame game)
    {
        var isThere = false;
        using var observer = new NotificationObserver(game.Facade, OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
        observer.onNotificationReceived += _ => isThere = true;
        game.RunUntil(() => isThere);
        game.RunFor(2);
        return game;
    }

    private sealed class FullDisk : Disk
    {
        public bool IsFull { get; set; }

        public bool IsForbidden { get; set; }

        /// <summary>
        /// A forbidden disk throws before it touches the file. A full one first leaves an empty
        /// file and then throws, so whoever writes straight over a record loses its old contents.
        /// </summary>
        public override void Write(string path, string text)
        {
            if (IsForbidden)
                throw new UnauthorizedAccessException();
            base.Write(path, IsFull ? "" : text);
            if (IsFull)
                throw new IOException("No space left on device");
        }
    }
}
