/*
 * Takes a choice such as "PRICE_TIER 3 ID a1 Go on" apart into its price and its answer, and tells
 * paid choices from free ones.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Storylamp.Content.Stories;

/// <summary>The text of a choice as stories write it.</summary>
public static partial class ChoiceText
{
    private static readonly int[] Tiers = [1, 2, 3, 4, 5, 6, 7, 100, 101, 102, 103];

    public static bool TryRead(string text, out string answer)
    {
        var match = Form().Match(text);
        answer = match.Groups["answer"].Value;
        var tier = match.Groups["tier"];
        // A free choice has no tier and passes. "PRICE_TIER 8 ID a1 Go" has the right form but
        // fails, since 8 is not in Tiers.
        return match.Success && (!tier.Success || HasPrice(int.Parse(tier.ValueSpan, CultureInfo.InvariantCulture)));
    }

    public static bool HasPrice(int tier) => Tiers.Contains(tier);

    /// <summary>
    /// Only the beginning counts, so a paid choice with a mistake further on is still taken as
    /// paid.
    /// </summary>
    public static bool IsPaid(string text) => text.StartsWith("PRICE_TIER", StringComparison.Ordinal);

    [GeneratedRegex(@"^(FREE|PRICE_TIER (?<tier>\d{1,3}) ID) \w+ (?<answer>.+)$")]
    private static partial Regex Form();
}
