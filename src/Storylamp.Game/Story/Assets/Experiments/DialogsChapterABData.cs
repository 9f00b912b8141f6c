using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Story;

/// <summary>An experiment: a story that takes the place of a chapter's own in one language.</summary>
public sealed class DialogsChapterABData : ICheckedRecord
{
    /// <summary>The chapter, such as "ml1_ch2".</summary>
    public string chapterID = "";

    public string language = "";

    public string bundleName = "";

    public IEnumerable<string?> FindDoubts() => [Slip.OfLanguages([language], nameof(language))];
}
