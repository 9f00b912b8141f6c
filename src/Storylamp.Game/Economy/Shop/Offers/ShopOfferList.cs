using Avalonia.Controls;

namespace Storylamp.Game.Economy;

/// <summary>The offers in one area of the shop, in the order of their priorities.</summary>
/// <param name="put">Shows a panel at a place.</param>
/// <param name="take">Takes a panel away.</param>
public sealed class ShopOfferList(Action<Control, int> put, Action<Control> take)
{
    private readonly List<IUIShopOfferMediator> _offers = [];

    public void Add(IUIShopOfferMediator offer)
    {
        var next = _offers.FindIndex(other => other.priority >= offer.priority);
        var place = next < 0 ? _offers.Count : next;
        _offers.Insert(place, offer);
        var panel = offer.GetShopPanelObject();
        (panel.Parent as Panel)?.Children.Remove(panel);
        put(panel, place);
    }

    public void Remove(IUIShopOfferMediator offer)
    {
        if (_offers.Remove(offer))
            take(offer.GetShopPanelObject());
    }

    public int PlaceOf(string mediatorName) => _offers.FindIndex(offer => offer.mediatorName == mediatorName);

    public void OnShopShown(GameHost host)
    {
        foreach (var offer in _offers.ToList())
            host.Try(offer.OnShopShown);
    }
}
