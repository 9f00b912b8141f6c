using Storylamp.Gallery;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Tests.Economy;

public sealed class SellersTests
{
    [Fact]
    public void Whatever_is_sold_has_a_seller_whose_result_can_be_shown()
    {
        using var game = new TestGame().WithEconomy();
        var windows = game.Host.Windows;
        Assert.Multiple([.. Enum.GetValues<PurchasedProductType>().Except([PurchasedProductType.Unknown]).Select(product => (Action)(() =>
        {
            var seller = game.Facade.GetSellersProxy().Find(product);
            Assert.True(seller != null, $"Nobody sells {product}: its proxy joins {nameof(SellersProxy)} in its constructor.");
            Assert.True(
                seller.ResultWindow == null || windows.IsKnown(seller.ResultWindow),
                $"{product} names a result window that no [WindowTemplate] has: {seller.ResultWindow}");
        }))]);
    }
}
