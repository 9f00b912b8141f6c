/*
 * Turns notifications about chapters, choices, the lobby and recommended books into analytics
 * events. The constructor does all the wiring: each Event call pairs a notification with an event
 * name and, where there is something to tell, a function that makes parameters from the body.
 * Special serves the cases where the event name depends on the body or the event may be withheld,
 * so those handlers call the hub themselves.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.Analytics;

/// <summary>Books: what is looked at, read and chosen.</summary>
internal sealed class ReadingEvents : EventTable
{
    private const int LastCountedChapter = 5;

    public ReadingEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        // The push flag is read from the mediator when the parameters are made, because the
        // manifest in the notification does not carry it.
        Event<ChapterManifest>(LoadChapterContentsCommand.AnalyticsLoadedChapter, "chapter_loaded", PlayerAndTime | SessionId, chapter =>
            [.. BookAndChapter(chapter), ("app_opened_from_push", facade.GetQeltControllerMediator().AnyNotificationsClicked)]);
        Event<ChapterManifest>(WriteCompletedChapterProgressCommand.AnalyticsPlayedThroughChapter, "chapter_finished", PlayerAndTime, BookAndChapter);
        Event<ChapterManifest>(CheckBookCompletionProgressCommand.AnalyticsPlayedToCurrentEndOfBook, "book_finished", PlayerAndTime, BookAndChapter);
        Event<ChapterManifest>(ChapterStart.AnalyticsRecommendedBookOpened, "recommended_books_open", PlayerAndTime, BookAndChapter);
        Special<int>(WriteCompletedChapterProgressCommand.ChaptersPlayedChanged, CountChapters);
        Special<IReadOnlyList<InkChoiceVO>>(DisplayChoicesCommand.AnalyticsStoryChoiceDisplay, ReportChoices);
        Event<AnalyticsChoiceChosenVO>(AnalyticsChoiceChosenVO.ChoiceChosen, "choice_chosen", choice =>
            [.. BookAndChapter(choice.manifest), ("type", choice.GetTypeString()), ("source", choice.GetSourceString()),
                ("price_Tier_Number", choice.priceTier), ("spent_on_id", choice.id)]);
        Event<string>(OnPhenotypeChosenCommand.AnalyticsPhenotypeSelected, "phenotype_selected", PlayerAndTime, id =>
            [.. CurrentChapter(), ("phenotype_id", id)]);
        Event<BreadcrumbCmdDataVO>(BreadcrumbCommand.AnalyticsBreadcrumb, "breadcrumb", Player, breadcrumb =>
            [.. CurrentChapter(), ("breadcrumb_Number", breadcrumb.breadcrumbNumber)]);
        // The event name travels in the body, so one notification can lead to differently named
        // events; a fixed name in an Event call could not do that.
        Special<AnalyticsVoicelineVO>(UIAudioCallWindowMediator.AnalyticsVoiceline, call =>
            hub.LogEventWithMainParameters(call.eventName, None,
                ("bookname", call.bookname), ("chapter_number", call.chapterNumber), ("price", call.price), ("id", call.id)));

        Event(LobbyEntry.AnalyticsLobbyLoaded, "lobby_loaded");
        Event<LobbyBookDataVO>(OpenBookPreviewCommand.AnalyticsBookPreviewWindowOpened, "preview_opened", PlayerAndTime, book =>
            [.. Book(book.GetFullId()), ("chapter_Number", book.chapterProgress.chapterNumber)]);
        Event<bool>(RecommendedBooksProxy.AnalyticsRecommendedBooksListBuilt, "recommended_books_shown", isFromServer => [("server", isFromServer)]);
        Event<string>(FirstBookABTest.FirstBookActivationEvent, "first_book_activation", id => [("bookId", id)]);
    }

    /// <summary>The first chapters that a player reads are told one by one, to the advertisers as well.</summary>
    private void CountChapters(int total)
    {
        // The limit is inclusive: a total of 5 is sent as chapter_finished_5, while 6 sends
        // nothing.
        if (total > LastCountedChapter)
            return;
        // The total becomes part of the event name, so a higher limit would bring new event names
        // for both receivers below.
        var name = $"chapter_finished_{total}";
        hub.LogEventWithMainParameters(name, None);
        hub.LogAttributionEvent(name);
    }

    private void ReportChoices(IReadOnlyList<InkChoiceVO> choices)
    {
        // A set of choices that are all free is not reported. One paid choice is enough to report
        // the whole set, free ones included: ids "a" at 0 and "b" at 15 give "a, b".
        if (choices.Any(choice => choice.cost > 0))
            hub.LogEventWithMainParameters(
                "choice_displayed", None, [.. CurrentChapter(), ("choices", string.Join(", ", choices.Select(choice => choice.id)))]);
    }
}
