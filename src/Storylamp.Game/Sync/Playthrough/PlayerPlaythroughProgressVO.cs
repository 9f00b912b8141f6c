/*
 * Holds the stored record that PlayerPlaythroughProgressProxy loads, changes and saves. Its
 * initial values are those of a new player, with firstOpenDate filled in by the proxy. Some fields
 * depend on each other, such as lastEngagedBook and secondBookOpen, so changes should go through
 * the proxy's methods.
 */
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Sync;

/// <summary>The player's progress and flags across all books.</summary>
public sealed class PlayerPlaythroughProgressVO
{
    /// <summary>The language that the player chose by hand; null when never chosen.</summary>
    public string? currentLanguage;

    [AddToGDPR]
    public string? lastOpenedLanguage;

    /// <summary>No first book was chosen yet.</summary>
    [SaveStateProperty, AddToGDPR]
    public bool isFirstLaunch = true;

    [SaveStateProperty]
    public bool hasSeenRateUsWindow;

    [SaveStateProperty]
    public bool hasSeenLanguageWindow;

    [SaveStateProperty, AddToGDPR]
    public bool hasBoughtSomething;

    [SaveStateProperty, AddToGDPR]
    public bool hasChosenProgramOutfit;

    [SaveStateProperty, AddToGDPR]
    public int totalChaptersPlayed;

    /// <summary>
    /// Text in the invariant "G" format, in UTC. The empty default cannot be parsed, so Mend would
    /// replace it.
    /// </summary>
    [SaveStateProperty, AddToGDPR]
    public string firstOpenDate = "";

    [SaveStateProperty, AddToGDPR]
    public string? lastPlayedBookId = "ml1";

    [SaveStateProperty]
    public float totalMoneySpent;

    [SaveStateProperty]
    public float lastAdsEcpm;

    /// <summary>
    /// Ids of the hidden books; a book that is not listed is shown.
    /// </summary>
    [SaveStateProperty]
    public List<string> booksRemovedFromContinueSection = [];

    [SaveStateProperty, AddToGDPR]
    public int adsWatchedSuccesfully;

    [SaveStateProperty]
    public int diamondsSpent;

    [SaveStateProperty]
    public int purchasedDiamondsSpent;

    [SaveStateProperty]
    public int paidTimes;

    [SaveStateProperty]
    public AchievementsVO achievements = new();

    [SaveStateProperty]
    public bool hasSeenBookPreviewV2InitialAnimation;

    [SaveStateProperty]
    public bool secondBookOpen;

    /// <summary>
    /// Empty until a first book is engaged, which is how secondBookOpen is worked out.
    /// </summary>
    [SaveStateProperty]
    public string lastEngagedBook = "";

    [SaveStateProperty]
    public string lastFinishedBook = "";

    /// <summary>
    /// Counts spendings of diamonds, whereas paidTimes counts payments of money.
    /// </summary>
    [SaveStateProperty]
    public int payedActions;

    [SaveStateProperty]
    private long _lastViewedBookPreviewMessageTicks;

    [SaveStateProperty]
    public List<string> boughtNovelFestivalDescounts = [];

    [SaveStateProperty]
    public List<string> viewedPromoWindows = [];

    [SaveStateProperty]
    public bool isDeveloper;

    /// <summary>
    /// The setter keeps the ticks and drops the kind of date, so a local time must be converted to
    /// UTC before it is assigned.
    /// </summary>
    public DateTime lastViewedBookPreviewMessageUtcDate
    {
        get => _lastViewedBookPreviewMessageTicks.ToUtcDate();
        set => _lastViewedBookPreviewMessageTicks = value.Ticks;
    }
}
