using Storylamp.Engine.Records;

namespace Storylamp.Game.Content;

/// <summary>The names of a chapter's speakers in one language.</summary>
public sealed class ChapterDisplayNames : IRecordHooks
{
    /// <summary>The names that the story uses.</summary>
    public string[] stageNameIds = [];

    /// <summary>The name shown for each of them.</summary>
    public string[] displayNames = [];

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
