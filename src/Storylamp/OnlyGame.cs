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
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    private readonly FileStream _hold;
    private readonly NamedPipeServerStream _calls;

    private OnlyGame(FileStream hold, string pipe)
    {
        _hold = hold;
        _calls = new NamedPipeServerStream(
            pipe, PipeDirection.In, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
    }

    /// <summary>Null when the folder has its game already, which has been called.</summary>
    public static OnlyGame? TryStart(string dataFolder)
    {
        var folder = Directory.CreateDirectory(dataFolder);
        var hold = Path.Combine(folder.ResolveLinkTarget(returnFinalTarget: true)?.FullName ?? folder.FullName, "running");
        var pipe = "storylamp-" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(hold)))[..16];
        try
        {
            return new OnlyGame(new FileStream(hold, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), pipe);
        }
        catch (IOException) when (File.Exists(hold))
        {
            Console.Error.WriteLine("Storylamp is open already, with the same player's data: " + dataFolder);
            Call(pipe);
            return null;
        }
    }

    /// <summary>Goes on for as long as the game runs.</summary>
    public async Task AnswerCalls(Action comeToFront)
    {
        while (true)
        {
            await _calls.WaitForConnectionAsync();
            _calls.Disconnect();
            comeToFront();
        }
    }

    public void Dispose()
    {
        _calls.Dispose();
        _hold.Dispose();
    }

    private static void Call(string pipe)
    {
        try
        {
            using var call = new NamedPipeClientStream(".", pipe, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            call.Connect(Patience);
        }
        catch (Exception exception) when (exception is TimeoutException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine("It does not answer.");
        }
    }
}
