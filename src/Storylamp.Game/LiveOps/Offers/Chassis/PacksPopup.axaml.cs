using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A window with some packs to choose from. One of this kind only adds its name and its mediator.</summary>
public abstract partial class PacksPopup : UIWindow
{
    protected PacksPopup(string id)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
    }

    public event Action<ShopCard>? Pressed;

    /// <summary>Begins a showing, with no packs yet.</summary>
    public void Reset(OfferPalette palette, string caption)
    {
        palette.Dress(this);
        Caption.SetText(caption);
        Timer.IsVisible = false;
        Cards.Children.Clear();
    }

    public void Add(PurchaseExecutor pack, ShopCardState state)
    {
        var card = new ShopCard();
        card.Pressed += _ => Pressed?.Invoke(card);
        Cards.Children.Add(card);
        card.SetPack(pack);
        card.Show(state);
        foreach (var other in Cards.Children)
            other.Width = Cards.Children.Count > 2 ? 260 : 350;
    }

    public void SetTimer(string text)
    {
        Timer.IsVisible = true;
        TimerText.SetText(text);
    }
}
