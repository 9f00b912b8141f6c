using Avalonia.Controls;
using Avalonia;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Books;

namespace Storylamp.Game.Lobby;

/// <summary>The rows of books under the large cover. A row is made when it comes near, and fades in when it is first seen.</summary>
public sealed class LobbyShelf(LazyStack rows, BookListScreenFiller filler, IFacade facade)
{
    private const double FadeTime = 0.3;
    private const double FadeDelay = 0.3;
    private const double ProgressTime = 0.5;
    private const double ProgressDelay = 0.5;
    private const double HelpBubbleWidth = 520;

    /// <summary>With fewer books than this, the row of begun books says that there is room.</summary>
    private const int BooksThatNeedNoHelp = 3;

    private readonly List<BookListTemplate> _hidden = [];

    public void Show(IReadOnlyList<KeyValuePair<string, List<LobbyBookDataVO>>> groups)
    {
        _hidden.Clear();
        rows.SetItems([.. groups.Select(group => HeightOf(group.Key))], index => MakeRow(groups[index].Key, groups[index].Value));
    }

    /// <summary>Lets the next row appear that is on the screen and was never seen; called once per frame.</summary>
    public void FadeInNext(ScrollViewer page)
    {
        if (_hidden.Find(hidden => hidden.IsVisible && hidden.TranslatePoint(default, page)?.Y < page.Bounds.Height) is not { } row)
            return;
        _hidden.Remove(row);
        row.Tweens().FadeTo(row, 1, FadeTime).After(FadeDelay);
        foreach (var cover in row.Covers.Shown.OfType<LobbyContinueSectionBookCoverTemplate>())
        {
            var progress = cover.Progress.Value;
            cover.Progress.Value = 0;
            row.Tweens().Between(0, progress, ProgressTime, value => cover.Progress.Value = value)
                .Ease(Ease.OutSine).After(ProgressDelay).On(cover.Progress);
        }
    }

    /// <summary>A cover of the kind in which a group shows its books.</summary>
    public static CommonBookCoverTemplate GetBookCoverTemplateForGroup(string group) => group switch
    {
        LobbyGroups.CurrentlyPlaying => new LobbyContinueSectionBookCoverTemplate(),
        LobbyGroups.Exclusive => new ExclusiveLobbyBookCoverTemplate(),
        _ => new LobbyBookCoverTemplate(),
    };

    private static double HeightOf(string group) => group switch
    {
        LobbyGroups.CurrentlyPlaying => 696,
        LobbyGroups.Exclusive => 408,
        _ => 664,
    };

    private static double WidthOf(string group, int count) => (group, count) switch
    {
        (LobbyGroups.Exclusive, 1) => 984,
        (LobbyGroups.Exclusive, _) => 900,
        _ => 292,
    };

    private BookListTemplate MakeRow(string group, List<LobbyBookDataVO> books)
    {
        var row = new BookListTemplate { Opacity = 0 };
        filler.ApplyGroupToBookListTemplate(group, row);
        _hidden.Add(row);
        var widths = Enumerable.Repeat(WidthOf(group, books.Count), books.Count).ToList();
        if (group == LobbyGroups.CurrentlyPlaying && books.Count < BooksThatNeedNoHelp)
            row.Covers.SetItems([.. widths, HelpBubbleWidth], index => index < books.Count ? MakeCover(index) : MakeHelpBubble());
        else
            row.Covers.SetItems(widths, MakeCover, (cover, index) => filler.Fill((CommonBookCoverTemplate)cover, books[index]));
        return row;

        Control MakeCover(int index)
        {
            var cover = GetBookCoverTemplateForGroup(group);
            filler.Fill(cover, books[index]);
            return cover;
        }
    }

    private LobbyHelpBubble MakeHelpBubble()
    {
        var bubble = new LobbyHelpBubble();
        bubble.Say("#lobby_continue_playing_filler_title_v2", "#lobby_continue_playing_filler_msg_v2", facade);
        return bubble;
    }
}
