namespace Storylamp.Game.Lobby;

public sealed class RecBookListResult
{
    public RecListPurposeType type = RecListPurposeType.RECOMMENDED_BOOKS;

    /// <summary>Full book ids in the order to show.</summary>
    public List<string> recommendedBooks = [];

    /// <summary>Books to put in between, each at the place that <see cref="additionalSlotIndices"/> names.</summary>
    public List<string> booksForAdditionalSlots = [];

    public List<int> additionalSlotIndices = [];
    public bool isTestShow;
}
