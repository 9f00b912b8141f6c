using System.Globalization;
using Storylamp.Game.DevTools;

namespace Storylamp;

/// <summary>What the command line says.</summary>
/// <param name="DataFolder">"--data DIR": where everything of this player lies.</param>
/// <param name="Server">"--server URL": a server that runs by itself, in place of the one inside the game.</param>
/// <param name="Developer">"--developer", "--later TIME", "--set KEY=VALUE": starts the developer tools.</param>
internal sealed record LaunchOptions(string? DataFolder, Uri? Server, DeveloperStart? Developer)
{
    public static LaunchOptions Read(string[] args)
    {
        var server = Values(args, "--server").FirstOrDefault();
        return new LaunchOptions(
            Values(args, "--data").FirstOrDefault(), server == null ? null : new Uri(server), ReadDeveloper(args));
    }

    private static DeveloperStart? ReadDeveloper(string[] args)
    {
        var showsLaunchScreen = args.Contains("--developer");
        var later = Values(args, "--later").FirstOrDefault();
        var values = Values(args, "--set").Select(ReadValue).ToDictionary();
        return !showsLaunchScreen && later == null && values.Count == 0 ? null : new DeveloperStart
        {
            ShowsLaunchScreen = showsLaunchScreen,
            Later = later == null ? null : TimeSpan.Parse(later, CultureInfo.InvariantCulture),
            Values = values,
        };
    }

    /// <summary>"key=value", or "key=@file" for a long one.</summary>
    private static KeyValuePair<string, string> ReadValue(string text) => text.Split('=', 2) switch
    {
        [var key, ['@', .. var file]] => new(key, File.ReadAllText(file)),
        [var key, var value] => new(key, value),
        _ => throw new ArgumentException($"\"--set {text}\" should be \"--set KEY=VALUE\"."),
    };

    private static IEnumerable<string> Values(string[] args, string option) =>
        args.Zip(args.Skip(1)).Where(pair => pair.First == option).Select(pair => pair.Second);
}
