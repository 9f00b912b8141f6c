using Storylamp.Engine.Records;

namespace Storylamp.Game.Content;

/// <summary>What a chapter's speakers are called in one language, and what its pictures show.</summary>
public sealed class ChapterDisplayNames : IRecordHooks
{
    /// <summary>The names that the story uses.</summary>
    public string[] stageNameIds = [];

    /// <summary>The name shown for each of them.</summary>
    public string[] displayNames = [];

    /// <summary>What the heroine is called in each language of the story until the player gives her another name.</summary>
    public string[] usualNames = [];

    /// <summary>What is seen in each view of a place, for who hears the screen; in the language of the story.</summary>
    public Dictionary<string, string> views = [];

    /// <summary>What is said in the recorded calls, by their bundles; in the language of the story.</summary>
    public Dictionary<string, CallWords> calls = [];

    /// <summary>The names shown, by those that the story uses.</summary>
    [NotInRecord]
    public Dictionary<string, string> names = [];

    void IRecordHooks.AfterReading()
    {
        names = [];
        foreach (var (id, name) in stageNameIds.Zip(displayNames))
            names[id] = name;
    }
}
