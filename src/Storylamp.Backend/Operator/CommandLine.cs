using System.Globalization;
using System.Net;
using Storylamp.Backend.Bundles;

namespace Storylamp.Backend.Operator;

/// <summary>What an operator typed: options, most of them with a value. A misspelt one is refused, for something else would happen.</summary>
internal sealed class CommandLine
{
    private static readonly string[] Options =
    [
        "--data", "--bundles", "--address", "--port", "--public-url", "--players", "--support-code", "--web-payment", "--payer",
        "--dollars", "--backup", "--new-password", "--player",
    ];

    /// <summary>Options that mean something beside another one alone.</summary>
    private static readonly (string Part, string Command)[] Parts =
        [("--payer", "--web-payment"), ("--dollars", "--web-payment"), ("--player", "--new-password")];

    private readonly Dictionary<string, string> _values = [];

    /// <exception cref="FormatException">There is no such option, or it lacks its value.</exception>
    public CommandLine(string[] words)
    {
        for (var i = 0; i < words.Length; i++)
        {
            var option = words[i];
            if (!Options.Contains(option) || _values.ContainsKey(option))
                throw new FormatException($"\"{option}\" means nothing here. There are {string.Join(", ", Options)}, once each.");
            _values[option] = i + 1 < words.Length && !words[i + 1].StartsWith("--", StringComparison.Ordinal) ? words[++i] : "";
            if (_values[option].Length == 0 && option != "--players")
                throw new FormatException($"\"{option}\" needs a value after it.");
        }
        foreach (var (part, command) in Parts)
        {
            if (_values.ContainsKey(part) && !_values.ContainsKey(command))
                throw new FormatException($"\"{part}\" belongs to \"{command}\".");
        }
    }

    public string DataFolder => this["--data"] ?? Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Storylamp",
        "backend");

    /// <summary>The option's value, empty when it has none; null when it is absent.</summary>
    public string? this[string option] => _values.GetValueOrDefault(option);

    /// <summary>The option's value where that is an ID, which may have been typed in capitals; the server's have none.</summary>
    public string? IdOf(string option) => this[option]?.ToLowerInvariant();

    /// <summary>How the server is to run.</summary>
    /// <exception cref="FormatException">It can't run like that.</exception>
    public BackendOptions ReadServer(Action<object> tell) => new()
    {
        DataFolder = DataFolder,
        BundleFolder = FindContent(this["--bundles"] ?? Path.Combine(AppContext.BaseDirectory, "assetbundles", "android")),
        Address = IPAddress.TryParse(this["--address"] ?? "127.0.0.1", out var address)
            ? address
            : throw new FormatException("\"--address\" should be one of this machine's, or 0.0.0.0 for all of them."),
        Port = ushort.TryParse(this["--port"] ?? "5080", CultureInfo.InvariantCulture, out var port)
            ? port
            : throw new FormatException("\"--port\" should be a number up to 65535."),
        PublicUrl = this["--public-url"] is not { } url ? null
            : Uri.TryCreate(url, UriKind.Absolute, out var known) && known is { Scheme: "http" or "https", PathAndQuery: "/" }
                ? known
                : throw new FormatException("\"--public-url\" should be like \"https://stories.example\", without a path."),
        MayForgetAll = false,
        OnFailure = tell,
        OnSlip = tell,
    };

    private static string FindContent(string folder) => PublishedBundles.AreIn(folder) ? folder
        : throw new FormatException($"There is no content for games in {folder}, or its \"{PublishedBundles.HashList}\" is damaged. "
            + "\"--bundles\" names a folder that has some, such as \"assetbundles/android\".");
}
