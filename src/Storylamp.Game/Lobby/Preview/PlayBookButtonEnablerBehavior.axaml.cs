/*
 * Shows a book's PlayButtonState either as a button to press or as plain text in its place.
 * RefreshButton works everything out anew from the book and keeps none of it, so it has to be
 * called again when progress or purchases change.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The one button of a book: play, go on, the next book; or why there is nothing to play now.</summary>
public sealed partial class PlayBookButtonEnablerBehavior : UserControl
{
    public PlayBookButtonEnablerBehavior() => InitializeComponent();

    public event Action? Pressed
    {
        // Each handler is wrapped in a new lambda that is not kept, so it could not be found again
        // to detach it. Subscribers therefore stay for the button's lifetime.
        add => PlayButton.Click += (_, _) => value?.Invoke();
        remove => throw new NotSupportedException();
    }

    public void RefreshButton(LobbyBookDataVO book, IFacade facade)
    {
        var state = PlayButtonState.Of(book, facade);
        var text = state.TextKey.ToLocalized(facade);
        PlayButton.IsVisible = state.CanBePressed;
        Rest.IsVisible = !state.CanBePressed;
        PlayText.SetText(text);
        RestText.SetText(text);
        var costsDiamonds = book.bookManifest.isExclusiveCollectionBook;
        Price.IsVisible = state.IsToBeBought;
        KeyIcon.IsVisible = !costsDiamonds;
        DiamondIcon.IsVisible = PriceText.IsVisible = costsDiamonds;
        var diamonds = facade.GetExclusiveCollectionEventProxy().GetPriceOf(book.bookManifest).Now;
        PriceText.Text = $"{diamonds}";
        // Books of the exclusive collection cost their current price in diamonds, the others one
        // key; it is spoken only if the chapter is still to be bought.
        var price = costsDiamonds ? SpokenPrice.Of(diamonds, discount: null, facade) : PurchaseItemVO.Type.Keys.ToAmount(facade, 1);
        // The lobby begins with this button, whose book only eyes know.
        PlayButton.SetSpokenName($"{book.bookManifest.previewBookName}: {text}", state.IsToBeBought ? price : "");
    }

    public void SetBackground(IBrush background) => PlayButton.Background = background;
}
