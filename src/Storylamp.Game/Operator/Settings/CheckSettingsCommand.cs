/*
 * Runs a series of checks over the operator's settings and logs what it finds, without changing
 * any setting. The first lobby notification starts Check on the game loop, which works through one
 * list: a check per remote configuration key, those of the broadcasts proxy, and then the methods
 * below. Those methods compare settings with something outside themselves, such as the book
 * catalogue, the known icons, the localized texts or another setting.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Operator;

/// <summary>
/// Tells the operator all that is wrong in the settings when the lobby is first shown, also in what this player will never meet.
/// </summary>
public sealed class CheckSettingsCommand(IFacade facade) : SimpleCommand(facade)
{
    private bool _isDone;

    public override string executeOnNotification => LobbyWindowMediator.OnLobbyLoadedEvent;

    public override void Execute(INotification notification)
    {
        // The checks run on over later frames, and the flag is set without waiting for them, so a
        // second lobby load does not start them again.
        if (!_isDone)
            facade.host.Loop.Start(Check);
        _isDone = true;
    }

    /// <summary>One in a frame, so that nobody sees it.</summary>
    private async Task Check()
    {
        var config = facade.GetRemoteConfigControllerMediator();
        // The keys are put into the array before the first check runs, so an override that is set
        // or removed during the following frames cannot disturb the enumeration.
        Action[] checks =
        [
            .. config.keys.Select(key => (Action)(() => config.Check(key))), .. facade.GetBroadcastsProxy().GetChecks(),
            () => facade.GetSoftStartProxy().HasValidConfig(), CheckBooks, CheckIcons, CheckPairs, CheckMessage,
        ];
        foreach (var check in checks)
        {
            // A check has to log and return: an exception would leave the loop before the
            // remaining checks had their turn.
            check();
            await facade.host.Loop.NextFrame();
        }
    }

    /// <summary>Whoever needs a book that does not exist does without it, so nobody else would tell.</summary>
    private void CheckBooks()
    {
        // The game may have been taken down since the last frame.
        if (facade.FindBooksListProxy() is not { booksList.books.Count: > 0 } catalogue)
            return;
        // Every source is brought to a list of names with the place to blame, so that one loop can
        // look them all up. Sources that are not set give an empty list or a null name, neither of
        // which is reported.
        var config = facade.GetRemoteConfigControllerMediator();
        var recommended = facade.GetRecommendedBooksProxy().recommendations?.recommendedBooks ?? [];
        (string Place, IEnumerable<string?> Books)[] named =
        [
            ("first_books_config", facade.GetABTestsProxy().Get<FirstBookABTest>().GetNamedBooks()),
            ("weekly_calendar", [config.GetObjectFromRemoteConfig<WeeklyCalendarProxy.Config?>("weekly_calendar", null)?.exclusive]),
            ("ui_exclusive_collection_group", config.GetObjectFromRemoteConfig<string[]>("ui_exclusive_collection_group", [])),
            ("exclusive_collection_event", facade.GetExclusiveCollectionEventProxy().Books),
            ("recommendedBooks", recommended),
            ("novel_festival", facade.GetNovelFestivalProxy().ReleasedBooks),
        ];
        foreach (var (place, books) in named)
        {
            // OfType drops the nulls, such as that of a weekly calendar without an exclusive book.
            // A name that is listed twice is logged twice.
            foreach (var book in books.OfType<string>().Where(book => catalogue.GetManifestForBookOrNull(book) == null))
                Ovrix.LogError($"{place}: there is no book \"{book}\" in this language", "Settings");
        }
        // Books that are not in the catalogue were reported above; OfType leaves them out, so only
        // existing ones are checked for a lower price.
        foreach (var book in facade.GetExclusiveCollectionEventProxy().Books.Select(catalogue.GetManifestForBookOrNull).OfType<LocalizedBookManifest>())
        {
            if (!ExclusiveCollectionEventProxy.HasOffer(book))
                Ovrix.LogError($"exclusive_collection_event: \"{book.GetFullId()}\" has no lower price, and costs what it always does", "Settings");
        }
        // Repeated and unknown books do not count: "a", "a", "b" with no book "b" gives 1. An
        // empty list is no mistake and is passed over.
        var found = recommended.Distinct().Count(book => catalogue.GetManifestForBookOrNull(book) != null);
        if (recommended.Count > 0 && found < RecommendedBooksProxy.FewestBooks)
            Ovrix.LogError($"recommendedBooks: players see them from {RecommendedBooksProxy.FewestBooks} books on, not {found}", "Settings");
    }

    /// <summary>What everybody reads who starts the game.</summary>
    private void CheckMessage()
    {
        if (facade.GetConfigServerDataProxy().messageToClient is not { } text)
            return;
        // A message that starts with "#" is taken as the key of a localized text, and an empty
        // lookup means that there is none. Any other message, and a key that was found, goes on to
        // Slip.OfText.
        var isMissing = text.StartsWith('#') && facade.GetResourcesLocalizationProxy().GetLocalizedStringOrEmpty(text).Length == 0;
        if ((isMissing ? $"there is no text \"{text}\"" : Slip.OfText(text, "message")) is { } slip)
            Ovrix.LogError($"configuration.message: {slip}", "Settings");
    }

    private void CheckIcons()
    {
        const string Place = "promotional_events_priorities";
        // An empty or unreadable value gives an empty list here, so no icon is reported for it.
        var priorities = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<PromotionsPriorityVO[]>(Place, []);
        foreach (var icon in priorities.SelectMany(entry => entry.promotions).Where(icon => !PromotionsPriorityVO.IsIcon(icon)))
            Ovrix.LogError($"{Place}: there is no icon \"{icon}\"", "Settings");
    }

    /// <summary>What says nothing by itself.</summary>
    private void CheckPairs()
    {
        var config = facade.GetRemoteConfigControllerMediator();
        var broadcasts = facade.GetBroadcastsProxy();
        // Before the broadcasts are known, a missing one proves nothing, and the check of
        // "piggy_bank" would report a mistake that may not exist.
        if (!broadcasts.AreKnown)
            return;
        // Of a mistyped value its reader tells.
        if (broadcasts.GetBroadcasts("starter_pack").Any() && config.GetBoolFromRemoteConfig("starter_pack_is_enabled") == false)
            Ovrix.LogError("starter_pack: nobody is offered it without \"starter_pack_is_enabled\"", "Settings");
        // Here the broadcast is the missing half: any text in the setting, even an unreadable one,
        // counts as wanting a piggy bank.
        if (!string.IsNullOrEmpty(config.GetValueFromRemoteConfig("piggy_bank")) && !broadcasts.GetBroadcasts("piggy_bank").Any())
            Ovrix.LogError("piggy_bank: nobody gets one without the broadcast \"piggy_bank\"", "Settings");
        // An unknown key, an empty text and "1" all count as no multiplier, while "2" passes. The
        // comparison is by text, so "1.0" passes too.
        if (broadcasts.GetPersonalizedBroadcasts("purchase_amount_multiplier").Any()
            && config.GetValueFromRemoteConfig("new_players_shop_multiplier") is null or "" or "1")
            Ovrix.LogError("purchase_amount_multiplier: nobody gets more without a \"new_players_shop_multiplier\"", "Settings");
    }
}
