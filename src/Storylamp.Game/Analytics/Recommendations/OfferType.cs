/*
 * Separates offers from products, with Undefined as the default value.
 */
namespace Storylamp.Game.Analytics;

public enum OfferType
{
    Undefined = 0,
    Offer = 1,
    Product = 2,
}
