using Storylamp.Game.Content;

namespace Storylamp.Game.Analytics;

/// <summary>An answer or a look that the player chose.</summary>
public sealed class AnalyticsChoiceChosenVO
{
    public const string ChoiceChosen = "ChoiceChosen";

    public Type type;
    public Source source;
    public int priceTier;
    public string id = "";
    public ChapterManifest manifest = new();

    public string GetTypeString() => type switch
    {
        Type.Outlook => "outlook",
        Type.Hair => "hair",
        Type.Dialogue => "dialogue",
        _ => "",
    };

    public string GetSourceString() => source switch
    {
        Source.Interactive => "interactive",
        Source.Closet => "closet",
        Source.Program => "program",
        _ => "",
    };

    public enum Type
    {
        Outlook = 0,
        Hair = 1,
        Dialogue = 2,
    }

    public enum Source
    {
        /// <summary>The choices of the story.</summary>
        Interactive = 0,

        /// <summary>The player's own closet.</summary>
        Closet = 1,

        /// <summary>A closet that the story opened.</summary>
        Program = 2,
    }
}
