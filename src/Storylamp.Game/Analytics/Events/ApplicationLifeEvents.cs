/*
 * Maps notifications about the running program to analytics events, from the soft start and
 * ratings to launches, time markers, sync conflicts and consent. The constructor only registers
 * lines; bodies and proxies are read later, when a line's action runs with its notification. Event
 * lines cast the body to the type argument and hand a fixed name, typical flags and their own
 * pairs to the hub, so that type must match what the sender puts in the body. Special lines serve
 * where the name comes with the notification, a condition decides, or the event goes out through
 * hub.LogEvent.
 */
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.Analytics;

/// <summary>The game as a program: its first evening, starts, sessions, languages, accounts, messages, and what players think of it.</summary>
internal sealed class ApplicationLifeEvents : EventTable
{
    public ApplicationLifeEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event<SoftStartAnalyticsEvent>(SoftStartEvents.Progress, SoftStartEvents.Progress, step => [("step", step)]);
        Event<string>(SoftStartEvents.GenreSelected, SoftStartEvents.GenreSelected, genre => [("type", genre)]);
        // Only a boxed false counts as "genre"; true, null or a body of another type is reported
        // as "stories".
        Event<object?>(SoftStartEvents.GenreOrStories, SoftStartEvents.GenreOrStories, wantsStories =>
            [("answer", wantsStories is false ? "genre" : "stories")]);
        Event<string>(SoftStartEvents.LikeOrNot, SoftStartEvents.LikeOrNot, answer => [("answer", answer)]);
        Event<string>(SoftStartEvents.Chapter2Loaded, SoftStartEvents.Chapter2Loaded, Book);
        Event(SoftStartEvents.BackToLobby, SoftStartEvents.BackToLobby);
        Event(SoftStartEvents.DressUp, SoftStartEvents.DressUp);
        Event(SoftStartEvents.End, SoftStartEvents.End);

        // The review carries no book of its own, so the book is read from the open chapter when
        // the notification is handled. This line and the three below need a chapter to be open
        // then.
        Event<CustomUserCommentDataVO>(UIRateUsPanelMediator.AnalyticsUserSentCustomReviewEvent, "comment_left", Player, comment =>
            [("stars", comment.stars), ("message", comment.message), CurrentBook()]);
        Event(UIRateUsPanelMediator.AnalyticsUserSkippedCustomReviewEvent, "comment_skip", Player, () => [CurrentBook()]);
        Event(UIRateUsPanelMediator.AnalyticsUserSkippedRatingEvent, "game_rate_skip", Player, () => [CurrentBook()]);
        Event(UIRateUsPanelMediator.AnalyticsUserWentToRatingEvent, "game_rated", Player, () => [CurrentBook()]);

