/*
 * Numbers the kinds of reward, with 0 standing for none.
 */
namespace Storylamp.Game.Economy;

public enum RewardType
{
    None = 0,
    Diamonds = 1,
    Keys = 2,
    OutfitTickets = 3,
    HaircutTickets = 4,
    ChoiceTickets = 5,
}
