namespace Storylamp.Game.Content;

/// <summary>One book of the catalogue in one language.</summary>
public sealed class LocalizedBookManifest
{
    /// <summary>Shared by the books of a series; never ends in a digit.</summary>
    public string bookId = "";

    /// <summary>The book's number in its series.</summary>
    public int bookInSeries;

    /// <summary>The title on a cover; may hold "&lt;br&gt;".</summary>
    public string lobbyBookName = "";

    public string previewBookName = "";

    /// <summary>The language that the story is told in, where that is not the one of this list; empty otherwise.</summary>
    public string storyLanguage = "";

    /// <summary>How many chapters are out.</summary>
    public int availableChapters;

    public bool isFullyReleased;

    /// <summary>The text key of the weekday on which new chapters appear, such as "#day_of_week_monday".</summary>
    public string updateDay = "";

    public bool isNew;

    /// <summary>The full id of the book that goes on with the story; empty when there is none.</summary>
    public string nextBookInSeries = "";

    /// <summary>Whether the book belongs to the collection that is sold whole, for diamonds.</summary>
    public bool isExclusiveCollectionBook;

    /// <summary>What a book of the collection costs; 0 for a gift.</summary>
    public int diamondsPrice;
    public int offerDiamondsPrice;

    /// <summary>The text keys of the lobby groups that show the book.</summary>
    public List<string> belongsToGroups = [];

    /// <summary>The book's place in each of these groups.</summary>
    public List<int> orderInGroups = [];

    /// <summary>A tag's id; in the loaded catalogue its text.</summary>
    public string keyTag = "";

    /// <inheritdoc cref="keyTag"/>
    public string[] previewTags = [];

    private string? _fullId;

    /// <summary>Whether the book must be bought for diamonds.</summary>
    public bool isSold => isExclusiveCollectionBook && diamondsPrice > 0;

    public bool hasNextBook => nextBookInSeries.Length > 0;

    /// <summary>Whether the book stands in its language's list of novels.</summary>
    public bool isExclusiveNovel { get; set; }

    /// <summary>The key of the book everywhere else, such as "ml1".</summary>
    public string GetFullId() => _fullId ??= $"{bookId}{bookInSeries}";

    public void CopyGroupsFrom(LocalizedBookManifest other)
    {
        belongsToGroups = [.. other.belongsToGroups];
        orderInGroups = [.. other.orderInGroups];
    }

    public override string ToString() => $"{bookId} {lobbyBookName}";
}
