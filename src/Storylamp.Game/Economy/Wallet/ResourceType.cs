/*
 * Tells NotEnoughResourceVO.IsSettled whether to compare the wallet's keys or its diamonds.
 */
namespace Storylamp.Game.Economy;

public enum ResourceType
{
    Keys = 0,
    Diamonds = 1,
}
