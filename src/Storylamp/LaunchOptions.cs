namespace Storylamp;

/// <summary>What the command line says.</summary>
/// <param name="DataFolder">"--data DIR": where everything of this player lies.</param>
/// <param name="Server">"--server URL": a server that runs by itself, in place of the one inside the game.</param>
internal sealed record LaunchOptions(string? DataFolder, Uri? Server)
{
    public static LaunchOptions Read(string[] args)
    {
        var server = Value(args, "--server");
        return new LaunchOptions(Value(args, "--data"), server == null ? null : new Uri(server));
    }

    private static string? Value(string[] args, string option)
    {
        var index = Array.IndexOf(args, option);
        return index >= 0 && index + 1 < args.Length ? args[index + 1] : null;
    }
}
