using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>An experiment: bundles that take the place of a book's looks in one language.</summary>
public sealed class OutfitAndHaircutChapterABData
{
    /// <summary>The full id of the book; the experiment holds for all its chapters.</summary>
    public string chapterID = "";

    public string language = "";

    /// <summary>The bundles' full names. One that ends in "x_abtest" takes the place of the look x.</summary>
    public string[] bundlesName = [];
}
