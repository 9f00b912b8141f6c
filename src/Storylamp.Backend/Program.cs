using System.Globalization;
using System.Net.Sockets;
using Storylamp.Backend;
using Storylamp.Backend.Operator;
using Storylamp.Backend.Synchronization;

var dataFolder = Option("--data") ?? Path.Combine(
    Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
    "Storylamp",
    "backend");
if (Command("--players") is { } players)
{
    if (PlayerReport.Write(dataFolder, players, Console.Out))
        return 0;
    Console.Error.WriteLine($"The server in {dataFolder} holds nothing of that.");
    return 1;
}
try
{
    if (OperatorCommands.Run(dataFolder, Command) is { } result)
    {
        Console.WriteLine(result);
        return 0;
    }
}
catch (FormatException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
if (!ushort.TryParse(Option("--port") ?? "5080", CultureInfo.InvariantCulture, out var port))
{
    Console.Error.WriteLine("\"--port\" should be a number up to 65535.");
    return 1;
}
var options = new BackendOptions
{
    DataFolder = dataFolder,
    BundleFolder = Option("--bundles") ?? Path.Combine(AppContext.BaseDirectory, "assetbundles", "android"),
    Port = port,
};
try
{
    await using var server = BackendServer.Start(options);
    await server.Running;
    Console.WriteLine($"The server answers until it is stopped with Ctrl+C. Start the game with: --server {server.Address}");
    await Task.Delay(Timeout.Infinite);
    return 0;
}
catch (SocketException)
{
    Console.Error.WriteLine($"The port {port} is taken, perhaps by another such server; --port chooses one.");
    return 1;
}

// One without a value is still asked for: it must not start a server.
string? Command(string name) => Option(name) ?? (args.Contains(name) ? "" : null);

string? Option(string name)
{
    var index = Array.IndexOf(args, name);
    return index >= 0 && index + 1 < args.Length && !args[index + 1].StartsWith("--", StringComparison.Ordinal) ? args[index + 1] : null;
}
