/*
 * Runs the built server under the FarCountry locale with a broadcast that has ended, and checks
 * that the notice on its error output has the date as the settings have it.
 */
using System.Diagnostics;

namespace Storylamp.Tests;

public sealed class CountryTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public async Task The_server_writes_dates_alike_in_every_country()
    {
        // The settings must be there before the server starts. The end date has to lie in the past
        // to bring out the notice.
        await File.WriteAllTextAsync(
            Path.Combine(_data, "server.json"), """{ "broadcasts": [{ "type": "clear_bundles_cache", "id": "old", "to": "2026-01-31" }] }""",
            TestContext.Current.CancellationToken);
        var start = new ProcessStartInfo("dotnet", [BuiltProgram.Server, "--port", "0", "--data", _data])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["LC_ALL"] = BuiltProgram.FarCountry },
        };
        using var server = Process.Start(start)!;
        // Only the first line is awaited, because the server would keep running; hence the kill.
        var told = await server.StandardError.ReadLineAsync(TestContext.Current.CancellationToken);
        server.Kill();
        await server.WaitForExitAsync(TestContext.Current.CancellationToken);
        Assert.Contains("over since 2026-01-31", told);
    }
}
