using System.Globalization;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;
using Storylamp.Backend;
using Storylamp.Backend.Operator;

// Numbers and dates are written alike in every country.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
try
{
    var line = new CommandLine(args);
    if (OperatorCommands.Run(line) is { } result)
    {
        Console.WriteLine(result);
        return 0;
    }
    await using var server = BackendServer.Start(line.ReadServer(failure => Tell(Console.Error, failure)));
    await server.Running;
    // The operator's commands look for the database, and what is wrong with it or with the settings comes to light now.
    server.Services.Database.Run(_ => true);
    _ = server.Services.Settings;
    using var turn = TryHold(line.DataFolder);
    if (turn == null)
        Tell(Console.Error, $"Another server runs in {line.DataFolder}, too. \"--data\" names another folder.");
    var stop = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
    using var interruption = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
    using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
    Tell(Console.Out, $"The server answers until it is stopped with Ctrl+C. Start the game with: --server {server.Address}");
    await stop.Task;
    return 0;

    // The database is closed first. Whoever asks twice cannot wait for that.
    void Stop(PosixSignalContext signal) => signal.Cancel = stop.TrySetResult();
}
catch (FormatException exception)
{
    Console.Error.WriteLine(exception.Message);
}
catch (SocketException exception)
{
    Console.Error.WriteLine($"{exception.Message}. \"--port\" chooses another port, \"--address\" another of this machine's addresses.");
}
catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(exception.Message);
}
catch (SqliteException exception)
{
    Console.Error.WriteLine($"The database cannot be used. {exception.Message}");
}
return 1;

// The system lets go of it however the server ends.
static FileStream? TryHold(string folder)
{
    try
    {
        return new FileStream(Path.Combine(folder, "server.lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
    }
    catch (IOException)
    {
        return null;
    }
}

static void Tell(TextWriter output, object what) =>
    output.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{TimeProvider.System.GetLocalNow():yyyy-MM-dd HH:mm:ss} {what}"));
