/*
 * Wraps one stored record of progress, counters and one-time flags that span all books. Reads come
 * straight from proxyData, while writes alter that record and then call Save, mostly through
 * Change or SetOnce, so every setter leaves the file up to date. Setters that may have nothing to
 * do check first and skip the save. Save also takes over the developer flag from the game state
 * metadata. On loading, Mend repairs the record, and FitTimes adjusts the daily reward's time when
 * the clock has changed.
 */
using System.Globalization;
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Sync;

/// <summary>Keeps the player's progress across all books. A change is saved at once and goes to the server with the next upload.</summary>
public sealed class PlayerPlaythroughProgressProxy : StorageFileProxy<PlayerPlaythroughProgressVO>
{
    public const string Name = "PlayerPlaythroughProgressProxy";
    public const string DiamondsSpentChanged = "DiamondsSpentChanged";

    /// <summary>
    /// Compared for equality, so finishing chapter 2 can bring up the window, but chapter 3 no
    /// longer does, even if it was not seen.
    /// </summary>
    private const int ChapterBeforeRateUs = 2;

    public static readonly CultureInfo DateTimeFormatProvider = CultureInfo.InvariantCulture;

    /// <summary>
    /// Once true, isFirstSession stays as it is for the rest of the run.
    /// </summary>
    private bool _firstSessionUpdatedAfterSynchronization;

    public PlayerPlaythroughProgressProxy(IFacade facade)
        : base(Name, facade)
    {
        // The record must be loaded before the flag is taken, because the flag is merged into it.
        LoadOrReset();
        TakeDeveloperFlag();
    }

    public PlayerPlaythroughProgressVO playerData => proxyData;

    public int totalChaptersPlayed => proxyData.totalChaptersPlayed;

    public int totalDiamondsSpent => proxyData.diamondsSpent;

    /// <summary>Whether this run began as the player's first; fixed after the first synchronisation.</summary>
    public bool isFirstSession { get; private set; }

    protected override string _savePath => GetPath("plthr");

    public float GetTotalMoneySpent() => proxyData.totalMoneySpent;

    public bool HasBoughtSomething() => proxyData.hasBoughtSomething;

    public bool IsFirstLaunch() => proxyData.isFirstLaunch;

    public bool HasSeenBookPreviewV2InitialAnimation() => proxyData.hasSeenBookPreviewV2InitialAnimation;

    public string? GetCurrentLanguage() => proxyData.currentLanguage;

    public string? GetLastOpenedLanguage() => proxyData.lastOpenedLanguage;

    public void IncreaseTotalChapterPlayed() => Change(data => data.totalChaptersPlayed++);

    public void IncreaseSuccessfulAdsCount() => Change(data => data.adsWatchedSuccesfully++);

    /// <summary>Notes what a thousand advertisements like the last one earn.</summary>
    public void SetLastAdsEcpm(float ecpm) => Change(data => data.lastAdsEcpm = ecpm);

    /// <summary>
    /// Adds both amounts and counts one paid action, then tells listeners after the save. With 30
    /// spent before and 12 spent now, the notification carries 30 and 42. The purchased diamonds
    /// are a separate tally and do not add to that total.
    /// </summary>
    public void IncreaseTotalDiamondsSpent(int diamonds, int purchasedDiamonds)
    {
        // Has to be read before Change, which alters the same record that totalDiamondsSpent
        // reads.
        var before = totalDiamondsSpent;
        Change(data =>
        {
            data.diamondsSpent += diamonds;
            data.purchasedDiamondsSpent += purchasedDiamonds;
            data.payedActions++;
        });
        SendNotification(
            DiamondsSpentChanged,
            new DiamondsSpentChangedVO { diamondsSpentBefore = before, diamondsSpentAfter = totalDiamondsSpent });
    }

    /// <summary>
    /// Looks up the price and hands it to the overload below. For an unknown sku it only logs an
    /// error: neither the sum nor the number of payments moves.
    /// </summary>
    public void IncreaseTotalMoneySpend(string sku)
    {
        if (StoreProducts.PriceOf(sku) is { } price)
            IncreaseTotalMoneySpend(price);
        else
            Ovrix.LogError($"Unknown price for sku: {sku}");
    }

