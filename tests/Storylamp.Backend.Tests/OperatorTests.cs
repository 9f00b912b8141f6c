/*
 * Runs operator commands as typed in a terminal and checks what they print, refuse, and leave in
 * the database. Run splits a command, adds the data folder and hands it to OperatorCommands; Open
 * gives a server on the same folder, which often stays open meanwhile, so both work on one
 * database. Other tests only read a server's command line, or start the server as a process of its
 * own.
 */
using System.Diagnostics;
using Microsoft.Data.Sqlite;
using Storylamp.Backend.Operator;

namespace Storylamp.Backend.Tests;

public sealed class OperatorTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("storylamp-").FullName;

    /// <summary>
    /// Makes mia a known payer before each test, since a payment for an unknown one is refused. The
    /// server is disposed again, so a test starts with no server running.
    /// </summary>
    public OperatorTests()
    {
        using var server = Open();
        server.Payments.TrySetPayer("device", "mia");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_an_operator_gives_in_the_terminal_waits_for_its_player()
    {
        using var server = Open();
        var code = Run("--support-code diamonds=50,keys=2");
        Run("--web-payment diamonds=300,hourPasses=1 --payer mia --dollars 9.99");

        // The server was open before the code was issued, so it must see what another connection
        // wrote.
        Assert.Equal("""{"diamonds":50,"keys":2}""", server.SupportCodes.Use(code!, "request"));
        var payment = Assert.Single(server.Payments.FindOpen("mia"));
        Assert.Equal(999, payment.Cents);
        Assert.Equal("""{"version":"1.0.0","rewards":[{"type":0,"amount":300},{"type":6,"amount":1}]}""", payment.Payload);
    }

    [Fact]
    public void A_payment_that_was_entered_before_or_has_no_price_is_told()
    {
        const string Command = "--web-payment diamonds=300 --payer mia";
        // The order of the runs matters, since each payment stays in the database. The second
        // differs from the first by its missing price and is not called the same; the third
        // repeats the first and is.
        Assert.DoesNotContain("dollars", Run(Command + " --dollars 9.99"));
        Assert.DoesNotContain("the same", Run(Command));
        Assert.Contains("the same", Run(Command + " --dollars 9.99"));
        Assert.Contains("0 dollars", Run(Command));
    }

    [Fact]
    public void An_ID_is_found_also_when_it_is_typed_in_capitals()
    {
        using var server = Open();
        server.States.Put("5f0c-mia", new() { ["diamonds"] = "140" });
        Assert.Contains("diamonds: 140", Run("--players 5F0C-MIA"));
        Run("--web-payment diamonds=300 --payer MIA");
        Assert.Single(server.Payments.FindOpen("mia"));
    }

    [Theory]
    [InlineData("--players", "knows nobody yet.")]
    [InlineData("--players 5f0c-mia", "knows no player 5f0c-mia.")]
    public void Who_asks_for_players_whom_the_server_does_not_know_is_told(string command, string told)
    {
        using var server = Open();
        // The constructor only set a payer and saved no state, so no player is known here.
        Assert.EndsWith(told, Assert.Throws<FormatException>(() => Run(command)).Message);
    }

    /// <summary>
    /// Among the cases are a good without a number, a negative, a huge and a repeated one, a
    /// misspelt command, two commands at once, and options without a command. Run puts "--data"
    /// behind the text, so "--backup" is followed by another option and has no path.
    /// </summary>
    [Theory]
    [InlineData("--support-code diamonds")]
    [InlineData("--support-code diamonds=-5")]
    [InlineData("--support-code diamonds=50000000")]
    [InlineData("--support-code diamonds=5,diamonds=5")]
    [InlineData("--web-payment diamonds=300 --payer nobody")]
    [InlineData("--suport-code diamonds=5")]
    [InlineData("--support-code diamonds=5 --players")]
    [InlineData("--new-password ada --player nobody")]
    [InlineData("--backup")]
    [InlineData("--player mia")]
    [InlineData("--payer mia --dollars 5")]
    public void What_cannot_be_given_is_told(string command) => Assert.Throws<FormatException>(() => Run(command));

    [Theory]
    [InlineData("diamonds=0")]
    [InlineData("diamonds=7,outfitTickets=1")]
    public void Who_asks_for_what_no_code_brings_is_told_what_one_does(string goods) =>
        Assert.EndsWith("; there are diamonds, keys.", Assert.Throws<FormatException>(() => Run("--support-code " + goods)).Message);

    [Fact]
    public void A_wrong_folder_gets_no_database()
    {
        var wrong = Path.Combine(_folder, "wrong");
        Assert.Contains(wrong, Assert.Throws<FormatException>(() => Run("--support-code diamonds=5", wrong)).Message);
        Assert.False(Directory.Exists(wrong));
    }

    [Fact]
    public void A_backup_of_a_running_server_holds_everything()
    {
        using var server = Open();
        server.States.Put("mia", new() { ["diamonds"] = "140" });
        var folder = Directory.CreateDirectory(Path.Combine(_folder, "restored")).FullName;
        Run("--backup " + Path.Combine(folder, "backend.db"));
        // Emptied after the backup, so the 140 found below can only come from the backup.
        server.States.Put("mia", []);

        using var restored = Open(folder);
        Assert.Equal("140", restored.States.Find("mia")!.Values["diamonds"]);
        Assert.NotEmpty(restored.SupportCodes.Issue("{}"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_backup_takes_the_place_of_a_database_whose_server_was_killed(bool isReadFirst)
    {
        var (backup, killed) = (Path.Combine(_folder, "backup"), Directory.CreateDirectory(Path.Combine(_folder, "killed")).FullName);
        using (var server = Open())
        {
            // The order decides what the backup holds: mia is saved before it, the 300 players
            // after it. So player 7 may be found only if the killed server's log is wrongly
            // applied to the backup.
            server.States.Put("mia", new() { ["diamonds"] = "140" });
            Run("--backup " + backup);
            for (var i = 0; i < 300; i++)
                server.States.Put($"player {i}", new() { ["diamonds"] = $"{i}" });
            // Copied while the server is open, as closing it would fold the log into the database
            // and leave nothing like a kill.
            foreach (var file in Directory.GetFiles(_folder, "backend.db*"))
                File.Copy(file, Path.Combine(killed, Path.GetFileName(file)));
        }
        // Without changes left in the log the rest of the test would prove nothing.
        Assert.True(new FileInfo(Path.Combine(killed, "backend.db-wal")).Length > 0);
        // Only the main file is replaced; the log of the killed server stays beside it.
        File.Copy(backup, Path.Combine(killed, "backend.db"), overwrite: true);

        // Either the report or the server may be first to meet the foreign log, and both must cope
        // with it.
        if (isReadFirst)
            Assert.Contains("diamonds: 140", Run("--players mia", killed));
        using (var restored = Open(killed))
            Assert.Equal(("140", null), (restored.States.Find("mia")!.Values["diamonds"], restored.States.Find("player 7")));
        Assert.Contains("diamonds: 140", Run("--players mia", killed));
    }

    [Fact]
    public async Task A_server_that_is_stopped_leaves_nothing_beside_its_database()
    {
        if (OperatingSystem.IsWindows())
            return;
        // One name with 32 digits makes a list complete enough for the server to start. Port 0
        // lets the system choose a free one.
        File.WriteAllText(Path.Combine(_folder, "bundleshashmap"), "a:" + new string('0', 32));
        var start = new ProcessStartInfo("dotnet", [typeof(BackendServer).Assembly.Location, "--port", "0", "--data", _folder, "--bundles", _folder])
        {
            RedirectStandardOutput = true,
        };
        using var server = Process.Start(start)!;
        // Reading the first line also waits until the server is up; only then may its log be
        // expected and the signal be sent.
        Assert.Contains("The server answers", await server.StandardOutput.ReadLineAsync());
        Assert.True(File.Exists(Path.Combine(_folder, "backend.db-wal")));
        // Without an option, kill sends SIGTERM, which lets the process close its database and end
        // with code 0.
        using (var signal = Process.Start("kill", $"{server.Id}"))
            await signal.WaitForExitAsync();
        await server.WaitForExitAsync();
        Assert.Equal(0, server.ExitCode);
        Assert.Equal(["backend.db"], Directory.GetFiles(_folder, "backend.db*").Select(Path.GetFileName));
    }

    [Fact]
    public void Half_a_backup_does_not_pass_for_one()
    {
        File.WriteAllText(Path.Combine(_folder, "backend.db"), "damaged");
        var backup = Path.Combine(_folder, "backup.db");
        Assert.Throws<SqliteException>(() => Run("--backup " + backup));
        Assert.False(File.Exists(backup));
    }

    /// <summary>
    /// The cases are a port above 65535, "--data" with another option in place of its value, a word
    /// as address, a public URL without a scheme, and one with a path.
    /// </summary>
    [Theory]
    [InlineData("--port 99999")]
    [InlineData("--data --port 5080")]
    [InlineData("--address example")]
    [InlineData("--public-url stories.example")]
    [InlineData("--public-url https://stories.example/game")]
    public void A_server_that_cannot_run_like_that_is_refused(string command) =>
        Assert.Throws<FormatException>(() => new CommandLine(command.Split(' ')).ReadServer(_ => { }));

    /// <summary>
    /// The cases are an empty list, a second hash that ends after four digits, and a second line
    /// without any hash.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("a:00000000000000000000000000000000\nb:0000")]
    [InlineData("a:00000000000000000000000000000000\nb")]
    public void A_list_of_content_that_was_cut_off_counts_as_none(string list)
    {
        File.WriteAllText(Path.Combine(_folder, "bundleshashmap"), list);
        var line = new CommandLine(["--data", _folder, "--bundles", _folder]);
        Assert.Contains("bundleshashmap", Assert.Throws<FormatException>(() => line.ReadServer(_ => { })).Message);
    }

    private BackendServices Open(string? folder = null) => new(new BackendOptions { DataFolder = folder ?? _folder });

    /// <summary>
    /// The command is split at each space, so a path written into it must have none. The data
    /// folder is added as an argument of its own and may have some.
    /// </summary>
    private string? Run(string command, string? folder = null) =>
        OperatorCommands.Run(new CommandLine([.. command.Split(' '), "--data", folder ?? _folder]));
}
