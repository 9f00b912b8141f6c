/*
 * Runs the full-screen window that shows one group of books as a scrolling grid. Show puts the
 * window on the stack of closable windows, slides it in, sets title and icon, and lets ShowBooks
 * cut the books into rows, whose controls MakeRow builds by index. Close takes the window off the
 * stack and slides it out, but the window is destroyed in OnRemove. The filler knows the covers of
 * the shown group and refreshes them when the notifications hooked up in the constructor arrive.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Shows a whole group of the lobby. A row of the grid fades in when it is first seen.</summary>
public sealed class UILobbyBooksGroupWindowMediator : UIWindowMediator
{
    public const string Name = "UILobbyBooksGroupWindowMediator";

    /// <summary>
    /// Has to agree with the three star columns that MakeRow defines for an ordinary group.
    /// </summary>
    private const int Columns = 3;
    private const double Gap = 20;
    private const double RowHeight = 580;
    private const double ExclusiveRowHeight = 300;
    private const double FadeTime = 0.3;
    private const double FadeDelay = 0.3;

    private readonly UILobbyBooksGroupWindow _window;
    private readonly BookListScreenFiller _filler;

    public UILobbyBooksGroupWindowMediator(UILobbyBooksGroupWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        _filler = new BookListScreenFiller(facade);
        On<LobbyBookDataVO>(LoadedLobbyBooksProxy.BookDataChanged, _filler.UpdateBookCovers);
        On<ChapterManifest>(ChapterUnlock.OnChapterBoughtEvent, chapter => _filler.Refill(chapter.GetFullId()));
        On<UIBookPassButtonMediator>(UIBookPassButtonMediator.RefreshBookPassTimers, _filler.RefreshPassTimers);
        On(TickerCommand.OneSecondHasPassed, _filler.RefreshEventTimers);
        OnAny(() => _filler.Refill(), BookListScreenFiller.ChangesOfCovers);
    }

    private CommonClosableWindow Frame => (CommonClosableWindow)_window.closableWindow!;

    public void Show(string group, IReadOnlyList<LobbyBookDataVO> books)
    {
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        _window.PutOnTop();
        // The window counts as shown when the slide has ended, whereas Close reports it hidden
        // before its slide begins.
        Frame.SlideIn(() => SendNotification(OnFullScreenUIWindowShown, this), new Avalonia.Vector(-1, 0));
        // Follows the window's own PutOnTop, so that the top menu lies above the window and not
        // beneath it.
        facade.GetTopMenuPanelMediator().PutOnTop();
        _window.Title.SetText(group.ToLocalized(facade));
        _window.GroupIcon.IsVisible = facade.GetLobbyGroupIconsProxy().TryToGetLobbyGroupIcon(group, out var icon);
        _window.GroupIcon.Source = icon;
        ShowBooks(group, books);
        SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, Name);
    }

    public override void Close(Action? onComplete = null)
    {
        SendNotification(OnFullScreenUIWindowHidden, this);
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        Frame.SlideOut(onComplete, new Avalonia.Vector(1, 0), withAnimation: true);
    }

    public override void SetWindowActive(bool active) => _window.IsVisible = active;

    public override void OnRemove() => _window.Destroy();

    private void ShowBooks(string group, IReadOnlyList<LobbyBookDataVO> books)
    {
        var isExclusive = group == LobbyGroups.Exclusive;
        // Seven books make rows of 3, 3 and 1; in the exclusive group they make seven rows of one.
        var rows = books.Chunk(isExclusive ? 1 : Columns).ToList();
        // The filler must forget the covers of the group shown before, or refreshes would still go
        // to them.
        _filler.ClearCachedBookCovers();
        _window.Scroll.Offset = default;
        _window.Rows.SetItems([.. rows.Select(_ => isExclusive ? ExclusiveRowHeight : RowHeight)], MakeRow);

        Control MakeRow(int index)
        {
            var row = new Grid { Opacity = 0, ColumnSpacing = Gap };
            foreach (var (column, book) in rows[index].Index())
            {
                var cover = LobbyShelf.GetBookCoverTemplateForGroup(group);
                // NaN is Avalonia's automatic width: it lifts any fixed width of the template, so
                // that the cover can take the width of its column.
                cover.Width = double.NaN;
                _filler.Fill(cover, book);
                Grid.SetColumn(cover, column);
                row.Children.Add(cover);
            }
            // A last row with fewer books still gets three columns, so a single cover there takes
            // a third of the width like those above it.
            row.ColumnDefinitions = new ColumnDefinitions(isExclusive ? "*" : "*,*,*");
            // The row is built transparent and starts to fade on entering the visual tree: it
            // waits 0.3 and then fades for 0.3.
            row.AttachedToVisualTree += (_, _) => row.Tweens().FadeTo(row, 1, FadeTime).After(FadeDelay);
            return row;
        }
    }
}
