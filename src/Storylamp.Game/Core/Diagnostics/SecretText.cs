using System.Text.RegularExpressions;

namespace Storylamp.Game.Core;

/// <summary>Keeps tokens out of everything that is written down for others to read.</summary>
public static partial class SecretText
{
    public static string Hide(string text) => Token().Replace(text, "***");

    /// <summary>What follows the name of a token, in JSON or in an address.</summary>
    [GeneratedRegex("""(?<=token["']?\s*[:=]\s*["']?)[\w.+/=-]+""", RegexOptions.IgnoreCase)]
    private static partial Regex Token();
}
