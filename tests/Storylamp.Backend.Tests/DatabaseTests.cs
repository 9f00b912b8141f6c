/*
 * Checks what BackendServices still knows after its database file was damaged, replaced or lost,
 * and how it treats failing work and file permissions. The tests that tamper with the file first
 * dispose the services that filled it, then open others on the same folder. Open collects reported
 * failures in _failures.
 */
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Tests;

public sealed class DatabaseTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly List<Exception> _failures = [];

    private string File => Path.Combine(_folder, Database.FileName);

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_file_that_is_damaged_in_the_middle_keeps_what_can_be_read()
    {
        const int count = 600;
        var players = Enumerable.Range(0, count).Select(i => $"player {i}").ToList();
        // Max is only there to run Put for each player. 600 values of 900 characters make some
        // 540,000, so the file spans many pages.
        using (var services = Open())
            services.Database.Run(_ => players.Max(player => services.States.Put(player, new() { ["diamonds"] = new string('7', 900) }).Id));
        using (var file = System.IO.File.OpenWrite(File))
        {
            // Rounds the middle down to a multiple of 4096: a length of 600,000 gives 300,000,
            // then 73 blocks, then 299,008. So three whole blocks are blanked and both ends stay
            // intact.
            file.Position = file.Length / 2 / 4096 * 4096;
            file.Write(new byte[3 * 4096]);
        }

        using var after = Open();
        after.Database.Run(_ => players.Max(player => after.States.Put($"new {player}", []).Id));
        // Between 450 and 599 players must be left. The upper bound makes sure that the damage
        // really hit some of them.
        Assert.InRange(players.Count(player => after.States.Find(player) != null), count * 3 / 4, count - 1);
        Assert.Contains(File + ".bad", $"{Assert.Single(_failures)}");
        Assert.True(System.IO.File.Exists(File + ".bad"));
    }

    [Fact]
    public void A_server_that_many_share_does_not_go_on_without_knowing_anybody()
    {
        System.IO.File.WriteAllText(File, "a page of something else");
        var shared = new BackendOptions { DataFolder = _folder, MayForgetAll = false };
        // The constructor gets by with the damaged file; the exception comes with the first use.
        using (var services = new BackendServices(shared))
            Assert.Contains("backup", Assert.Throws<DamageException>(() => services.States.Put("mia", [])).Message);
        Assert.Equal([File], Directory.GetFiles(_folder));
        Assert.Equal("a page of something else", System.IO.File.ReadAllText(File));

        // A missing file is no damage, so even these options allow a new database.
        System.IO.File.Move(File, File + ".moved");
        using var anew = new BackendServices(shared);
        Assert.True(anew.States.Put("mia", []).Id > 0);
    }

    [Fact]
    public void A_kill_while_a_damaged_file_is_replaced_loses_nothing()
    {
        using (var services = Open())
            services.States.Put("mia", []);
        // Stages the moment of a kill: the replacement is complete under its own name, nothing has
        // the main name, and the old log still lies there.
        System.IO.File.Move(File, File + ".new");
        System.IO.File.WriteAllText(File + "-wal", "of the damaged file");

        using var after = Open();
        Assert.NotNull(after.States.Find("mia"));
        Assert.Equal("of the damaged file", System.IO.File.ReadAllText(File + ".bad-wal"));
    }

    [Fact]
    public async Task Work_that_fails_takes_nothing_else_with_it()
    {
        using var services = Open();
        Task<int>[] works =
        [
            .. Enumerable.Range(0, 50).Select(i => services.Database.Queue(() =>
            {
                services.States.Put($"{i}", []);
                return i % 2 == 0 ? i : throw new InvalidOperationException();
            })),
        ];
        // WhenAny ends without throwing although half of the works fail, so that each can be
        // looked at on its own.
        await Task.WhenAny(Task.WhenAll(works));
        Assert.All(Enumerable.Range(0, 50), i => Assert.Equal(i % 2 == 0, works[i].IsCompletedSuccessfully && services.States.Find($"{i}") != null));
        await Assert.ThrowsAsync<InvalidOperationException>(() => works[1]);
    }

    [Fact]
    public void No_state_has_an_id_that_was_given_before_the_file_was_lost()
    {
        long last;
        using (var services = Open())
            last = Enumerable.Range(0, 5).Max(_ => services.States.Put("mia", []).Id);
        // Only the database itself goes; the rest of the folder stays for the next services to
        // learn from.
        System.IO.File.Delete(File);
        using var after = Open();
        Assert.True(after.States.Put("mia", []).Id > last);
    }

    [Fact]
    public void Only_its_owner_reads_it_also_where_an_earlier_version_made_it()
    {
        if (OperatingSystem.IsWindows())
            return;
        System.IO.File.WriteAllText(File, "");
        using var services = Open();
        services.States.Put("mia", []);
        foreach (var file in Directory.GetFiles(_folder))
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, System.IO.File.GetUnixFileMode(file));
    }

    private BackendServices Open() => new(new BackendOptions { DataFolder = _folder, OnFailure = _failures.Add });
}
