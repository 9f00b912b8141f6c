/*
 * Carries a book's data from its author's description to the game. Its fields start with usable
 * defaults, so what a description leaves out is empty, zero or false, and the list is main.
 * ToManifest then makes the manifest for one language, taking both titles from the texts and all
 * else unchanged.
 */
using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>A book as its author describes it.</summary>
public sealed class BookSource
{
    public const string MainList = "main";
    public const string ExclusiveList = "exclusive";
    public const string NovelList = "novel";

    public string bookId = "";
    public int bookInSeries;

    /// <summary>The list that the book stands in: main, exclusive or novel.</summary>
    public string list = MainList;

    public int availableChapters;
    public bool isFullyReleased;
    public string updateDay = "";
    public bool isNew;
    public string nextBookInSeries = "";
    public bool isExclusiveCollectionBook;
    public int diamondsPrice;
    public int offerDiamondsPrice;
    public string[] belongsToGroups = [];
    public int[] orderInGroups = [];
    public string keyTag = "";
    public string[] previewTags = [];
    public Dictionary<string, BookTexts> texts = [];
    public LookSource[] outfits = [];
    public LookSource[] haircuts = [];
    public ReplaceIdMapping[] replaceOutfitIds = [];
    public ReplaceIdMapping[] replaceHaircutIds = [];

    /// <summary>
    /// The list, the outfits, the haircuts and the replaced ids do not go into the manifest, so a
    /// change to them does not show here. Both group arrays are copied, while previewTags is handed
    /// over as it is.
    /// </summary>
    public LocalizedBookManifest ToManifest(string language) => new()
    {
        bookId = bookId,
        bookInSeries = bookInSeries,
        lobbyBookName = texts.In(language).lobbyBookName,
        previewBookName = texts.In(language).previewBookName,
        availableChapters = availableChapters,
        isFullyReleased = isFullyReleased,
        updateDay = updateDay,
        isNew = isNew,
        nextBookInSeries = nextBookInSeries,
        isExclusiveCollectionBook = isExclusiveCollectionBook,
        diamondsPrice = diamondsPrice,
        offerDiamondsPrice = offerDiamondsPrice,
        belongsToGroups = [.. belongsToGroups],
        orderInGroups = [.. orderInGroups],
        keyTag = keyTag,
        previewTags = previewTags,
    };
}
