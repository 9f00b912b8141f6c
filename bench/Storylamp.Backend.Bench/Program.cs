/*
 * Given an address, it sends a crowd to the server running there; otherwise it starts a server of
 * its own for each of four database sizes and prints a table row for each. A row comes from two
 * loads: 64 players without a pause for the highest rate, then 1,000 with pauses for the times.
 */
using System.Globalization;
using Storylamp.Backend;
using Storylamp.Backend.Bench;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var second = TimeSpan.FromSeconds(1);
if (args is [var address, .. var rest])
{
    // Company for games that are tried by hand.
    using var company = new Crowd(new Uri(address), players: rest is [var count] ? int.Parse(count) : 1000);
    Console.WriteLine($"starts: {await company.Start()}");
    Console.WriteLine($"uploads: {await company.Play(60 * second, pause: 10 * second)}");
    return;
}
Console.WriteLine("| players known | uploads a second at most | while 1,000 play, an upload takes | and a start |");
Console.WriteLine("|---|---|---|---|");
foreach (var known in (int[])[10, 1_000, 10_000, 100_000])
{
    var folder = Directory.CreateTempSubdirectory("storylamp-bench-");
    try
    {
        await using var server = BackendServer.Start(new BackendOptions { DataFolder = folder.FullName });
        KnownPlayers.AddTo(server.Services, known);
        using var eager = new Crowd(server.Address, players: 64);
        await eager.Start();
        var most = await eager.Play(10 * second, pause: TimeSpan.Zero);

        using var crowd = new Crowd(server.Address, players: 1000);
        await crowd.Start();
        // Not awaited yet, so that the 100 late starts are timed while these uploads go on.
        var playing = crowd.Play(10 * second, pause: 2 * second);
        using var late = new Crowd(server.Address, players: 100);
        var starts = await late.Start();
        Console.WriteLine($"| {known:N0} | {most.ASecond:N0} | {await playing} | {starts} |");
    }
    finally
    {
        // The server is declared inside the try, so it is disposed of before its folder goes.
        folder.Delete(recursive: true);
    }
}
