/*
 * Walks through the values of PurchasedProductType except Unknown, asks SellersProxy who sells
 * each, and hands Rules.Hold one message for a product without a seller and one for a result
 * window that no view provides.
 */
using Storylamp.Gallery;
using Storylamp.Game.Economy;
using Storylamp.Game.Startup;

namespace Storylamp.Game.Tests.Economy;

public sealed class SellersTests
{
    [Fact]
    public void Whatever_is_sold_has_a_seller_whose_result_can_be_shown()
    {
        using var game = new TestGame().WithEconomy();
        var sellers = Enum.GetValues<PurchasedProductType>().Except([PurchasedProductType.Unknown])
            .Select(product => (product, seller: game.Facade.GetSellersProxy().Find(product))).ToList();
        Rules.Hold([
            .. sellers.Where(one => one.seller == null)
                .Select(one => $"Nobody sells {one.product}: its proxy must be an [Offer], or stand in {nameof(GameParts)}, and join {nameof(SellersProxy)} in its constructor."),
            .. sellers.Where(one => one.seller?.ResultWindow is { } window && !game.Host.Windows.IsKnown(window))
                .Select(one => $"{one.product} is shown by {one.seller!.ResultWindow}, but no view has that [WindowTemplate]."),
        ]);
    }
}
