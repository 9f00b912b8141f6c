using System.Text.RegularExpressions;
using Storylamp.Engine.Records;
using Storylamp.Game.DevTools;

namespace Storylamp.Play.Tests;

/// <summary>The settings of an operator who has switched on all there is.</summary>
internal static partial class EverythingOn
{
    /// <summary>What the developer's launch screen can switch on, and all examples of the shipped settings but those that keep players out.</summary>
    public static string Settings(int week)
    {
        var examples = SettingsExamples.Text.Split("\"faults\": [")[0];
        var features = LaunchParametersScreenConfig.GetConfig().OfType<LaunchParametersScreenConfig.RemoteConfigEntry>()
            .Where(entry => !examples.Contains($"\"{entry.remoteConfigKey}\":", StringComparison.Ordinal))
            .Select(entry => $"\"{entry.remoteConfigKey}\": {RecordJson.Write(entry.remoteConfigValues[^1])},");
        return ThatKeepsOut().Replace(examples, "")
            .Replace("\"remoteConfig\": {", $"\"remoteConfig\": {{ {string.Join('\n', features)}", StringComparison.Ordinal)
            .Replace("24.12.2026", "09.03.2026", StringComparison.Ordinal)
            .Replace("\"recommendedBooks\": []", "\"recommendedBooks\": [\"ml1\", \"velvet1\", \"orchard1\", \"ml9\"]", StringComparison.Ordinal)
            .Repeat()
            // Each week brings new events.
            .Replace("-1\", ", $"-{week}\", ", StringComparison.Ordinal)
            + "}";
    }

    /// <summary>The same for each payment group.</summary>
    private static string Repeat(this string settings) => ForPaymentGroup().Replace(
        settings, match => string.Join(", ", Enumerable.Repeat(match.Value, 8)));

    [GeneratedRegex("""(?<="(couponsByPaymentGroup|offersForPaymentGroups)": \[)[^\]]*(?=\])""")]
    private static partial Regex ForPaymentGroup();

    [GeneratedRegex("""^.*force_update.*$""", RegexOptions.Multiline)]
    private static partial Regex ThatKeepsOut();
}
