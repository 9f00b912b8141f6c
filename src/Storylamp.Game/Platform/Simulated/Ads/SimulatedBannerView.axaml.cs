/*
 * Titles the banner with the name of a randomly picked book each time it enters the visual tree;
 * while no lobby books are loaded, the title stays unchanged.
 */
using Avalonia.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

internal sealed partial class SimulatedBannerView : UserControl
{
    public SimulatedBannerView()
    {
        InitializeComponent();
        AttachedToVisualTree += (_, _) =>
        {
            var books = GameView.GetFacade(this)?.FindLoadedLobbyBooksProxy()?.books;
            if (books is { Length: > 0 })
                Title.SetText(Random.Shared.GetItems(books, 1)[0].bookManifest.previewBookName);
        };
    }
}