    /// <summary>
    /// Leaves hasBoughtSomething alone; that flag is set by SetBoughtSomething, which a caller has
    /// to call separately.
    /// </summary>
    public void IncreaseTotalMoneySpend(float dollars) => Change(data =>
    {
        data.totalMoneySpent += dollars;
        data.paidTimes++;
    });

    /// <summary>Notes the first purchase, which ends the banner ads.</summary>
    public void SetBoughtSomething()
    {
        // Later purchases stop here, without another save or another attempt to remove the banner
        // proxy.
        if (HasBoughtSomething())
            return;
        Change(data => data.hasBoughtSomething = true);
        facade.RemoveProxyIfExists(AdBannerProxy.Name);
    }

    public void SetSeenRateUsWindow() => SetOnce(ref proxyData.hasSeenRateUsWindow);

    public void SetSeenLanguageWindow() => SetOnce(ref proxyData.hasSeenLanguageWindow);

    public void SetSeenBookPreviewV2InitialAnimation() => SetOnce(ref proxyData.hasSeenBookPreviewV2InitialAnimation);

    public bool ShouldShowRateUsWindowAfterChapter(int chapterNumber) =>
        !proxyData.hasSeenRateUsWindow && chapterNumber == ChapterBeforeRateUs;

    public bool ShouldShowBookInContinueSection(string fullBookId) =>
        !proxyData.booksRemovedFromContinueSection.Contains(fullBookId);

    /// <summary>
    /// The record lists the hidden books, so showing a book removes its id and hiding it adds one.
    /// The check at the start keeps an id from being added twice and saves nothing when the book is
    /// already as wanted.
    /// </summary>
    public void SetBookVisibleInContinueSection(string fullBookId, bool visible)
    {
        if (visible == ShouldShowBookInContinueSection(fullBookId))
            return;
        if (visible)
            proxyData.booksRemovedFromContinueSection.Remove(fullBookId);
        else
            proxyData.booksRemovedFromContinueSection.Add(fullBookId);
        Save();
    }

    public void SetLastEngagedBook(string book)
    {
        if (proxyData.lastEngagedBook == book)
            return;
        Change(data =>
        {
            // Must come before lastEngagedBook is overwritten. For the first book the old value is
            // empty and the flag stays false; when a different book follows, the old value has a
            // length and the flag turns true for good.
            data.secondBookOpen |= data.lastEngagedBook.Length > 0;
            data.lastEngagedBook = book;
        });
    }

    public void SetLastFinishedBook(string book) => Change(data => data.lastFinishedBook = book);

    public void SetLastBook(string? bookId) => Change(data => data.lastPlayedBookId = bookId);

    /// <summary>
    /// Falls back to the first book of the A/B test only when the stored id is null, which
    /// SetLastBook allows; an empty id would be returned as it is.
    /// </summary>
    public string GetLastPlayedBookId() => proxyData.lastPlayedBookId ?? FirstBook();

    /// <summary>
    /// Has an effect only before SetAlreadyLaunchedAndChosenFirstBook, which clears the flag tested
    /// here.
    /// </summary>
    public void SetDefaultValuesIfFirstLaunch()
    {
        if (IsFirstLaunch())
            SetLastBook(FirstBook());
    }

    public void SetAlreadyLaunchedAndChosenFirstBook() => Change(data => data.isFirstLaunch = false);

    public void SetChosenProgramOutfit() => Change(data => data.hasChosenProgramOutfit = true);

    /// <summary>Puts the server's time in the place of the device's as the moment of the first start.</summary>
    public void SetFirstOpenDateFromTimeServerIfNeeded()
    {
        // Once the first book is chosen the date is settled, and later calls leave it alone.
        if (IsFirstLaunch())
            Change(data => data.firstOpenDate = Format(facade.GetTimeServerProxy().GetUtcDateNow()));
    }

    /// <summary>
    /// The stored text names no time zone, so it is read as UTC, matching the UTC times that are
    /// written. Parse throws on unreadable text; Mend replaces such text beforehand.
    /// </summary>
    public DateTime GetFirstOpenDate() => DateTime.Parse(
        proxyData.firstOpenDate, DateTimeFormatProvider, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);

    /// <summary>Stores the language chosen by hand; null clears the choice.</summary>
    public void SetCurrentLanguage(string? code) => Change(data => data.currentLanguage = code);

