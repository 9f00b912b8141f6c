using System.Globalization;
using Avalonia.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>What the player sees of a state before choosing it.</summary>
public sealed partial class StateUIHolder : UserControl
{
    public StateUIHolder() => InitializeComponent();

    public Button chooseButton => ChooseButton;

    public void Show(string header, SyncPublicPlayerState state, IFacade facade)
    {
        Header.SetText(header);
        ChooseButton.SetSpokenName($"{header}: {"#conflict_choose".ToLocalized(facade)}");
        var read = TimeZoneInfo.ConvertTimeFromUtc(
            DateTime.SpecifyKind(state.GetLastReadDate(), DateTimeKind.Utc), facade.host.Loop.Clock.LocalTimeZone);
        LastRead.Text = read.ToString("dd.MM.yyyy  HH:mm", CultureInfo.InvariantCulture);
        LastRead.IsVisible = state.GetLastReadDate() != default;
        ShowPlace(state, facade);
        Diamonds.Text = $"{state.GetDiamonds():D}";
        Keys.Text = $"{state.GetKeys():D}";
        ShowIfAny(Tickets, state.GetTickets());
        ShowPasses(state);
        ChaptersPlayed.Text = $"{state.GetTotalChaptersPlayed():D}";
    }

    private static void ShowIfAny(TextBlock number, int amount)
    {
        number.Text = $"{amount:D}";
        number.Parent!.SetCurrentValue(IsVisibleProperty, amount > 0);
    }

    private void ShowPasses(SyncPublicPlayerState state)
    {
        var storage = new BookPassesStorageVO();
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, storage);
        foreach (var (number, type) in (ReadOnlySpan<(TextBlock, BookPassStorageVO.Type)>)
            [(HourPasses, BookPassStorageVO.Type.Hour), (DayPasses, BookPassStorageVO.Type.Day), (GoldPasses, BookPassStorageVO.Type.Gold)])
        {
            ShowIfAny(number, storage.bookPasses?.Count(pass => pass.type == type && pass.state != BookPassStorageVO.State.Offer) ?? 0);
        }
    }

    /// <summary>The book that was read last, and how far.</summary>
    private void ShowPlace(SyncPublicPlayerState state, IFacade facade)
    {
        var (id, records) = state.GetBooks()
            .OrderByDescending(book => book.Records.GetDateTimeOrDefault(nameof(BookProgressCurrentChapterVO.lastOpened)))
            .FirstOrDefault();
        var book = id == null ? null : facade.FindLoadedLobbyBooksProxy()?.GetDataForBookIdOrNull(id)?.bookManifest;
        BookPanel.IsVisible = Heroine.IsVisible = book != null;
        if (book == null)
            return;
        Book.SetText(book.previewBookName);
        var chapter = records.GetIntOrDefault(nameof(BookProgressCurrentChapterVO.chapterNumber));
        Chapter.SetText(BookTexts.GetChapterText(chapter, book.availableChapters, facade));
        // Two devices may be in one chapter, each with a heroine of its own.
        Heroine.SetText(records.GetValueOrDefault(nameof(PlayerOverallDataVO.name)) ?? "");
        Heroine.IsVisible = Heroine.Text?.Length > 0;
    }
}
