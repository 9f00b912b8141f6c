namespace Storylamp.Game.Story;

/// <summary>Reads one kind of stage command: its keyword, then its arguments.</summary>
/// <param name="keyword">Where the arguments begin, such as "CMD FadeToBG ".</param>
/// <param name="isMeant">Whether a line is such a command.</param>
/// <param name="read">Makes the command of its arguments; null when they are not what it needs.</param>
public sealed class StageCmdParser(string keyword, Func<string, bool> isMeant, Func<string, ICmdData?> read) : ICmdParser
{
    /// <summary>A command whose line starts with the keyword.</summary>
    public static StageCmdParser Starting(string keyword, Func<string, ICmdData?> read) =>
        new(keyword, line => line.StartsWith(keyword, StringComparison.Ordinal), read);

    /// <summary>A command whose word may stand anywhere in the line; its arguments are cut as if it stood at the start.</summary>
    public static StageCmdParser Holding(string word, Func<string, ICmdData?> read) =>
        new($"CMD {word} ", line => line.Contains(word, StringComparison.Ordinal), read);

    public ICmdData? TryParse(string line, IReadOnlyList<string> tags) =>
        isMeant(line) ? read(line.Length > keyword.Length ? line[keyword.Length..] : "") : null;
}
