using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>An offer's card in the carousel of the shop. One of this kind only adds its name, its colours and its mediator.</summary>
public abstract partial class OfferCard : UIWindow
{
    protected OfferCard(string id, OfferPalette palette)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
        palette.Dress(this);
    }

    public void Fill(OfferPage page, IFacade facade)
    {
        page.Palette?.Dress(this);
        Items.Children.Clear();
        foreach (var (index, item) in page.Items.Index())
        {
            var view = new PurchaseItem { Classes = { "small" }, Width = 160 };
            Items.Children.Add(view);
            view.SetVo(item);
            view.SetNote(page.Notes.ElementAtOrDefault(index));
        }
        Heading.SetText(page.Title.ToLocalized(facade));
        Price.Text = page.Price;
        FullPrice.Text = page.FullPrice;
        FullPrice.IsVisible = page.HasFullPrice;
        BadgeText.SetText(page.Badge);
        Badge.IsVisible = !string.IsNullOrEmpty(page.Badge);
        BuyButton.IsEnabled = page.CanBeTaken;
        // Who goes from button to button hears nothing else of the card.
        BuyButton.SetSpokenName(page.Items.Select(item => item.type.ToAmount(facade, item.amount)).Prepend(Heading.Text).Append(page.Price).JoinAsList(facade));
    }

    public void SetTimer(string text) => TimerText.SetText(text);
}
