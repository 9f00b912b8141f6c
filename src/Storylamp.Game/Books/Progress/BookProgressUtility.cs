/*
 * Keeps a book's progress on disk, one file per kind of record, all found from the full book id.
 * Each getter or setter asks its path method for the file and then goes through Read or Write,
 * which hand the work to the host's file service. Nothing is cached here, so each call reaches
 * that service. The proxies for the heroine and for purchases load and save through these methods,
 * while the stage's custom state shares one setter with the story state.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

/// <summary>
/// The five files in which a book's progress lies. Reading gives null when there is no such file, or none that can be
/// read; writing null deletes it.
/// </summary>
public static class BookProgressUtility
{
    /// <summary>
    /// Part of the path of all five files. With another value, existing progress would not be
    /// found, and each read would give null as for a book never opened.
    /// </summary>
    private const string Folder = "books_progress";

    /// <summary>Whether some of it is not as it was saved last, since that was damaged.</summary>
    public static bool IsBehind(IFacade facade, string fullBookId) => new[]
    {
        GetBookChapterProgressPathByFullId(facade, fullBookId), GetStoryStatePathByFullId(facade, fullBookId),
        GetCustomStatePathByFullId(facade, fullBookId), GetPlayerOverallDataPathByFullId(facade, fullBookId),
        GetPremiumContentDataPathByFullId(facade, fullBookId),
    }.Any(facade.host.Files.IsBehind);

    public static BookProgressCurrentChapterVO? GetChapterProgressFor(IFacade facade, string fullBookId) =>
        Read<BookProgressCurrentChapterVO>(facade, GetBookChapterProgressPathByFullId(facade, fullBookId));

    public static void SetChapterProgressFor(IFacade facade, string fullBookId, BookProgressCurrentChapterVO? progress) =>
        Write(facade, GetBookChapterProgressPathByFullId(facade, fullBookId), progress);

    public static StoryStateJsonDataVO? GetStoryStateFor(IFacade facade, string fullBookId) =>
        Read<StoryStateJsonDataVO>(facade, GetStoryStatePathByFullId(facade, fullBookId));

    public static CurrentChapterCustomStateVO? GetCustomStateFor(IFacade facade, string fullBookId) =>
        Read<CurrentChapterCustomStateVO>(facade, GetCustomStatePathByFullId(facade, fullBookId));

    /// <summary>
    /// The saved story position and what the stage showed at that point belong together, so one
    /// call sets both. Each argument is handled by itself: a null deletes only its own file, and
    /// null for both forgets the chapter.
    /// </summary>
    public static void SetStoryStateFor(
        IFacade facade, string fullBookId, StoryStateJsonDataVO? storyState, CurrentChapterCustomStateVO? customState)
    {
        Write(facade, GetStoryStatePathByFullId(facade, fullBookId), storyState);
        Write(facade, GetCustomStatePathByFullId(facade, fullBookId), customState);
    }

    /// <summary>Forgets the chapter that was left in the middle.</summary>
    public static void DeleteStoryStateFor(IFacade facade, string fullBookId) =>
        SetStoryStateFor(facade, fullBookId, null, null);

    public static PlayerOverallDataVO? GetPlayerOverallDataFor(IFacade facade, string fullBookId) =>
        Read<PlayerOverallDataVO>(facade, GetPlayerOverallDataPathByFullId(facade, fullBookId));

    /// <summary>
    /// The reload action is passed on with the record for the file service to use. It plays no part
    /// when the player is null, since then the file is only deleted.
    /// </summary>
    public static void SetPlayerOverallDataFor(IFacade facade, string fullBookId, PlayerOverallDataVO? player, Action? reload = null) =>
        Write(facade, GetPlayerOverallDataPathByFullId(facade, fullBookId), player, reload);

    public static PremiumContentSaveDataVO? GetPremiumContentDataFor(IFacade facade, string fullBookId) =>
        Read<PremiumContentSaveDataVO>(facade, GetPremiumContentDataPathByFullId(facade, fullBookId));

    public static void SetPremiumContentDataFor(IFacade facade, string fullBookId, PremiumContentSaveDataVO? premium, Action? reload = null) =>
        Write(facade, GetPremiumContentDataPathByFullId(facade, fullBookId), premium, reload);

    /// <summary>
    /// Reading, writing and the check for damage all take their paths from these methods, so they
    /// agree on the file. The suffixes must stay different from each other, or two records of one
    /// book would overwrite each other.
    /// </summary>
    public static string GetBookChapterProgressPathByFullId(IFacade facade, string fullBookId) =>
        PathOf(facade, fullBookId, "_chp");

    public static string GetStoryStatePathByFullId(IFacade facade, string fullBookId) => PathOf(facade, fullBookId, "_strst");

    public static string GetCustomStatePathByFullId(IFacade facade, string fullBookId) => PathOf(facade, fullBookId, "_cstst");

    public static string GetPlayerOverallDataPathByFullId(IFacade facade, string fullBookId) =>
        PathOf(facade, fullBookId, "_plrst");

    public static string GetPremiumContentDataPathByFullId(IFacade facade, string fullBookId) =>
        PathOf(facade, fullBookId, "_pchsd");

    /// <summary>
    /// Only the id goes through SafeName; the suffix is added afterwards, with no file extension.
    /// The chapter progress thus lies in the player's folder under "books_progress", in a file
    /// named by the safe id followed by "_chp".
    /// </summary>
    private static string PathOf(IFacade facade, string fullBookId, string suffix) =>
        Path.Combine(facade.host.PlayerFolder, Folder, SafeName.Id(fullBookId) + suffix);

    private static T? Read<T>(IFacade facade, string path) where T : class => facade.host.Files.GetFromFileOrNull<T>(path);

    /// <summary>
    /// Takes any record as an object, so that one null check decides between deleting and saving
    /// for all five kinds.
    /// </summary>
    private static void Write(IFacade facade, string path, object? record, Action? reload = null)
    {
        if (record == null)
            facade.host.Files.DeleteFileIfExists(path);
        else
            facade.host.Files.SaveObjectToFile(path, record, reload: reload);
    }
}
