using System.Globalization;
using Storylamp.Game.DevTools;

namespace Storylamp;

/// <summary>What the command line says.</summary>
/// <param name="DataFolder">"--data DIR": where everything of this player lies.</param>
/// <param name="Server">"--server URL": a server that runs by itself, in place of the one inside the game.</param>
/// <param name="Developer">"--developer", "--later TIME", "--set KEY=VALUE": starts the developer tools.</param>
internal sealed record LaunchOptions(string? DataFolder, Uri? Server, DeveloperStart? Developer)
{
    private const string Known = "--data DIR, --server URL, --developer, --later TIME, --set KEY=VALUE";

    /// <summary>The calendar still has room on both sides of it, for all that the game counts from now.</summary>
    private static readonly TimeSpan FarthestTime = TimeSpan.FromDays(10_000);

    /// <exception cref="ArgumentException">It says something else; a mistyped folder must not become the player's own.</exception>
    public static LaunchOptions Read(string[] args)
    {
        var showsLaunchScreen = args.Contains("--developer");
        var values = args.Where(arg => arg != "--developer").Chunk(2).Select(ReadOption).ToLookup(option => option.Name, option => option.Value);
        var server = values["--server"].Select(ReadAddress).FirstOrDefault();
        var later = values["--later"].Select(ReadTime).Cast<TimeSpan?>().FirstOrDefault();
        var changes = values["--set"].Select(ReadValue).ToDictionary();
        return new LaunchOptions(
            values["--data"].FirstOrDefault(), server,
            !showsLaunchScreen && later == null && changes.Count == 0 ? null : new DeveloperStart
            {
                ShowsLaunchScreen = showsLaunchScreen,
                Later = later,
                Values = changes,
            });
    }

    private static (string Name, string Value) ReadOption(string[] pair) => pair switch
    {
        ["--data" or "--server" or "--later" or "--set", var value] when !value.StartsWith("--", StringComparison.Ordinal) => (pair[0], value),
        ["--data" or "--server" or "--later" or "--set", ..] => throw new ArgumentException($"\"{pair[0]}\" needs a value."),
        _ => throw new ArgumentException($"There is no option \"{pair[0]}\", only {Known}."),
    };

    private static Uri ReadAddress(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https"
            ? address
            : throw new ArgumentException($"\"--server\" needs an address such as http://127.0.0.1:5080, not \"{text}\".");

    private static TimeSpan ReadTime(string text) =>
        TimeSpan.TryParse(text, CultureInfo.InvariantCulture, out var time) && time.Duration() <= FarthestTime
            ? time
            : throw new ArgumentException($"\"--later\" needs up to {FarthestTime.Days} days, or a time such as 1.02:30 or -22:00, not \"{text}\".");

    /// <summary>"key=value", or "key=@file" for a long one.</summary>
    private static KeyValuePair<string, string> ReadValue(string text) => text.Split('=', 2) switch
    {
        [var key, ['@', .. var file]] => new(key, File.ReadAllText(file)),
        [var key, var value] => new(key, value),
        _ => throw new ArgumentException($"\"--set {text}\" should be \"--set KEY=VALUE\"."),
    };
}
