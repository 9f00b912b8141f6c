using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Analytics;

/// <summary>
/// What analytics is told about one area of the game. A line says: at this notification, report this event, with these typical
/// parameters, and with these of its own, read from the notification's body. Every class derived from this one counts by itself;
/// that of an offer stands beside it.
/// </summary>
public abstract class EventTable(AnalyticsMediator hub, IFacade facade)
{
    private readonly List<(string notification, Action<INotification> report)> _lines = [];

    public IReadOnlyList<(string notification, Action<INotification> report)> Lines => _lines;

    protected AnalyticsMediator hub { get; } = hub;

    protected IFacade facade { get; } = facade;

    protected static (string, object?)[] Book(string fullId) => [("book_Name", fullId)];

    protected static (string, object?)[] BookAndChapter(ChapterManifest chapter) =>
        [.. Book(chapter.GetFullId()), ("chapter_Number", chapter.chapterNumber)];

    /// <summary>The open chapter, for events that make no sense without one.</summary>
    protected (string, object?)[] CurrentChapter() => BookAndChapter(facade.GetCurrentChapterManifestProxy().manifest);

    protected (string, object?)[] CurrentChapterIfAny() => facade.HasProxy(CurrentChapterManifestProxy.Name) ? CurrentChapter() : [];

    protected void Event(string notification, string name, Func<(string, object?)[]>? parameters = null) =>
        Event(notification, name, TypicalParameters.None, parameters);

    protected void Event(string notification, string name, TypicalParameters typical, Func<(string, object?)[]>? parameters = null) =>
        Special(notification, _ => hub.LogEventWithMainParameters(name, typical, parameters?.Invoke() ?? []));

    protected void Event<T>(string notification, string name, Func<T, (string, object?)[]> parameters) =>
        Event(notification, name, TypicalParameters.None, parameters);

    protected void Event<T>(string notification, string name, TypicalParameters typical, Func<T, (string, object?)[]> parameters) =>
        Special<T>(notification, body => hub.LogEventWithMainParameters(name, typical, parameters(body)));

    /// <summary>For what does not fit on a line.</summary>
    protected void Special<T>(string notification, Action<T> report) => Special(notification, heard => report((T)heard.body!));

    protected void Special(string notification, Action<INotification> report) => _lines.Add((notification, report));
}
