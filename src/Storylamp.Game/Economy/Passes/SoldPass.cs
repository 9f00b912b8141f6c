using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Game.Economy;

/// <summary>What the record says of the pass for an hour, or of the one for a day, that was bought last.</summary>
internal sealed class SoldPass(BookPassVO record, Type type)
{
    private readonly bool _isHour = type == Type.Hour;

    public Type Type => type;

    /// <summary>The book for which it runs.</summary>
    public string? Book => _isHour ? record.activeHourPassBook : record.activeDayPassBook;

    /// <summary>The broadcast that offered it; there is one for each.</summary>
    public string? BroadcastId => _isHour ? record.hourPassId : record.dayPassId;

    public DateTime Start => _isHour ? record.hourPassStartTime : record.dayPassStartTime;

    public bool IsActive => Start != default && !string.IsNullOrEmpty(Book);

    /// <summary>Whether it also stands among all passes, as it does since <see cref="BookPassesStorageProxy"/> holds them.</summary>
    public bool IsStored => BroadcastId
        == (_isHour ? record.activeHourPassIsSavedInStorageForBroadcastId : record.activeDayPassIsSavedInStorageForBroadcastId);

    public void Begin(string bookId, DateTime start, string? broadcastId, string? sku, int hours)
    {
        if (_isHour)
        {
            record.hourPassConfig = new HourPassConfig { sku = sku, duration = hours };
            (record.activeHourPassBook, record.hourPassStartTime, record.hourPassId) = (bookId, start, broadcastId);
        }
        else
        {
            record.dayPassConfig = new DayPassConfig { sku = sku, duration = hours };
            (record.activeDayPassBook, record.dayPassStartTime, record.dayPassId) = (bookId, start, broadcastId);
        }
        SetStored();
    }

    public void SetStored()
    {
        if (_isHour)
            record.activeHourPassIsSavedInStorageForBroadcastId = BroadcastId;
        else
            record.activeDayPassIsSavedInStorageForBroadcastId = BroadcastId;
    }

    /// <param name="hoursIfUnknown">How long a pass lasts of which that is not recorded.</param>
    public DateTime GetEnd(int hoursIfUnknown = 0)
    {
        var hours = (_isHour ? record.hourPassConfig?.duration : record.dayPassConfig?.duration) ?? hoursIfUnknown;
        return hours < (DateTime.MaxValue - Start).TotalHours ? Start.AddHours(Math.Max(hours, 0)) : DateTime.MaxValue;
    }

    public void End()
    {
        if (_isHour)
            (record.activeHourPassBook, record.hourPassStartTime) = (null, default);
        else
            (record.activeDayPassBook, record.dayPassStartTime, record.dayPassConfig) = (null, default, null);
    }
}
