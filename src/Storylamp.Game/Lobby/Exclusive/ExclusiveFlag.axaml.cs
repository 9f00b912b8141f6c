/*
 * Fills the flag from a book's manifest: novels and other exclusive books differ in caption and
 * colour, and the flag hides for books outside the collection.
 */
using Avalonia.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Tells that a book belongs to the exclusive collection, or to the novels in it.</summary>
public sealed partial class ExclusiveFlag : UserControl
{
    public ExclusiveFlag() => InitializeComponent();

    public void Show(LocalizedBookManifest book, IFacade facade)
    {
        IsVisible = book.isExclusiveCollectionBook;
        Caption.SetText((book.isExclusiveNovel ? "#festival_tag" : "#exclusive_tag").ToLocalized(facade));
        Face.Background = book.isExclusiveNovel ? LobbyUIConfig.NovellBlue : LobbyUIConfig.ExclusiveOrange;
        // Without an icon for the group the flag still shows, with its caption alone.
        Icon.IsVisible = facade.GetLobbyGroupIconsProxy().TryToGetLobbyGroupIcon(LobbyGroups.Exclusive, out var icon);
        Icon.Source = icon;
    }
}
