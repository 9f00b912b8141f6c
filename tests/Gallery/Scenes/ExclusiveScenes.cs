/*
 * Shows an exclusive book during its offer: the offer itself, the preview, the group and the
 * series it belongs to. Prepare registers the lobby, adds an offer that is under way and only then
 * shows the lobby, so the shelves are built with the offer known. Each scene then sends the
 * notification that a player's action would lead to.
 */
using Avalonia.VisualTree;
using Storylamp.Game.Books;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;

namespace Storylamp.Gallery.Scenes;

/// <summary>A book of the exclusive collection in the days in which it costs less.</summary>
public static class ExclusiveScenes
{
    /// <summary>
    /// Used both in the offer's payload and to look up the manifest, so the two can't drift apart.
    /// </summary>
    private const string Book = "ml9";

    public static async Task ExclusiveOffer(IFacade facade)
    {
        await Prepare(facade);
        facade.SendNotification(OnLobbyBookPressedCommand.Name, facade.GetBooksListProxy().GetManifestForBook(Book));
    }

    public static async Task ExclusivePreview(IFacade facade)
    {
        await Prepare(facade);
        // With the animation marked as seen, the preview opens in its final state.
        facade.GetPlayerPlaythroughProgressProxy().SetSeenBookPreviewV2InitialAnimation();
        facade.SendNotification(OpenBookPreviewCommand.Name, facade.GetBooksListProxy().GetManifestForBook(Book));
    }

    public static async Task ExclusiveGroup(IFacade facade)
    {
        await Prepare(facade);
        facade.SendNotification(ShowLobbyBooksGroupCommand.Name, LobbyGroups.Exclusive);
    }

    public static async Task ExclusiveInSeries(IFacade facade)
    {
        await Prepare(facade);
        facade.GetPlayerPlaythroughProgressProxy().SetSeenBookPreviewV2InitialAnimation();
        // Opens another book of the series; the exclusive one is reached by scrolling to the end,
        // after half a second for the list to be built.
        facade.SendNotification(OpenBookPreviewCommand.Name, facade.GetBooksListProxy().GetManifestForBook("ml1"));
        await facade.host.Loop.Seconds(0.5);
        facade.GetPlayBookPreviewWindowMediator().Window.GetVisualDescendants().OfType<BookPreviewScrollRect>().Single().SetScrollPositionToLast();
    }

    private static async Task Prepare(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        var now = new DateTimeOffset(facade.GetTimeServerProxy().GetUtcDateNow());
        // The offer began 10 hours ago and ends in 14, so it spans 24 hours and is always under
        // way. The dates are texts holding Unix milliseconds, and the payload is JSON, in which
        // only the doubled braces insert the book id.
        facade.GetExclusiveCollectionEventProxy().Add(new BackendDtoClientSideBroadcast
        {
            startDate = $"{now.AddHours(-10).ToUnixTimeMilliseconds()}",
            finishDate = $"{now.AddHours(14).ToUnixTimeMilliseconds()}",
            payload = $$"""[{ "book": "{{Book}}" }]""",
        });
        await LobbyScenes.Show(facade);
    }
}
