using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Ads;

/// <summary>How many videos the player has watched for diamonds, and when.</summary>
public sealed class AdsShowSaveDataVO : IRecordHooks, IGiftsRecord
{
    [SaveStateProperty]
    public int lastAdsShowCount;

    [SaveStateProperty]
    private string _lastDate = "";

    [SaveStateProperty]
    public int lastInstantAdsOfferShownCount;

    [NotInRecord, SaveStateProperty]
    public DateTime lastInstantAdsOfferDate;

    /// <summary>How many videos it were on the day that ended last. That goes on if only a clock that was ahead had ended it.</summary>
    public int countOfEndedDay;

    public DateTime endOfDay;

    [RecordField]
    private long _lastInstantAdsOfferDateTicks;

    private const string SerializationFormat = "dd/MM/yyyy HH:mm:ss";

    /// <summary>When the last video was watched.</summary>
    public DateTime lastDate
    {
        get
        {
            const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
            if (DateTime.TryParseExact(_lastDate, SerializationFormat, CultureInfo.InvariantCulture, utc, out var date))
                return date;
            if (_lastDate.Length > 0)
                Ovrix.LogWarning("ERROR PARSING AD VIEW DATE: " + _lastDate);
            return default;
        }
        set => _lastDate = value.ToString(SerializationFormat, CultureInfo.InvariantCulture);
    }

    /// <summary>Videos that were watched on both devices are paid on both. The last one tells how many more there are today.</summary>
    public void Add(IGiftsRecord other)
    {
        var theirs = (AdsShowSaveDataVO)other;
        if (theirs.lastDate > lastDate)
            (lastAdsShowCount, _lastDate) = (theirs.lastAdsShowCount, theirs._lastDate);
        if (theirs.lastInstantAdsOfferDate > lastInstantAdsOfferDate)
            (lastInstantAdsOfferShownCount, lastInstantAdsOfferDate) = (theirs.lastInstantAdsOfferShownCount, theirs.lastInstantAdsOfferDate);
    }

    public void BeforeWriting() => _lastInstantAdsOfferDateTicks = lastInstantAdsOfferDate.Ticks;

    public void AfterReading() => lastInstantAdsOfferDate = _lastInstantAdsOfferDateTicks.ToUtcDate();
}
