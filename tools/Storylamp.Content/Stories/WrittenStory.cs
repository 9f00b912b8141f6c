using System.Text.RegularExpressions;

namespace Storylamp.Content.Stories;

/// <summary>The story as its author wrote it, to find the place of a line that a player met.</summary>
public sealed class WrittenStory(string path)
{
    private readonly string[] _lines = [.. File.ReadLines(path).Select(line => line.TrimStart(' ', '\t', '-', '*', '+', '['))];

    public string Path { get; } = path;

    /// <summary>The line that begins and ends most like the text, whose middle may come from variables; 0 for no text.</summary>
    public int LineOf(string text) =>
        text.Length == 0 ? 0 : Enumerable.Range(0, _lines.Length).MaxBy(index => Likeness(_lines[index], text)) + 1;

    /// <summary>The first line after its declaration that a variable stands in.</summary>
    public int FirstUseOf(string variable) =>
        Array.FindIndex(_lines, line => !line.StartsWith("VAR ", StringComparison.Ordinal) && Regex.IsMatch(line, $@"\b{variable}\b")) + 1;

    private static int Likeness(string line, string text)
    {
        line = line.Split(" #")[0].TrimEnd(' ', ']');
        var begin = line.AsSpan().CommonPrefixLength(text);
        if (begin == Math.Max(line.Length, text.Length))
            return int.MaxValue;
        var end = 0;
        while (end < Math.Min(line.Length, text.Length) - begin && line[^(end + 1)] == text[^(end + 1)])
            end++;
        return begin + end;
    }
}
