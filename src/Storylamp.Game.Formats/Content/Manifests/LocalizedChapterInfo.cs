using Storylamp.Engine.Records;

namespace Storylamp.Game.Content;

/// <summary>What a player reads about a chapter before playing it.</summary>
public sealed class LocalizedChapterInfo
{
    public string language = "";
    public Version version;

    /// <summary>Shown in the book's preview and at the end of the chapter before.</summary>
    public string description = "";

    /// <summary>The description of a book of the exclusive collection; may hold "&lt;br&gt;".</summary>
    public string popup_description = "";

    /// <summary>Set by the reader from the asset's name, as is <see cref="chapterNumber"/>.</summary>
    [NotInRecord]
    public string fullBookId = "";

    [NotInRecord]
    public int chapterNumber;

    public string popupDescription => popup_description;
}
