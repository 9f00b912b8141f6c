/*
 * Fills one side of a comparison between two saved player states. Show writes the header, the time
 * of last reading, the amounts, the passes and the books, and needs the opposite state only to
 * leave out books that are the same in both. Tickets and passes disappear at zero, whereas
 * diamonds, keys and chapters show their number even then.
 */
using System.Globalization;
using Avalonia.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>What the player sees of a state before choosing it.</summary>
public sealed partial class StateUIHolder : UserControl
{
    public StateUIHolder() => InitializeComponent();

    public Button chooseButton => ChooseButton;

    /// <param name="header">What the state is called.</param>
    /// <param name="state">The state.</param>
    /// <param name="other">The one beside it.</param>
    /// <param name="facade">The game.</param>
    public void Show(string header, SyncPublicPlayerState state, SyncPublicPlayerState other, IFacade facade)
    {
        Header.SetText(header);
        // Both sides use the same button text, so the header goes in front to tell the two buttons
        // apart by their spoken names.
        ChooseButton.SetSpokenName($"{header}: {"#conflict_choose".ToLocalized(facade)}");
        // The kind is set to Utc first because ConvertTimeFromUtc throws on a Local one.
        var read = TimeZoneInfo.ConvertTimeFromUtc(
            DateTime.SpecifyKind(state.GetLastReadDate(), DateTimeKind.Utc), facade.host.Loop.Clock.LocalTimeZone);
        LastRead.Text = read.ToString("dd.MM.yyyy  HH:mm", CultureInfo.InvariantCulture);
        // A default date means that no reading time is known, so the text made from it is hidden.
        LastRead.IsVisible = state.GetLastReadDate() != default;
        ShowBooks(state, other, facade);
        Diamonds.Text = $"{state.GetDiamonds():D}";
        Keys.Text = $"{state.GetKeys():D}";
        ShowIfAny(Tickets, state.GetTickets());
        ShowPasses(state);
        ChaptersPlayed.Text = $"{state.GetTotalChaptersPlayed():D}";
    }

    private static void ShowIfAny(TextBlock number, int amount)
    {
        number.Text = $"{amount:D}";
        // Hides the whole parent, so whatever stands beside the number goes with it; the number
        // therefore needs a parent.
        number.Parent!.SetCurrentValue(IsVisibleProperty, amount > 0);
    }

    private void ShowPasses(SyncPublicPlayerState state)
    {
        var storage = new BookPassesStorageVO();
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, storage);
        foreach (var (number, type) in (ReadOnlySpan<(TextBlock, BookPassStorageVO.Type)>)
            [(HourPasses, BookPassStorageVO.Type.Hour), (DayPasses, BookPassStorageVO.Type.Day), (GoldPasses, BookPassStorageVO.Type.Gold)])
        {
            // Counts only passes that are neither over nor offers: of three Hour passes, one over
            // and one in state Offer, the number is 1. Without a list it is 0.
            ShowIfAny(number, storage.bookPasses?.Count(pass => pass.type == type && !pass.isOver && pass.state != BookPassStorageVO.State.Offer) ?? 0);
        }
    }

    /// <summary>
    /// The book that was read last, at the time that stands above it, how far it is and the words that the player left it with; then all others that are not the same in
    /// the state beside this one.
    /// </summary>
    private void ShowBooks(SyncPublicPlayerState state, SyncPublicPlayerState other, IFacade facade)
    {
        // The filter must come after the sorting, since index 0 spares the leading book even when
        // both states have it alike. With A read last, B alike on both sides and C different, A
        // and C remain. Describe then drops books without a loaded manifest, so the next one may
        // move up to the front.
        var books = state.GetBooks()
            .OrderByDescending(book => book.Id == state.GetLastReadBook())
            .ThenByDescending(book => book.Records.GetDateTimeOrDefault(nameof(BookProgressCurrentChapterVO.lastOpened)))
            .Where((book, index) => index == 0 || !state.HasSameBook(other, book.Id))
            .Select(book => Describe(book.Id, book.Records, facade)).OfType<(string Name, string Chapter, string Heroine, string LastWords)>().ToList();
        BookPanel.IsVisible = books.Count > 0;
        var last = books.FirstOrDefault();
        Book.SetText(last.Name ?? "");
        Chapter.SetText(last.Chapter ?? "");
        Heroine.SetText(last.Heroine ?? "");
        Heroine.IsVisible = Heroine.Text?.Length > 0;
        LastWords.SetText(last.LastWords ?? "");
        LastWords.IsVisible = last.LastWords?.Length > 0;
        OtherBooks.SetText(string.Join(" · ", books.Skip(1).Select(book =>
            ((string[])[book.Name, book.Heroine, book.Chapter]).Where(text => text.Length > 0).JoinAsList(facade))));
        OtherBooks.IsVisible = books.Count > 1;
    }

    /// <summary>Two devices may be in one chapter, each with a heroine of its own.</summary>
    private static (string Name, string Chapter, string Heroine, string LastWords)? Describe(string id, SyncPublicPlayerState records, IFacade facade)
    {
        if (facade.FindLoadedLobbyBooksProxy()?.GetDataForBookIdOrNull(id)?.bookManifest is not { } book)
            return null;
        var chapter = Math.Max(
            records.GetIntOrDefault(nameof(BookProgressCurrentChapterVO.chapterNumber)), BookProgressCurrentChapterVO.FirstChapter);
        var line = Ink.Story.GetText(records.GetValueOrDefault(nameof(StoryStateJsonDataVO.stateJson)) ?? "");
        // The last words come only from a line that parses as dialogue; anything else gives an
        // empty text, which hides LastWords.
        return (book.previewBookName, BookTexts.GetChapterText(chapter, book.availableChapters, facade),
            records.GetValueOrDefault(nameof(PlayerOverallDataVO.name)) ?? "",
            new DialogueLineParser().TryParse(line.Trim(), []) is DialogueLineCmdData { dialogueLine: var words } ? words : "");
    }
}
