using System.Diagnostics;

namespace Storylamp.Tests;

/// <summary>The server as it was built, running by itself on a free port.</summary>
internal sealed class BuiltServer : IDisposable
{
    private const string Option = "--server ";

    private readonly Process _server;

    public BuiltServer(string dataFolder)
    {
        _server = Process.Start(new ProcessStartInfo("dotnet", [BuiltProgram.Server, "--port", "0", "--data", dataFolder])
        {
            RedirectStandardOutput = true,
        })!;
        var greeting = _server.StandardOutput.ReadLine() ?? "";
        Assert.Contains(Option, greeting);
        Address = greeting[(greeting.IndexOf(Option, StringComparison.Ordinal) + Option.Length)..];
    }

    /// <summary>The address that it tells to start games with.</summary>
    public string Address { get; }

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }
}
