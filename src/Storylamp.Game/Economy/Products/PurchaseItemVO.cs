namespace Storylamp.Game.Economy;

/// <summary>Something that is given: a reward, or a part of a pack.</summary>
public sealed class PurchaseItemVO
{
    public Type type;
    public int amount;

    public PurchaseItemVO()
    {
    }

    public PurchaseItemVO(Type type, int amount)
    {
        this.type = type;
        this.amount = amount;
    }

    /// <summary>
    /// Whether the player can be given this at all. A day pass can't: it always belongs to a book. Whoever reads a
    /// configuration refuses one that promises what cannot be given.
    /// </summary>
    public bool CanBeGiven() => amount is > 0 and <= Slip.MaxAmount && type is >= Type.Diamonds and <= Type.HourPass and not Type.DayPass;

    public enum Type
    {
        Diamonds = 0,
        Keys = 1,
        OutfitTickets = 2,
        HaircutTickets = 3,
        ChoiceTickets = 4,
        DayPass = 5,
        HourPass = 6,
    }
}
