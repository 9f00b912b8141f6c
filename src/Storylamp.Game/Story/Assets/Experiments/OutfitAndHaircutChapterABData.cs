using Storylamp.Engine.Records;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Story;

/// <summary>An experiment: bundles that take the place of a book's looks in one language.</summary>
public sealed class OutfitAndHaircutChapterABData : ICheckedRecord
{
    /// <summary>The full id of the book; the experiment holds for all its chapters.</summary>
    public string chapterID = "";

    public string language = "";

    /// <summary>The bundles' full names. One that ends in "x_abtest" takes the place of the look x.</summary>
    public string[] bundlesName = [];

    public IEnumerable<string?> FindDoubts() => [Slip.OfLanguages([language], nameof(language))];
}
