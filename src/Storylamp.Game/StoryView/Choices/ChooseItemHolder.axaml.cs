/*
 * Shows one choice as a picture button with a price tag on it. Show sets the picture once, then
 * hands over to ShowPrice, which can be called again alone when discounts change.
 */
using Avalonia.Controls;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>A choice that is shown as a thing.</summary>
public sealed partial class ChooseItemHolder : Button
{
    private readonly PriceTag _price = new();

    public ChooseItemHolder()
    {
        InitializeComponent();
        PriceGround.Child = _price;
    }

    public InkChoiceVO linkedChoice { get; private set; }

    /// <summary>
    /// Styles are looked up by exact type, so without this the Button theme would not apply to the
    /// subclass.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    public void Show(InkChoiceVO choice, ShowItemAsset item, DiscountType? discount)
    {
        ItemPicture.Source = item.sprite;
        Ground.IsVisible = !item.fullscreen;
        ShowPrice(choice, discount);
    }

    public void ShowPrice(InkChoiceVO choice, DiscountType? discount)
    {
        // The choice is replaced as well, since a repriced one is another value.
        linkedChoice = choice;
        PriceGround.IsVisible = choice.isPremium && !choice.alreadyBought;
        _price.Show(choice.cost, choice.discountedPrice, discount);
        this.SetSpokenName(SpokenChoice.OfItem(choice, discount, GameView.GetFacade(this)!));
    }
}
