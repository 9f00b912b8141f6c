using System.Diagnostics;
using System.Globalization;

namespace Storylamp.Game.DevTools;

/// <summary>Keeps all that the game logs in a file that a tester can hand over. Lines may come from any thread.</summary>
public sealed class RemoteLogProxy : Proxy
{
    public const string Name = "RemoteLogLogProxy";

    private readonly Lock _lock = new();

    public RemoteLogProxy(IFacade facade)
        : base(Name, facade)
    {
        AppendLine($"===LOG_START_TIME {Now}===");
    }

    public string LogPath => Path.Combine(facade.host.LogFolder, "log.txt");

    public bool isLogExist => File.Exists(LogPath);

    private string Now => facade.host.Loop.Clock.GetLocalNow().DateTime.ToString(CultureInfo.InvariantCulture);

    public override void OnRegister() => Ovrix.logMessageReceived += AppendLine;

    public override void OnRemove() => Ovrix.logMessageReceived -= AppendLine;

    /// <summary>Appends one line. A log that cannot be written is left alone: to log that would only fail again.</summary>
    public void AppendLine(string text)
    {
        lock (_lock)
        {
            try
            {
                Directory.CreateDirectory(facade.host.LogFolder);
                File.AppendAllText(LogPath, SecretText.Hide(text) + Environment.NewLine);
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                Console.Error.WriteLine(failure.Message);
            }
        }
    }

    public string Read()
    {
        lock (_lock)
            return File.ReadAllText(LogPath);
    }

    public void Clear()
    {
        lock (_lock)
            File.Delete(LogPath);
    }

    private void AppendLine(LogType type, object? message, string channel) => AppendLine(message is Exception exception
        ? $"Exception - {Now} - {exception.Message} - stackTrace {exception}"
        : $"{type} - {Now} - {message}" + (type == LogType.Error ? $" - stackTrace {new StackTrace(skipFrames: 2)}" : ""));
}
