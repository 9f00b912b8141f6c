/*
 * Checks that a change of several records reaches the disk as a whole or not at all, and how
 * notifications, failures and background saves fit into it. Each test opens a TestGame on a
 * folder, saves through the nested Records helper and compares two views: Read asks the game's own
 * files, while OnDisk opens the files directly and so sees what has really been written. The disks
 * handed to the game decide when a write is stopped or held. ChangeAndKill is the round that the
 * first test repeats: old records, a change that is cut off, a start that is cut off too, and a
 * last start that is judged.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Tests.Core;

public sealed class JointChangeTests
{
    [Fact]
    public void After_a_kill_at_any_step_a_change_of_several_records_holds_as_a_whole_or_not_at_all()
    {
        var outcomes = new List<string>();
        // The first step that lies beyond the end of the change gives "finished" and ends the
        // loop, so the number of steps needs no upkeep here. LastOrDefault gives null for the
        // empty list, which lets the first round in.
        for (var step = 1; outcomes.LastOrDefault() != "finished"; step++)
        {
            // The start after it may be killed as well.
            for (var stepOfNextStart = 1; stepOfNextStart < 8; stepOfNextStart++)
                outcomes.Add(ChangeAndKill(step, stepOfNextStart));
        }
        // Distinct keeps the order of first appearance. A half-made change adds a text of its own,
        // such as "(new, old, old) after step 3", and so breaks the comparison and names the step.
        Assert.Equal(["old", "new", "finished"], outcomes.Distinct());
    }

    [Fact]
    public void What_is_sent_in_a_change_goes_out_when_all_of_it_is_on_the_disk()
    {
        using var game = new TestGame();
        var records = new Records(game);
        var heard = new List<string>();
        // The handler looks at the disk at the very moment of the notification, so the list holds
        // what a listener could rely on then.
        new NotificationObserver(game.Facade, "Paid").onNotificationReceived += _ => heard.Add(Records.OnDisk(game.Data));

        game.Facade.ChangeTogether(() =>
        {
            // The inner change joins the outer one: after it returns the record can be read as
            // "new", but the disk still shows three missing files, which OnDisk joins to two
            // spaces.
            game.Facade.ChangeTogether(() => records.Save("wallet", "new"));
            game.Facade.SendNotification("Paid");
            Assert.Equal("new", records.Read("wallet"));
            Assert.Equal("  ", Records.OnDisk(game.Data));
            records.Save("books/choice", "new");
        });
        Assert.Equal(["new new "], heard);
    }

    [Fact]
    public void A_change_that_fails_leaves_the_records_as_they_were_in_memory_too()
    {
        using var game = new TestGame();
        game.Listen(PlayerMonetaryDataProxy.DiamondsQuantityChanged);
        game.Facade.RegisterProxy(new CurrencyTrackingProxy(game.Facade));
        var wallet = new PlayerMonetaryDataProxy(game.Facade);

        // The exception must come out of ChangeTogether again, and the same wallet object must
        // then show its old amount. Restoring the file alone would leave the 3 in proxyData.
        Assert.Throws<InvalidOperationException>(() => game.Facade.ChangeTogether(() =>
        {
            wallet.proxyData.diamonds = 3;
            wallet.Save();
            throw new InvalidOperationException();
        }));
        Assert.Equal(PlayerMonetaryDataVO.StartingDiamonds, wallet.totalDiamonds);
        Assert.Empty(game.Heard);
    }

    [Fact]
    public void What_is_saved_in_the_background_keeps_nobody_waiting_and_is_never_written_over_what_came_later()
    {
        // Declared before the game and so disposed after it, because a write may still wait on the
        // event while the game closes.
        using var disk = new HeldDisk();
        using var game = new TestGame(disk: disk);
        var records = new Records(game);
        game.Host.Files.SaveInBackground(() =>
        {
            records.Save("wallet", "new");
            records.Save("books/choice", "new");
        });
        Assert.Equal("new", records.Read("wallet"));
        Assert.Equal("  ", Records.OnDisk(game.Data));

        // Has to come before the next save, whose own write would otherwise wait on the same event
        // and block the test.
        disk.LetGo.Set();
        records.Save("books/choice", "newer");
        // The background text for this record was "new"; had it been written last, "newer" would
        // be lost.
        Assert.Equal("new newer ", Records.OnDisk(game.Data));
    }

    private static string ChangeAndKill(int step, int stepOfNextStart)
    {
        using var before = new TestGame();
        var records = new Records(before);
        records.Save("wallet", "old");
        records.Save("books/choice", "old");
        records.Save("books/place", "old");

        var disk = new KilledDisk(step);
        using (var killed = new TestGame(before.Data, disk))
        {
            killed.Facade.ChangeTogether(() =>
            {
                var changed = new Records(killed);
                changed.Save("wallet", "new");
                changed.Save("books/choice", "new");
                changed.Save("books/place", null);
            });
        }
        // Whatever the killed disk throws at this read is caught, since the records are judged by
        // the start after it.
        using (var killedAgain = new TestGame(before.Data, new KilledDisk(stepOfNextStart)))
            Record.Exception(() => new Records(killedAgain).Read("wallet"));

        using var after = new TestGame(before.Data);
        var found = new Records(after);
        // The deleted record counts too: null belongs to the new state, "old" to the old one. A
        // complete new state on a killed disk means the kill came late enough, or that the next
        // starts completed the change.
        return (found.Read("wallet"), found.Read("books/choice"), found.Read("books/place")) switch
        {
            ("old", "old", "old") => "old",
            ("new", "new", null) => disk.IsKilled ? "new" : "finished",
            var mixed => $"{mixed} after step {step}",
        };
    }

    /// <summary>A disk that takes its time.</summary>
    private sealed class HeldDisk : Disk, IDisposable
    {
        public ManualResetEventSlim LetGo { get; } = new();

        public override void Write(string path, string text)
        {
            // The event stays set once it is set, so one Set lets this write and the later ones
            // through.
            LetGo.Wait();
            base.Write(path, text);
        }

        public void Dispose() => LetGo.Dispose();
    }

    /// <summary>Three records that belong together.</summary>
    private sealed class Records(TestGame game)
    {
        /// <summary>
        /// A missing file counts as an empty text. With the first two records "new" and the third
        /// deleted the result is "new new ", with its space at the end.
        /// </summary>
        public static string OnDisk(string data) => string.Join(' ', new[] { "wallet", "books/choice", "books/place" }
            .Select(name => Path.Combine(data, name))
            .Select(path => File.Exists(path) ? RecordJson.Read<Entry>(File.ReadAllText(path))!.text : ""));

        public void Save(string name, string? text)
        {
            if (text == null)
                game.Host.Files.DeleteFileIfExists(PathOf(name));
            else
                game.Host.Files.SaveObjectToFile(PathOf(name), new Entry { text = text }, encode: false);
        }

        public string? Read(string name) => game.Host.Files.GetFromFileOrNull<Entry>(PathOf(name))?.text;

        private string PathOf(string name) => Path.Combine(game.Data, name);
    }

    public sealed class Entry
    {
        public string text = "";
    }
}
