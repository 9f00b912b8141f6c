using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia.Media;

namespace Storylamp.Game.Ui;

/// <summary>
/// Reads the small markup of the game's texts: <c>&lt;b&gt; &lt;i&gt; &lt;size=50&gt; &lt;color=#FFC966&gt; &lt;br&gt;</c>.
/// Anything else in angle brackets is text; a closing tag without its opening one shows nothing.
/// </summary>
public static partial class Markup
{
    public static bool HasTags(string text) => text.Contains('<') && Tag().IsMatch(text);

    /// <summary>The text as it is read, without tags.</summary>
    public static string Plain(string text) => HasTags(text) ? string.Concat(Parse(text).Select(run => run.Text)) : text;

    public static IReadOnlyList<MarkupRun> Parse(string text)
    {
        var runs = new List<MarkupRun>();
        var open = new List<(string Name, string Value)>();
        var position = 0;
        foreach (Match tag in Tag().Matches(text))
        {
            Add(text[position..tag.Index]);
            position = tag.Index + tag.Length;
            Apply(tag);
        }
        Add(text[position..]);
        return runs;

        void Apply(Match tag)
        {
            var name = tag.Groups["name"].Value.ToLowerInvariant();
            if (name == "br")
                Add("\n");
            else if (!tag.Groups["close"].Success)
                open.Add((name, tag.Groups["value"].Value));
            else if (open.FindLastIndex(other => other.Name == name) is >= 0 and var last)
                open.RemoveAt(last);
        }

        void Add(string piece)
        {
            if (piece.Length > 0)
                runs.Add(open.Aggregate(new MarkupRun(piece), With));
        }
    }

    private static MarkupRun With(MarkupRun run, (string Name, string Value) tag) => tag.Name switch
    {
        "b" => run with { IsBold = true },
        "i" => run with { IsItalic = true },
        "size" when double.TryParse(tag.Value, CultureInfo.InvariantCulture, out var size) && size > 0 => run with { Size = size },
        "color" when ReadColor(tag.Value) is { } color => run with { Color = color },
        _ => run,
    };

    /// <summary>A name, or "#RRGGBB" with the opacity, if any, at the end.</summary>
    private static Color? ReadColor(string value)
    {
        if (value.Length == 9 && value[0] == '#')
            value = "#" + value[7..] + value[1..7];
        return Color.TryParse(value, out var color) ? color : null;
    }

    [GeneratedRegex("""<(?<close>/)?(?<name>br|b|i|size|color)(\s*=\s*"?(?<value>[^">]*)"?)?\s*/?>""", RegexOptions.IgnoreCase)]
    private static partial Regex Tag();
}
