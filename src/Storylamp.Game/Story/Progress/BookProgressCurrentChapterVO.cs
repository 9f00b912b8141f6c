using Storylamp.Engine.Records;

namespace Storylamp.Game.Story;

/// <summary>Where the player stands in a book.</summary>
public sealed class BookProgressCurrentChapterVO : IRecordHooks
{
    public const int FirstChapter = 1;

    public int chapterNumber = FirstChapter;

    /// <summary>The version of the chapter's manifest when it was started.</summary>
    public Version chapterVersion;

    /// <summary>The chapter was started and not finished.</summary>
    public bool hasAlreadyStarted;

    /// <summary>The last chapter that is out was finished.</summary>
    public bool hasCompleted;

    [NotInRecord]
    public DateTime lastOpened;

    [RecordField]
    private long _lastOpenedTicks;

    void IRecordHooks.BeforeWriting() => _lastOpenedTicks = lastOpened.Ticks;

    void IRecordHooks.AfterReading() => lastOpened = new DateTime(_lastOpenedTicks);
}
