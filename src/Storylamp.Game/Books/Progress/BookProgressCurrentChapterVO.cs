using Storylamp.Engine.Records;
using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>Where the player stands in a book.</summary>
public sealed class BookProgressCurrentChapterVO : IRecordHooks
{
    public const int FirstChapter = 1;

    [SaveStateProperty]
    public int chapterNumber = FirstChapter;

    /// <summary>The version of the chapter's manifest when it was started.</summary>
    [SaveStateProperty]
    public Version chapterVersion;

    /// <summary>The chapter was started and not finished.</summary>
    [SaveStateProperty]
    public bool hasAlreadyStarted;

    /// <summary>The last chapter that is out was finished.</summary>
    [SaveStateProperty]
    public bool hasCompleted;

    /// <summary>How often the player put the book or a chapter back to its beginning: another device sees by it that they meant to.</summary>
    [SaveStateProperty]
    public int timesBegunAnew;

    [NotInRecord, SaveStateProperty]
    public DateTime lastOpened;

    [RecordField]
    private long _lastOpenedTicks;

    /// <summary>Whether there is anything to begin once more.</summary>
    public bool hasBegun => hasAlreadyStarted || hasCompleted || chapterNumber > FirstChapter;

    void IRecordHooks.BeforeWriting() => _lastOpenedTicks = lastOpened.Ticks;

    void IRecordHooks.AfterReading()
    {
        lastOpened = _lastOpenedTicks.ToUtcDate();
        // Nobody could open a book at a chapter before its first.
        chapterNumber = Math.Max(chapterNumber, FirstChapter);
    }
}
