/*
 * Splits a story line at its first colon into speaker and text, and turns the line's tags into the
 * properties of one DialogueLineCmdData. Each Read method goes through the tags by itself and
 * passes over what it does not know, without logging. IsKnown is a separate check that TryParse
 * does not call, so a new kind of tag needs both a pattern there and a reader here.
 */
using System.Text.RegularExpressions;

namespace Storylamp.Game.Story;

/// <summary>Reads "Speaker: text". Square brackets stand for markup, since the story's own language has other uses for angles.</summary>
public sealed partial class DialogueLineParser : ICmdParser
{
    private const string ExpressionTag = "fe_";

    /// <summary>Whether a line can be marked with that.</summary>
    public static bool IsKnown(string tag) => KnownTag.IsMatch(tag) || Movement.IsMatch(tag);

    public ICmdData? TryParse(string line, IReadOnlyList<string> tags)
    {
        // Only the first colon divides: "Mira: at 5:30" gives the speaker "Mira" and the text "at
        // 5:30".
        var colon = line.IndexOf(':');
        // The test for a colon has to come first: it also rules out an empty line, on which
        // line[0] would throw.
        if (colon < 0 || line.Contains("CMD", StringComparison.Ordinal) || line[0] is '*' or '+' or '{')
            return null;
        var text = line[(colon + 1)..].TrimStart();
        // Plain tags must match exactly. Where several tags set the expression or the place, the
        // last one wins; "elias fe_sad" does not start with "fe_" and so leaves the speaker's
        // expression alone.
        return new DialogueLineCmdData
        {
            characterName = line[..colon],
            dialogueLine = text.Length > 0 ? ReadMarkup(text) : "...",
            isNameHidden = tags.Contains("hidden_name"),
            showNpcAsPlayer = tags.Contains("show_as_player"),
            showPlayerAsNpc = tags.Contains("show_as_npc"),
            instantEmotion = tags.Contains("instant_emotion"),
            isAlone = tags.Contains("alone"),
            isSeenAlone = tags.Contains("aside"),
            without = ReadNames("without ", tags),
            listeners = ReadNames("with ", tags),
            faces = ReadFaces(tags),
            things = ReadThings(line[..colon], tags),
            movements = ReadMovements(line[..colon], tags),
            placeBefore = tags.Select(ReadPlace).LastOrDefault(place => place != null),
            facialExpression = tags.LastOrDefault(tag => tag.StartsWith(ExpressionTag, StringComparison.Ordinal))
                ?.Replace(ExpressionTag, "") ?? "neutral",
        };
    }

    /// <summary>
    /// The whole tag must match, and people are written in lower case here, as PersonOf returns
    /// them.
    /// </summary>
    [GeneratedRegex(@"^(([a-z]+ )?fe_\w+|hidden_name|show_as_player|show_as_npc|instant_emotion|alone|aside|without( [a-z]+)+|with( [a-z_]+)+|(FadeTo|PanTo)BG \w+|(\w+ )?holds \w+)$")]
    private static partial Regex KnownTag { get; }

    /// <summary>Movements of art/motion.json that a line can tell of.</summary>
    [GeneratedRegex(@"^((?<who>[a-z]+) )?(?<does>nods|denies|shrugs|sighs|chuckles|looks_up|looks_away)$")]
    private static partial Regex Movement { get; }

    /// <summary>
    /// The blank at the end of the prefix belongs to it: it keeps "with " from also taking "without
    /// elias". Names from several such tags are joined, and null, not an empty array, means that
    /// there are none.
    /// </summary>
    private static string[]? ReadNames(string tagged, IReadOnlyList<string> tags)
    {
        var names = tags.Where(tag => tag.StartsWith(tagged, StringComparison.Ordinal))
            .SelectMany(tag => tag.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1..]).ToArray();
        return names.Length > 0 ? names : null;
    }

    /// <summary>Reads "elias fe_sad"; "fe_sad" alone is how the speaker looks.</summary>
    private static Dictionary<string, string>? ReadFaces(IReadOnlyList<string> tags)
    {
        Dictionary<string, string>? faces = null;
        foreach (var tag in tags)
        {
            // Exactly two words are needed, and the name is taken as it is written. A later tag
            // for the same person replaces the earlier one.
            if (tag.Split(' ') is [var who, var face] && face.StartsWith(ExpressionTag, StringComparison.Ordinal))
                (faces ??= [])[who] = face[ExpressionTag.Length..];
        }
        return faces;
    }

    /// <summary>Reads "holds letter", which means the speaker, and "elias holds letter".</summary>
    private static Dictionary<string, string>? ReadThings(string speaker, IReadOnlyList<string> tags)
    {
        Dictionary<string, string>? things = null;
        foreach (var tag in tags)
        {
            // The slice before "holds" may be empty, and then the speaker stands in: for
            // "Mira_wedding", "holds letter" is stored as "mira" with "letter".
            if (tag.Split(' ') is [.. var who, "holds", var thing])
                (things ??= [])[DialogueLineCmdData.PersonOf(who.FirstOrDefault(speaker))] = thing;
        }
        return things;
    }

    /// <summary>Reads "nods", which means the speaker, and "elias nods".</summary>
    private static Dictionary<string, string>? ReadMovements(string speaker, IReadOnlyList<string> tags)
    {
        Dictionary<string, string>? movements = null;
        // The pattern's first group is optional; where it did not match, the speaker's name is
        // reduced by PersonOf, so that both forms give the same kind of key.
        foreach (var tag in tags.Select(tag => Movement.Match(tag)).Where(tag => tag.Success))
            (movements ??= [])[tag.Groups["who"] is { Success: true, Value: var who } ? who : DialogueLineCmdData.PersonOf(speaker)] = tag.Groups["does"].Value;
        return movements;
    }

    /// <summary>
    /// Splits at the first blank only, so everything after it is the view; a command without a view
    /// gives a single piece and therefore null.
    /// </summary>
    private static IPlaceCmdData? ReadPlace(string tag) => tag.Split(' ', 2) switch
    {
        ["FadeToBG", var view] => new FadeToBgCmdDataVO(view.Trim()),
        ["PanToBG", var view] => new PanToBgCmdDataVO(view.Trim()),
        _ => null,
    };

    /// <summary>
    /// For example, "[color=%ff0000]No[/color]" becomes "&lt;color=#ff0000&gt;No&lt;/color&gt;".
    /// Every square bracket is replaced, so the text cannot show one itself.
    /// </summary>
    private static string ReadMarkup(string text) =>
        text.Replace('[', '<').Replace(']', '>').Replace("color=%", "color=#").TrimEnd('\n', '\r');
}
