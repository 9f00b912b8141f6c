/*
 * Decides which path a successful purchase takes through StoreAnswers.
 */
namespace Storylamp.Game.Platform;

public enum QeltBankProductType
{
    Consumable = 0,
    NonConsumable = 1,
    Subscription = 2,
}
