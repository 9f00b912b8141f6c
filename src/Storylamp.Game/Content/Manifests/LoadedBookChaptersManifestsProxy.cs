/*
 * Collects chapter manifests in one list, which the constructor creates as the proxy's data, so
 * the cast in chapterManifests holds. Add fills it and the lookup searches it from the start; a
 * miss is logged as an error and gives null.
 */
namespace Storylamp.Game.Content;

/// <summary>The chapters of all books in the lobby.</summary>
public sealed class LoadedBookChaptersManifestsProxy : Proxy
{
    public const string Name = "LoadedBookChaptersManifestsProxy";

    public LoadedBookChaptersManifestsProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new List<ChapterManifest>();
    }

    public List<ChapterManifest> chapterManifests => (List<ChapterManifest>)data!;

    public void Add(ChapterManifest? manifest)
    {
        if (manifest == null)
            Ovrix.LogError("Trying to add a NULL chapter manifest");
        else
            chapterManifests.Add(manifest);
    }

    public ChapterManifest? GetForBookAndChapterNumber(string fullBookId, int chapterNumber)
    {
        // Both the book and the number must match. Add does not check for duplicates, so of two
        // equal entries the one added first is found.
        var found = chapterManifests.Find(chapter =>
            chapter.GetFullId() == fullBookId && chapter.chapterNumber == chapterNumber);
        if (found == null)
            Ovrix.LogError($"Can't find chapter manifest for book {fullBookId} : {chapterNumber}");
        return found;
    }
}
