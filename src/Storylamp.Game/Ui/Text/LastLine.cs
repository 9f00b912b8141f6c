namespace Storylamp.Game.Ui;

/// <summary>Lets no text that wraps end with a line of a single short word.</summary>
public static class LastLine
{
    private const char NoBreakSpace = '\u00A0';

    /// <summary>Stands between the words of Thai, where a line may end.</summary>
    internal const string ThaiBoundary = "\u200B\u2060";

    /// <summary>What is shorter seldom wraps.</summary>
    private const int ShortestText = 20;

    /// <summary>Two words that are longer might not fit on one line of a small card.</summary>
    private const int LongestPair = 12;

    /// <summary>Keeps the last two words together.</summary>
    public static string Fill(string text)
    {
        if (text.Length < ShortestText)
            return text;
        var end = FindBoundary(text, text.Length);
        if (end <= 0 || text.Length - FindBoundary(text, end) - 1 > LongestPair || text.IndexOf('>', end) >= 0)
            return text;
        return text[end] == ' ' ? text[..end] + NoBreakSpace + text[(end + 1)..] : text.Remove(end, ThaiBoundary.Length);
    }

    private static int FindBoundary(string text, int before) => Math.Max(
        text.LastIndexOf(' ', before - 1),
        text.LastIndexOf(ThaiBoundary, before - 1, StringComparison.Ordinal));
}
