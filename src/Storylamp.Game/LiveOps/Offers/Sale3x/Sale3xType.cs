/*
 * Tells apart the sales; the value 0 names none of them.
 */
namespace Storylamp.Game.LiveOps.Offers;

public enum Sale3xType
{
    sept20 = 1,
}
