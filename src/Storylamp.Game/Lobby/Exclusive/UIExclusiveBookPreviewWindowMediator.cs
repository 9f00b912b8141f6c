/*
 * Runs the common book preview and changes only which books of the series are offered beside it.
 */
using Storylamp.Game.Books;

namespace Storylamp.Game.Lobby;

/// <summary>The preview of books of the exclusive collection, among others of their kind.</summary>
public sealed class UIExclusiveBookPreviewWindowMediator(UIExclusiveBookPreviewWindow window, IFacade facade)
    : BookPreviewMediator(Name, "MoreBooksInSeriesExclusiveBookPreviewMediator", window, facade)
{
    public const string Name = "UIExclusiveBookPreviewWindowMediator";

    /// <summary>
    /// Keeps only exclusive books, then orders them by number in the series: 3, 1, 2 becomes 1, 2,
    /// 3. Books with equal numbers keep the order of the sorted list.
    /// </summary>
    protected override void ShowSeries(LobbyBookDataVO book, MoreBooksInSeriesMediator series) => series.SetBooksList(
    [
        .. facade.GetLobbyBookListProxy().GetSortedMoreBooksInSeries(book)
            .Where(other => other.bookManifest.isExclusiveCollectionBook).OrderBy(other => other.bookManifest.bookInSeries),
    ]);
}