    /// <summary>
    /// An empty code counts as no choice, just like null.
    /// </summary>
    public bool WasLanguageChangedManually() => !string.IsNullOrEmpty(proxyData.currentLanguage);

    public void SetLastOpenedLanguage(string code) => Change(data => data.lastOpenedLanguage = code);

    public bool IsPromoWindowViewed(string id) => proxyData.viewedPromoWindows.Contains(id);

    public void SetPromoWindowViewed(string id)
    {
        if (proxyData.viewedPromoWindows.AddIfNotPresent(id))
            Save();
    }

    public void ResetPromoWindowViewed(string id)
    {
        if (proxyData.viewedPromoWindows.Remove(id))
            Save();
    }

    public bool IsNovelFestivalDiscountBought(string festivalId) =>
        proxyData.boughtNovelFestivalDescounts.Contains(festivalId);

    public void SetFestivalDiscountBought(string festivalId)
    {
        if (proxyData.boughtNovelFestivalDescounts.AddIfNotPresent(festivalId))
            Save();
    }

    /// <summary>
    /// Takes a copy of the first-launch flag, so choosing the first book later does not end the
    /// first session by itself. Calls before the synchronisation may correct the copy; the first
    /// call with true sets it a last time, and later calls are ignored.
    /// </summary>
    public void RefreshIsFirstSession(bool afterSynchronization)
    {
        if (_firstSessionUpdatedAfterSynchronization)
            return;
        isFirstSession = IsFirstLaunch();
        _firstSessionUpdatedAfterSynchronization = afterSynchronization;
    }

    /// <summary>
    /// Merges the developer flag before writing, so that it is part of what the base class saves.
    /// </summary>
    public override void Save()
    {
        TakeDeveloperFlag();
        base.Save();
    }

    /// <summary>
    /// A new record starts with the device's UTC time as its first opening;
    /// SetFirstOpenDateFromTimeServerIfNeeded can replace it during the first launch.
    /// </summary>
    protected override PlayerPlaythroughProgressVO GetDefault() =>
        new() { firstOpenDate = Format(facade.host.Loop.Clock.GetUtcNow().UtcDateTime) };

    protected override void FitTimes(PlayerPlaythroughProgressVO record, ClockChange change) =>
        record.achievements.lastClaimedDailyReward = change.LastTaken(record.achievements.lastClaimedDailyReward);

    /// <summary>Whoever has lost this record is no new player.</summary>
    protected override void Mend(PlayerPlaythroughProgressVO record)
    {
        // The flag can only be cleared here: a record that already says false stays so, lost or
        // not.
        record.isFirstLaunch &= !isLost;
        // GetFirstOpenDate would throw on such a text, so the current time takes its place.
        if (!DateTime.TryParse(record.firstOpenDate, DateTimeFormatProvider, out _))
            record.firstOpenDate = GetDefault().firstOpenDate;
    }

    /// <summary>
    /// Writes with the culture that GetFirstOpenDate and Mend read with; changing one side alone
    /// would make stored dates unreadable or swap day and month. Fractions of a second are dropped.
    /// </summary>
    private static string Format(DateTime date) => date.ToString("G", DateTimeFormatProvider);

    private string FirstBook() => facade.GetABTestsProxy().Get<FirstBookABTest>().GetFirstBook();

    /// <summary>
    /// Only ever turns the flag on, since it is combined with the stored value. Without the
    /// metadata proxy the record keeps what it has, and a later save tries again.
    /// </summary>
    private void TakeDeveloperFlag()
    {
        if (facade.HasProxy(GameStateMetadataProxy.Name))
            proxyData.isDeveloper |= facade.GetGameStateMetadataProxy().proxyData.isDeveloper;
    }

    /// <summary>
    /// Saves after each call, so values that belong together should be changed in one action, as
    /// the spending methods do.
    /// </summary>
    private void Change(Action<PlayerPlaythroughProgressVO> change)
    {
        change(proxyData);
        Save();
    }

    /// <summary>
    /// The reference must point at a field of proxyData, because Save writes that record. A flag
    /// that is already true costs no save.
    /// </summary>
    private void SetOnce(ref bool flag)
    {
        if (flag)
            return;
        flag = true;
        Save();
    }
}
