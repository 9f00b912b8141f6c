using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Game.Books;
using Storylamp.Game.Ui;
using static Storylamp.Game.LiveOps.Events.WeeklyCalendarProxy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The gift that ends the week: a book, or diamonds for whom the book is no gift.</summary>
public sealed partial class UIWeeklyCalendarExclusive : UserControl
{
    public UIWeeklyCalendarExclusive() => InitializeComponent();

    public TextBlock dayText => DayText;

    /// <param name="book">Null when it does not exist in the player's language.</param>
    /// <param name="diamonds">What the book costs, or what is paid in its place.</param>
    public void SetGift(LobbyBookDataVO? book, int diamonds)
    {
        Price.Text = $"{diamonds}";
        RefreshCover(book);
        TagText.SetText(book?.bookManifest.keyTag ?? "");
        BookTitle.SetText(book?.bookManifest.previewBookName ?? "");
    }

    public void RefreshCover(LobbyBookDataVO? book) => Cover.Show(book?.covers?.loading ?? book?.covers?.exclusiveCover, withAnimation: false);

    public void RefreshState(bool isAvailable, ExclusiveState state)
    {
        Face.Classes.Set("selected", isAvailable);
        // Who has the book gets diamonds, and must not take them for its price.
        var isBook = state == ExclusiveState.NotReceived;
        Cover.IsVisible = BookTitle.IsVisible = TagFace.IsVisible = FreeText.IsVisible = isBook;
        Gift.IsVisible = !isBook;
        Price.TextDecorations = isBook ? TextDecorations.Strikethrough : null;
        SpokenAmount.SetFormat(Price, isBook ? "#spoken_usual_price_format" : null);
    }
}
