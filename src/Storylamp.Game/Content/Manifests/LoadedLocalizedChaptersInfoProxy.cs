namespace Storylamp.Game.Content;

/// <summary>The descriptions of all chapters in the lobby, by the full id of their book.</summary>
public sealed class LoadedLocalizedChaptersInfoProxy : Proxy
{
    public const string Name = "LoadedLocalizedChaptersInfoProxy";

    public LoadedLocalizedChaptersInfoProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new Dictionary<string, List<LocalizedChapterInfo>>();
    }

    public Dictionary<string, List<LocalizedChapterInfo>> chaptersInfo =>
        (Dictionary<string, List<LocalizedChapterInfo>>)data!;

    public void Add(LocalizedChapterInfo info)
    {
        if (!chaptersInfo.TryGetValue(info.fullBookId, out var ofBook))
            chaptersInfo[info.fullBookId] = ofBook = [];
        ofBook.AddIfNotPresent(info);
    }

    public LocalizedChapterInfo? GetForBookAndChapterNumber(string fullBookId, int chapterNumber)
    {
        var found = GetLocalizedChapterInfoOrNull(fullBookId, chapterNumber);
        if (found == null)
            Ovrix.LogError($"Can't find chapter info for book {fullBookId} : {chapterNumber}");
        return found;
    }

    /// <summary>The same without a word in the log, for a chapter that may not exist.</summary>
    public LocalizedChapterInfo? GetLocalizedChapterInfoOrNull(string fullBookId, int chapterNumber) =>
        chaptersInfo.GetValueOrDefault(fullBookId)?.Find(info => info.chapterNumber == chapterNumber);
}
