namespace Storylamp.Game.Story;

/// <summary>An experiment: a story that takes the place of a chapter's own in one language.</summary>
public sealed class DialogsChapterABData
{
    /// <summary>The chapter, such as "ml1_ch2".</summary>
    public string chapterID = "";

    public string language = "";

    public string bundleName = "";
}