        // Two lines listen to the same notification: this one reports without a condition, the
        // next one only on a first launch.
        Event(ApplicationEvents.SendLaunchEvents, "initial_event", () => [("platform", ProtocolUtils.Platform)]);
        Special(ApplicationEvents.SendLaunchEvents, _ => ReportFirstLaunch());
        Event<FirstLaunchLoadingProgressVO>(
            FirstLaunchLoadingProgressProxy.AnalyticsFirstLaunchProgress, "first_launch_progress",
            SessionId | AppVersion | LocalTimestamp | DeviceId, progress =>
            [
                ("firebase", progress.firebaseInitialized), ("facebook", progress.facebookInitialized),
                ("qelt_login", progress.qeltLoggedIn), ("qelt_store", progress.qeltInitialized),
                ("progress_sync", progress.progressSynchronized), ("lobby", progress.lobbyLoaded),
                ("reinstall", progress.reinstall), ("time", progress.time), ("errors", progress.errorsCount),
            ]);
        // Platform is written in full because the bare word would bind to the namespace
        // Storylamp.Game.Platform, which is found before the static import. The duration keeps its
        // fraction: a minute and a half and 500 ms give 90.5.
        Event<TimeSpan>(SessionDurationProxy.SessionDuration, "session_duration", AppVersion | TypicalParameters.Platform, length =>
            [("duration", length.TotalSeconds)]);
        Special<TimeMarkerVO>(TimeMarkersProxy.TimeMarkerStartEvent, marker => Report("marker_start", marker));
        Special<TimeMarkerVO>(TimeMarkersProxy.TimeMarkerCancelEvent, marker => Report("marker_cancel", marker, Measured(marker)));
        Special<TimeMarkerVO>(TimeMarkersProxy.TimeMarkerFinishEvent, marker => Report("marker_finish", marker, Measured(marker)));
        // The body brings only the new code. The old one is read from the proxy while the
        // notification is handled, so the notification has to come before the proxy changes its
        // language, or both values would be equal.
        Event<string>(ChangeLanguageAndReloadLobbyCommand.LanguageChange, "language_change", code =>
        [
            ("game_language_until_change", facade.GetLocalizationProxy().GetCurrentLanguageCode()),
            ("game_language_after_change", code),
        ]);
        // The body is tested and not cast: null or another type still gives an event, with
        // "unknown" on both sides, as does a missing name on its own side.
        Event<object?>(GameStateMetadataProxy.BinderChanged, "binder_changed", change =>
        [
            ("old", (change as AnalyticsBinderChangedVO)?.oldNetworkTypeName ?? "unknown"),
            ("new", (change as AnalyticsBinderChangedVO)?.newNetworkTypeName ?? "unknown"),
        ]);
        Event<string>(ConflictsResolution.DeviceKnockedOut, "device_knocked_out", TypicalParameters.Platform | DeviceId, network => [("social_Network_Binder", network)]);
        // A conflict can be shown with no chapter open, so book and chapter are left out in that
        // case.
        Event(UIStateConflictMediator.ShowConflictResolutionScreen, "manual_resolve_synchronization_conflict", Player, () =>
            [("source", facade.GetCurrentGameStateProxy().GetAnalyticsState()), .. CurrentChapterIfAny()]);
        Event<string>(ServerNotifications.RequestFreezeNotification, "request_freeze", address => [("Url", address)]);
        Event<string>(ApplicationEvents.ButtonClick, "button_click", id => [("name", id)]);
        Event(GDPRDataText.AnalyticsGDPRShowData, "gdpr_show_data", Player);
        Event(ResetUserProgressGDPRCommand.AnalyticsUserGDPRInfoDelete, "gdpr_delete_data", Player);
        // Name and pairs both come from the notification. With the default milestones, a player
        // who goes from 40 to 80 diamonds spent causes two events,
        // total_diamonds_spent_milestone50 with Diamonds = 50 and total_diamonds_spent_milestone75
        // with Diamonds = 75.
        Special(MilestonesAnalyticsMediator.SendMilestoneAnalyticsEvent, milestone => hub.LogEventWithMainParameters(
            milestone.type!, None, [.. ((IReadOnlyDictionary<string, object?>)milestone.body!).Select(pair => (pair.Key, pair.Value))]));
        Event<QeltNotification>(NotificationAnswers.NotificationClick, "qelt_notification_click", message => [("id", message.Id)]);
        Event<QeltNotification>(NotificationAnswers.NotificationReceive, "qelt_notification_receive", message => [("id", message.Id)]);
        Event<bool>(NotificationAnswers.NotificationPermissionResult, "notification_permission_result", isGranted => [("granted", isGranted)]);
        Event<(bool ads, bool personalized)>(ConsentController.ConsentConsentStatusReceived, "didomi_consent_status_recieved", accepted =>
            [("didomi_has_accepted_ads", accepted.ads), ("didomi_has_accepted_personalized_ads", accepted.personalized)]);
        Event<string>(ConsentController.ConsentShowPreferences, "didomi_show_preferences", placement => [("placement", placement)]);
    }

    /// <summary>
    /// Takes the first pair of CurrentChapter, which is the book only because BookAndChapter puts
    /// it before the chapter number. Keep that order, or the rating events will carry the wrong
    /// value.
    /// </summary>
    private (string, object?) CurrentBook() => CurrentChapter()[0];

    private void ReportFirstLaunch()
    {
        if (facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
            hub.LogEventWithMainParameters("first_launch_started", SessionId | GameLanguage | Player);
    }

    /// <summary>
    /// Shared by start, cancel and finish. It uses hub.LogEvent, so no typical parameters are asked
    /// for here, and the session key is added by hand. A start passes no measured pairs; the
    /// marker's custom parameters come last.
    /// </summary>
    private void Report(string name, TimeMarkerVO marker, params (string, object?)[] measured) => hub.LogEvent(name,
    [
        ("name", marker.name), ("key", marker.key), ("start_time_since_startup", marker.startTimeSinceStartup),
        ("session_key", facade.GetTimeMarkersProxy().randomSessionKey), .. measured, .. marker.customParameters,
    ]);

    /// <summary>
    /// A longest delta time marked as incorrect is sent as 0, so a 0 here can mean "not known" as
    /// well as "none".
    /// </summary>
    private static (string, object?)[] Measured(TimeMarkerVO marker) =>
    [
        ("stop_time_since_startup", marker.stopTimeSinceStartup), ("duration", marker.duration),
        ("longest_delta_time", marker.incorrectDeltaTime ? 0f : marker.longestDeltaTime),
    ];
}
