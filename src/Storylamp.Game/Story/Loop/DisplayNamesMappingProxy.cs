using System.Text.RegularExpressions;
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>The names of the chapter's speakers, in the player's language, and what its pictures show.</summary>
public sealed class DisplayNamesMappingProxy : Proxy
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
}
