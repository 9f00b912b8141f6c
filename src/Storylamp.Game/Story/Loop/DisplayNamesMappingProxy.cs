using System.Text.RegularExpressions;
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>The names of the chapter's speakers, in the player's language, and what its pictures show.</summary>
public sealed partial class DisplayNamesMappingProxy : Proxy
{
    public const string Name = "DisplayNamesMappingProxy";

    private const string VariablePrefix = "VAR ";

    public DisplayNamesMappingProxy(ChapterDisplayNames names, IFacade facade)
        : base(Name, facade)
    {
        data = names;
    }

    public ChapterDisplayNames names => (ChapterDisplayNames)data!;

    /// <summary>What is seen in a view of a place, for who hears the screen; empty if nobody wrote it down.</summary>
    public string GetDescriptionOf(string view) => names.views.GetValueOrDefault(view, "");

    /// <summary>The speaker's name; one written as "VAR mother_name" is the value of that story variable.</summary>
    public string GetDisplayNameFor(string stageNameId)
    {
        if (!names.names.TryGetValue(stageNameId, out var name))
        {
            Ovrix.LogError("No display name was found for " + stageNameId);
            return "...";
        }
        return name.StartsWith(VariablePrefix, StringComparison.Ordinal)
            ? facade.GetInkStoryProxy().GetVariable(name[VariablePrefix.Length..].Trim())
            : name;
    }

    /// <summary>Whether a text speaks of somebody by their name.</summary>
    public bool IsNamedIn(string text, string stageNameId) => names.names.ContainsKey(stageNameId)
        && Regex.IsMatch(text, $@"\b{Regex.Escape(GetDisplayNameFor(stageNameId))}\b", RegexOptions.IgnoreCase);

    /// <summary>
    /// What a narrator quotes of somebody, where their name follows it at once: "No," said Elias. What lies around it is blank,
    /// and half as long, since lines are written faster than said. Null if they say nothing.
    /// </summary>
    public string? FindQuoteOf(string text, string stageNameId)
    {
        var quotes = Quote.Matches(text);
        return quotes.Any(quote => IsNamedIn(quote.Groups["teller"].Value, stageNameId))
            ? string.Concat(text.Select((letter, index) => IsQuoted(index) ? $"{letter}" : index % 2 == 0 ? " " : ""))
            : null;

        bool IsQuoted(int index) => quotes.Any(quote => index >= quote.Index && index < quote.Groups["teller"].Index);
    }

    /// <summary>In the marks of all languages, with a few words after it in the same sentence.</summary>
    [GeneratedRegex(@"(?:""[^""]+""|“[^”]+”|„[^“]+“|«[^»]+»)(?<teller>[^.!?""“„«]{0,24})")]
    private static partial Regex Quote { get; }
}
