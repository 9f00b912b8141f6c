/*
 * Holds what BookPassProxy saves: for the hour and the day pass the book, id, config and start,
 * the refusals, and the marks that tell what has already been put into the pass storage. The marks
 * keep an offer or a running pass from being stored twice.
 */
namespace Storylamp.Game.Economy;

public sealed class BookPassVO
{
    [SaveStateProperty]
    public string? activeDayPassBook;

    [SaveStateProperty]
    public string? activeHourPassBook;

    /// <summary>
    /// Entries join the book's id and the broadcast's id with an underscore; a bare book id would
    /// not match.
    /// </summary>
    [SaveStateProperty]
    public List<string> rejectedHourPassBooks = [];

    [SaveStateProperty]
    public string? dayPassId;

    [SaveStateProperty]
    public DayPassConfig? dayPassConfig;

    [SaveStateProperty]
    public string? hourPassId;

    [SaveStateProperty]
    public HourPassConfig? hourPassConfig;

    [SaveStateProperty]
    public string? dayPassOfferIsSavedInStorageForBroadcastId;

    [SaveStateProperty]
    public string? activeDayPassIsSavedInStorageForBroadcastId;

    [SaveStateProperty]
    public string? activeHourPassIsSavedInStorageForBroadcastId;

    /// <summary>
    /// Saved as ticks. The setter drops the kind of the date, so give it UTC.
    /// </summary>
    [SaveStateProperty("hour_pass_start_time")]
    private long _hourPassStartTicks;

    [SaveStateProperty("day_pass_start_time")]
    private long _dayPassStartTicks;

    [SaveStateProperty("day_pass_offer_start_time")]
    private long _dayPassOfferStartTicks;

    public DateTime hourPassStartTime
    {
        get => _hourPassStartTicks.ToUtcDate();
        set => _hourPassStartTicks = value.Ticks;
    }

    public DateTime dayPassStartTime
    {
        get => _dayPassStartTicks.ToUtcDate();
        set => _dayPassStartTicks = value.Ticks;
    }

    public DateTime dayPassOfferStartTime
    {
        get => _dayPassOfferStartTicks.ToUtcDate();
        set => _dayPassOfferStartTicks = value.Ticks;
    }
}
