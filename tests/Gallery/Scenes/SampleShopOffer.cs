/*
 * Fills a place in the carousel with a plain titled panel that has nothing to buy.
 */
using Avalonia.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;

namespace Storylamp.Gallery.Scenes;

/// <summary>Stands for any offer in the shop's carousel.</summary>
[DontGenerateFacadeExtension]
internal sealed class SampleShopOffer(IFacade facade, int place)
    : UIShopCarouselOfferMediator<Border>(MakePanel(place), $"SampleShopOffer{place}", facade)
{
    public override int priority => place;

    public override PurchaseExecutor? GetPurchaseExecutorOrNull() => null;

    /// <summary>
    /// Static because the base constructor's arguments need it before the object exists. Places
    /// count from zero, titles from one: place 0 reads "Offer 1".
    /// </summary>
    private static Border MakePanel(int place) => new()
    {
        Classes = { "panel" },
        Child = new TextBlock { Classes = { "title", "center" }, Text = $"Offer {place + 1}", VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center },
    };
}
