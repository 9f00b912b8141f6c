/*
 * Shows the lobby and what opens from it, and supplies the lobby that other scenes build on. A
 * scene first registers the lobby's data through PreparedLobby, then calls Show, which loads the
 * windows, fills the shelves and brings up the menu and navigation bar. Reading progress has to be
 * written by Begin before registration, and scrolling or previews come after Show.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;
using Avalonia;
using Storylamp.Engine.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class LobbyScenes
{
    public static async Task Shelf(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        await Show(facade);
    }

    /// <summary>Further down, for a player who has begun some books.</summary>
    public static async Task ShelfBelow(IFacade facade)
    {
        // Progress is written before the lobby is registered, so the shelves are built for a
        // player who has it. The later day makes orchard1 the book opened last.
        Begin(facade, "evenfall1", chapter: 1, day: 1);
        Begin(facade, "orchard1", chapter: 2, day: 2);
        await PreparedLobby.Register(facade);
        var lobby = await Show(facade);
        // A ScrollViewer limits its offset to the content it has measured, so the position is set
        // only after a few frames of layout.
        await facade.host.Loop.Frames(3);
        lobby.window.GetVisualDescendants().OfType<ScrollViewer>().First().Offset = new Vector(0, 1480);
    }

    /// <summary>Pulled down past its beginning.</summary>
    public static async Task ShelfPulled(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        var lobby = await Show(facade);
        await facade.host.Loop.NextFrame();
        // Sets the pulled distance directly on the ScrollViewer, which shows the state without a
        // pointer being dragged.
        lobby.window.GetVisualDescendants().OfType<ScrollViewer>().First().SetValue(PullDown.AmountProperty, 240);
    }

    public static async Task Preview(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        await ShowPreview(facade);
    }

    /// <summary>The same further down, with a series and a chapter that costs a key.</summary>
    public static async Task PreviewBelow(IFacade facade)
    {
        // With chapter 2 begun, the preview has progress to show.
        Begin(facade, "ml1", chapter: 2, day: 2);
        await PreparedLobby.Register(facade);
        await Show(facade);
        facade.GetPlayerPlaythroughProgressProxy().SetSeenBookPreviewV2InitialAnimation();
        facade.SendNotification(OpenBookPreviewCommand.Name, facade.GetBooksListProxy().GetManifestForBook("ml1"));
        await facade.host.Loop.Seconds(0.5);
        // The half second lets the preview build its list before it is scrolled. Single requires
        // exactly one such list in the window.
        facade.GetPlayBookPreviewWindowMediator().Window.GetVisualDescendants().OfType<BookPreviewScrollRect>().Single().SetScrollPositionToLast();
    }

    public static async Task Group(IFacade facade)
    {
        // Registers the enlarged catalogue, so the group has enough books to fill its page.
        await PreparedLobby.Register(facade, ManyBooks.Copy);
        await Show(facade);
        facade.SendNotification(ShowLobbyBooksGroupCommand.Name, "#book_tag_mystery");
    }

    public static async Task Reset(IFacade facade)
    {
        await Preview(facade);
        // The reset window is shown over the preview that Preview has left open.
        facade.GetUIBookResetWindowMediator().Show();
    }

    public static async Task UpdateNeeded(IFacade facade)
    {
        await Preview(facade);
        facade.GetCriticalUpdateUIMediator().ShowUI(new Game.Core.Version(2, 1, 0));
    }

    /// <summary>A catalogue of 300 books, to see that many cost no more than few.</summary>
    public static async Task ThreeHundredBooks(IFacade facade)
    {
        await PreparedLobby.Register(facade, ManyBooks.Copy);
        await Show(facade);
    }

    /// <summary>Opens a book's preview in a lobby that is registered.</summary>
    internal static async Task ShowPreview(IFacade facade)
    {
        // Shows the lobby itself, so callers only register it beforehand; calling Show as well
        // would fill it twice.
        await Show(facade);
        facade.GetPlayerPlaythroughProgressProxy().SetSeenBookPreviewV2InitialAnimation();
        facade.SendNotification(OpenBookPreviewCommand.Name, facade.GetBooksListProxy().GetManifestForBook("orchard1"));
    }

    /// <summary>
    /// Writes progress for one book as already started in the given chapter. The day only serves to
    /// order books by when they were last opened, and the fixed UTC time keeps that order the same
    /// on every machine.
    /// </summary>
    private static void Begin(IFacade facade, string fullBookId, int chapter, int day) => BookProgressUtility.SetChapterProgressFor(
        facade, fullBookId, new BookProgressCurrentChapterVO
        {
            chapterNumber = chapter,
            hasAlreadyStarted = true,
            lastOpened = new DateTime(2026, 3, day, 0, 0, 0, DateTimeKind.Utc),
        });

    /// <summary>
    /// Needs a registered lobby and returns its mediator, so that callers can reach into the
    /// window.
    /// </summary>
    internal static async Task<LobbyWindowMediator> Show(IFacade facade)
    {
        await PreparedLobby.LoadWindows(facade);
        var lobby = facade.GetLobbyWindowMediator();
        // The windows must be loaded before their mediator can be fetched, and the layout is
        // filled while the lobby isn't shown yet, so it appears complete.
        lobby.BuildAndFillLobbyLayout(facade.GetLobbyBookListProxy().lobbyBookList);
        facade.SendNotification(UpdateQuickContinueBookCommand.Name);
        await PreparedEconomy.ShowTopMenu(facade);
        lobby.Show();
        facade.GetNavigationBarMediator().Show();
        return lobby;
    }
}
