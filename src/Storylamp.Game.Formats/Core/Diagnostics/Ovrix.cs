namespace Storylamp.Game.Core;

/// <summary>The log: two levels, and a channel that names the area which speaks.</summary>
public static class Ovrix
{
    public const string DefaultChannel = "Ovrix";

    /// <summary>Raised with level, message and channel before the line is written.</summary>
    public static event Action<LogType, object?, string>? logMessageReceived;

    /// <summary>Where lines go; the error stream unless somebody sets another place.</summary>
    public static Action<LogType, string> Output { get; set; } = (_, line) => Console.Error.WriteLine(line);

    public static void LogWarning(object? message, string channel = DefaultChannel) => Log(LogType.Warning, message, channel);

    public static void LogError(object? message, string channel = DefaultChannel) => Log(LogType.Error, message, channel);

    private static void Log(LogType type, object? message, string channel)
    {
        logMessageReceived?.Invoke(type, message, channel);
        Output(type, $"[{channel}] {message}");
    }
}
