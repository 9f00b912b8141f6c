/*
 * Lays an OfferPage out in the offer's window. OfferPopupMediator calls Fill before each showing,
 * so the item lists are emptied first and optional parts are hidden again when the page lacks
 * them. It then calls SetTimer, and repeats that each second while the window is visible and there
 * is time to tell.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The window of an offer. One of this kind only adds its name, its colours and its mediator.</summary>
public abstract partial class OfferPopup : UIWindow
{
    protected OfferPopup(string id, OfferPalette palette)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
        palette.Dress(this);
    }

    public void Fill(OfferPage page, IFacade facade)
    {
        // A page without a palette keeps the colours last put on, which may be an earlier page's.
        page.Palette?.Dress(this);
        Items.Children.Clear();
        foreach (var (index, item) in page.Items.Index())
        {
            var view = new PurchaseItem();
            Items.Children.Add(view);
            view.SetVo(item);
            view.HeapUp();
            // Notes may be shorter than Items: with three items and one note, the second and third
            // get null.
            view.SetNote(page.Notes.ElementAtOrDefault(index));
        }
        BonusItems.Children.Clear();
        foreach (var item in page.Bonus)
        {
            var view = new PurchaseItem { Classes = { "small" }, Width = 160 };
            BonusItems.Children.Add(view);
            view.SetVo(item);
        }
        Bonus.IsVisible = page.Bonus.Count > 0;
        Emblem.Source = page.Emblem == null ? null : this.FindResource(page.Emblem) as IImage;
        Heading.SetText(page.Title.ToLocalized(facade));
        Text.SetText(page.Text.ToLocalized(facade));
        Price.Text = page.Price;
        FullPrice.Text = page.FullPrice;
        FullPrice.IsVisible = page.HasFullPrice;
        BadgeText.SetText(page.Badge);
        Badge.IsVisible = !string.IsNullOrEmpty(page.Badge);
        BuyButton.IsEnabled = page.CanBeTaken;
        BuyButton.SetSpokenName($"{Heading.Text} {page.Price}");
    }

    public void SetTimer(string? text)
    {
        // Null hides the countdown; an empty string would leave it visible without text.
        Timer.IsVisible = text != null;
        TimerText.SetText(text ?? "");
    }
}
