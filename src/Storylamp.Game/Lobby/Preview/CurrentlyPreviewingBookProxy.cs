using Storylamp.Game.Content;

namespace Storylamp.Game.Lobby;

/// <summary>The chapter whose book's preview is open; registered only while one is.</summary>
public sealed class CurrentlyPreviewingBookProxy : Proxy
{
    public const string Name = "CurrentlyPreviewingBookProxy";

    public CurrentlyPreviewingBookProxy(ChapterManifest? chapterManifest, IFacade facade)
        : base(Name, facade)
    {
        data = chapterManifest;
    }

    public ChapterManifest? chapterManifest => (ChapterManifest?)data;

    public void SetChapterManifest(ChapterManifest? chapterManifest) => data = chapterManifest;

    /// <summary>Notes which chapter's book is previewed from now on.</summary>
    public static void Note(ChapterManifest? chapterManifest, IFacade facade)
    {
        if (facade.HasProxy(Name))
            facade.GetCurrentlyPreviewingBookProxy().SetChapterManifest(chapterManifest);
        else
            facade.RegisterProxy(new CurrentlyPreviewingBookProxy(chapterManifest, facade));
    }
}
