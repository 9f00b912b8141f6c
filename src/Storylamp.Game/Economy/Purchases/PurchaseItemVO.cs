namespace Storylamp.Game.Economy;

/// <summary>Something that is given: a reward, or a part of a pack.</summary>
public sealed class PurchaseItemVO
{
    public Type type;
    public int amount;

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
