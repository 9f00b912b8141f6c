/*
 * Starts the built game without a display and expects one plain sentence as all of its error
 * output.
 */
using System.Diagnostics;

namespace Storylamp.Tests;

public sealed class NoDisplayTests
{
    [Fact]
    public async Task Without_a_display_the_game_says_so_in_a_sentence()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere there is always a display.");
        var start = new ProcessStartInfo("dotnet", [BuiltProgram.Game]) { RedirectStandardError = true };
        // The child inherits the variables of the test run, so a display found there has to be
        // taken away.
        start.Environment.Remove("DISPLAY");
        using var game = Process.Start(start)!;
        var told = await game.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        Assert.Equal("Storylamp opens a window, and there is no display here.", told.Trim());
    }
}
