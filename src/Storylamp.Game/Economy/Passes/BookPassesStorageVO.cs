namespace Storylamp.Game.Economy;

public sealed class BookPassesStorageVO
{
    [SaveStateProperty]
    public List<BookPassStorageVO>? bookPasses;
}
