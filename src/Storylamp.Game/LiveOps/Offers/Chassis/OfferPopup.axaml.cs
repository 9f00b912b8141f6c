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
        Items.Children.Clear();
        foreach (var item in page.Items)
        {
            var view = new PurchaseItem();
            Items.Children.Add(view);
            view.SetVo(item);
            view.HeapUp();
        }
        Heading.SetText(page.Title.ToLocalized(facade));
        Text.SetText(page.Text.ToLocalized(facade));
        Price.Text = page.Price;
        FullPrice.Text = page.FullPrice;
        FullPrice.IsVisible = !string.IsNullOrEmpty(page.FullPrice) && page.FullPrice != page.Price;
        BadgeText.Text = page.Badge;
        Badge.IsVisible = !string.IsNullOrEmpty(page.Badge);
        BuyButton.SetSpokenName($"{Heading.Text} {page.Price}");
    }

    /// <summary>Shows a countdown; a time that is over changes nothing.</summary>
    /// <param name="left">What is left.</param>
    /// <param name="format">A text with "{0}" where the time stands; without one, it stands at the end.</param>
    public void SetTimer(TimeSpan left, string format)
    {
        if (left < TimeSpan.Zero)
            return;
        var whole = format.Contains("{0}", StringComparison.Ordinal) ? format : format + " {0}";
        TimerText.SetText(whole.Replace("{0}", left.ConvertToShortTimerText()).Trim());
    }
}
