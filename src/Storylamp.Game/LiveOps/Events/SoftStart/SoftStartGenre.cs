/*
 * Numbers the genres by their place in the book lists.
 */
namespace Storylamp.Game.LiveOps.Events;

public enum SoftStartGenre
{
    Other = -1,
    Fantasy = 0,
    Sweet = 1,
    Spicy = 2,
}
