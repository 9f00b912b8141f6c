/*
 * Checks what the built game does with its data folder before a window opens: waiting for a lock,
 * refusing an unwritable folder and rejecting bad options. Each test starts the game on a display
 * that should not exist, so that it ends by itself, and then reads its error output to the end.
 */
using System.Diagnostics;

namespace Storylamp.Tests;

public sealed class OnlyGameTests : IDisposable
{
    private static readonly TimeSpan EndOfFormer = TimeSpan.FromSeconds(4);

    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public async Task A_game_waits_for_a_killed_one_to_let_go_of_the_players_data()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The missing display, or library, at which the game ends here, is a thing of Linux.");
        // Holding "running" open with no sharing plays the part of the former game. It must be
        // held before the new game starts.
        var former = new FileStream(Path.Combine(_data, "running"), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        var start = new ProcessStartInfo("dotnet", [BuiltProgram.Game, "--data", _data]) { RedirectStandardError = true };
        start.Environment["DISPLAY"] = ":9999";
        using var game = Process.Start(start)!;
        // The game has to outlast this wait; one that gave up at the lock would write another
        // message than those matched below.
        await Task.Delay(EndOfFormer, TestContext.Current.CancellationToken);
        await former.DisposeAsync();
        var told = await game.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        // Either message comes from opening the window, which shows that the game got past the
        // lock.
        Assert.Matches("there is no display here|which this system lacks", told);
    }

    [Fact]
    public async Task A_folder_that_cannot_be_written_is_not_taken_for_one_with_a_game()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere a running program is guarded in another way.");
        // The system refuses to write to a running program, as to a disk that can only be read.
        File.CreateSymbolicLink(Path.Combine(_data, "running"), Environment.ProcessPath!);
        // The link leads to the program that runs this test, so opening "running" for writing
        // fails although no other game holds it.
        var start = new ProcessStartInfo("dotnet", [BuiltProgram.Game, "--data", _data]) { RedirectStandardError = true };
        start.Environment["DISPLAY"] = ":9999";
        using var game = Process.Start(start)!;
        var told = await game.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        Assert.StartsWith("Storylamp can't start like this.", told);
    }

    [Theory]
    [InlineData("--dta")]
    [InlineData("--data", "--developer", "--server")]
    [InlineData("--server", "127.0.0.1:5080", "--data")]
    [InlineData("--server", "localhost:5080", "--data")]
    [InlineData("--later", "tomorrow", "--data")]
    [InlineData("--later", "4000000", "--data")]
    public async Task A_mistyped_option_is_told_before_the_players_own_data_is_touched(params string[] options)
    {
        // The folder follows the last option, so a trailing "--data" gets its value and only the
        // first option is wrong. A new row has to keep the wrong option first, as the message is
        // searched for options[0].
        var start = new ProcessStartInfo("dotnet", [BuiltProgram.Game, .. options, _data]) { RedirectStandardError = true };
        start.Environment["DISPLAY"] = ":9999";
        // Moves the player's default data folder into the temporary one, where the last check
        // would find whatever the game had written.
        start.Environment["XDG_DATA_HOME"] = _data;
        using var game = Process.Start(start)!;
        var told = await game.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        Assert.Contains($"\"{options[0]}\"", told);
        Assert.Empty(Directory.EnumerateFileSystemEntries(_data));
    }
}
