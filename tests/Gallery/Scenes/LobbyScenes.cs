using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;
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
        Begin(facade, "evenfall1", chapter: 1, day: 1);
        Begin(facade, "orchard1", chapter: 2, day: 2);
        await PreparedLobby.Register(facade);
        var lobby = await Show(facade);
        await facade.host.Loop.Frames(3);
        lobby.window.GetVisualDescendants().OfType<ScrollViewer>().First().Offset = new Vector(0, 1480);
    }

    /// <summary>A catalogue of 300 books, to see that many cost no more than few.</summary>
    public static async Task ThreeHundredBooks(IFacade facade)
    {
        await PreparedLobby.Register(facade, ManyBooks.Copy);
        await Show(facade);
    }

    private static void Begin(IFacade facade, string fullBookId, int chapter, int day) => BookProgressUtility.SetChapterProgressFor(
        facade, fullBookId, new BookProgressCurrentChapterVO
        {
            chapterNumber = chapter,
            hasAlreadyStarted = true,
            lastOpened = new DateTime(2026, 3, day, 0, 0, 0, DateTimeKind.Utc),
        });

    private static async Task<LobbyWindowMediator> Show(IFacade facade)
    {
        var lobby = (LobbyWindowMediator)await facade.LoadAndRegisterWindowIfNotPresent<UILobbyWindow>(
            "UILobby", LobbyWindowMediator.Name, facade.host.Canvas.uiRoot, isActive: true);
        lobby.BuildAndFillLobbyLayout(facade.GetLobbyBookListProxy().lobbyBookList);
        facade.SendNotification(LobbyWindowMediator.UpdateQuickContinueUI, facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("ml1"));
        await PreparedEconomy.ShowTopMenu(facade);
        return lobby;
    }
}
