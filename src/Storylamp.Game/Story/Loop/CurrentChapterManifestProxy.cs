using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>The chapter that is open; registered only while there is one.</summary>
public sealed class CurrentChapterManifestProxy : Proxy
{
    public const string Name = "CurrentChapterManifestProxy";

    public CurrentChapterManifestProxy(ChapterManifest manifest, IFacade facade)
        : base(Name, facade)
    {
        data = manifest;
    }

    public ChapterManifest manifest => (ChapterManifest)data!;
}
