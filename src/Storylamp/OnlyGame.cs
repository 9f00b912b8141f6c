using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Storylamp;

/// <summary>
/// Holds a data folder for one game; two would write over each other's progress. Whoever is started on it next calls the
/// first one's window to the front and ends.
/// </summary>
internal sealed class OnlyGame : IDisposable
{
    /// <summary>A game that is only starting answers later; one that was killed lets go of the folder in a moment.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.1);

    /// <summary>The systems' numbers for a file that another program holds; a disk that takes nothing has others.</summary>
    private static readonly int[] HeldByAnother = [/* Linux */ 11, /* macOS */ 35, /* Windows */ unchecked((int)0x80070020)];

    private readonly FileStream _hold;
    private readonly NamedPipeServerStream _calls;

    private OnlyGame(FileStream hold, string pipe)
    {
        _hold = hold;
        _calls = new NamedPipeServerStream(
            pipe, PipeDirection.InOut, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
    }

    /// <summary>Null when the folder has its game already, which has been called.</summary>
    public static OnlyGame? TryStart(string dataFolder)
    {
        var folder = Directory.CreateDirectory(dataFolder);
        var file = Path.Combine(folder.ResolveLinkTarget(returnFinalTarget: true)?.FullName ?? folder.FullName, "running");
        var pipe = "storylamp-" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(file)))[..16];
        using var patience = new CancellationTokenSource(Patience);
        var isAnswered = false;
        while (!isAnswered && !patience.IsCancellationRequested)
        {
            if (TryHold(file) is { } hold)
                return new OnlyGame(hold, pipe);
            isAnswered = Call(pipe, patience.Token).GetAwaiter().GetResult();
        }
        Console.Error.WriteLine("Storylamp is open already, with the same player's data: " + dataFolder);
        if (!isAnswered)
            Console.Error.WriteLine("It does not answer.");
        return null;
    }

    /// <summary>Goes on for as long as the game runs.</summary>
    public async Task AnswerCalls(Action comeToFront)
    {
        while (true)
        {
            await _calls.WaitForConnectionAsync();
            comeToFront();
            await Answer();
            _calls.Disconnect();
        }
    }

    public void Dispose()
    {
        _calls.Dispose();
        _hold.Dispose();
    }

    private static FileStream? TryHold(string file)
    {
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (HeldByAnother.Contains(exception.HResult))
        {
            return null;
        }
    }

    /// <summary>Whether a game took the call; the system may connect it to one that is ending.</summary>
    private static async Task<bool> Call(string pipe, CancellationToken patience)
    {
        try
        {
            await using var call = new NamedPipeClientStream(
                ".", pipe, PipeDirection.InOut, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            await call.ConnectAsync(Pause, patience);
            await call.ReadExactlyAsync(new byte[1], patience);
            return true;
        }
        catch (Exception exception)
            when (exception is TimeoutException or IOException or UnauthorizedAccessException or OperationCanceledException)
        {
            return false;
        }
    }

    private async Task Answer()
    {
        try
        {
            await _calls.WriteAsync(new byte[1]);
            // Nothing comes: the caller hangs up when it has heard.
            await _calls.ReadExactlyAsync(new byte[1]);
        }
        catch (IOException)
        {
            // It has hung up.
        }
    }
}
