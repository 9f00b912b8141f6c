namespace Storylamp.Game.Story;

/// <summary>Reads "Speaker: text". Square brackets stand for markup, since the story's own language has other uses for angles.</summary>
public sealed class DialogueLineParser : ICmdParser
{
    private const string ExpressionTag = "fe_";

    public ICmdData? TryParse(string line, IReadOnlyList<string> tags)
    {
        var colon = line.IndexOf(':');
        if (colon < 0 || line.Contains("CMD", StringComparison.Ordinal) || line[0] is '*' or '+' or '{')
            return null;
        return new DialogueLineCmdData
        {
            characterName = line[..colon],
            dialogueLine = colon + 2 < line.Length ? ReadMarkup(line[(colon + 2)..]) : "...",
            isNameHidden = tags.Contains("hidden_name"),
            showNpcAsPlayer = tags.Contains("show_as_player"),
            showPlayerAsNpc = tags.Contains("show_as_npc"),
            instantEmotion = tags.Contains("instant_emotion"),
            isAlone = tags.Contains("alone"),
            facialExpression = tags.LastOrDefault(tag => tag.StartsWith(ExpressionTag, StringComparison.Ordinal))
                ?.Replace(ExpressionTag, "") ?? "neutral",
        };
    }

    private static string ReadMarkup(string text) =>
        text.Replace('[', '<').Replace(']', '>').Replace("color=%", "color=#").TrimEnd('\n', '\r');
}
