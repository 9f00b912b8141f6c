using Storylamp.Game.Analytics;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Economy;

/// <summary>Gives keys back with time, up to a cap. Counted in server time, so the device's clock gains nothing.</summary>
[OperatorValue("ui_time_restore_key", Form = typeof(TimeSpan), Default = "2")]
public sealed class KeysRestorationProxy : StorageFileProxy<KeysRestorationDataVO>
{
    public const string Name = "KeysRestorationProxy";
    public const string KeysRestorationProxyDataChanged = "KeysRestorationProxyDataChanged";

    /// <summary>Where the keys come from that nobody has to earn.</summary>
    public const string Source = "keys_restoration";

    private const int BaseHours = 2;
    private const int MaxKeys = 2;

    private TimeSpan _interval = TimeSpan.FromHours(BaseHours);

    public KeysRestorationProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    public bool isRestoring => proxyData.isRestoring;

    protected override string _savePath => GetPath("krd");

    protected override bool _encoded => false;

    /// <summary>Takes the operator's interval, once the remote configuration is there.</summary>
    public void RefreshVariablesWithAnalyticsService()
    {
        var config = facade.GetRemoteConfigControllerMediator();
        _interval = config.isInitialized ? config.GetHoursFromRemoteConfig("ui_time_restore_key", BaseHours) : TimeSpan.FromHours(BaseHours);
    }

    /// <summary>How long one key takes; a subscriber waits less.</summary>
    public TimeSpan GetTimeToRestoreKey()
    {
        var subscription = facade.GetPremiumSubscriptionProxy();
        return subscription.HasActiveSubscription() ? subscription.CalculateRestorationTime(_interval) : _interval;
    }

    /// <summary>Up to how many keys come back by themselves.</summary>
    public int GetMaxAutoRenewalKeys() => facade.GetPremiumSubscriptionProxy().CalculateReward(MaxKeys);

    /// <summary>Starts or ends the countdown after the number of keys or the cap changed.</summary>
    public void UpdateIsRestoring()
    {
        // The cap depends on the subscription: until that is known, nothing is judged.
        if (!facade.GetSubscriptionsMediator().subscriptionsRefreshed)
            return;
        var should = Keys() < GetMaxAutoRenewalKeys();
        if (should == isRestoring)
            return;
        proxyData.isRestoring = should;
        if (should)
            proxyData.startedRestoringTime = Now();
        Save();
        SendNotification(KeysRestorationProxyDataChanged);
    }

    /// <summary>Adds the keys that are due; true when that, or the end of the countdown, changed something.</summary>
    public bool CheckIfKeyRestored()
    {
        if (!isRestoring || !facade.GetSubscriptionsMediator().subscriptionsRefreshed)
            return false;
        var now = Now();
        var started = proxyData.startedRestoringTime;
        if (now - started < GetTimeToRestoreKey())
            return false;
        var restored = CalculateKeysToRestore(started, now, Keys(), GetMaxAutoRenewalKeys());
        facade.ChangeTogether(() =>
        {
            facade.GetPlayerMonetaryDataProxy().AddKeys(restored, Source, AddCurrencyObjectId.Restoration);
            if (Keys() < GetMaxAutoRenewalKeys())
                proxyData.startedRestoringTime = CalculateNewStartedRestoringTime(started, restored);
            else
                proxyData.isRestoring = false;
            Save();
        });
        return true;
    }

    public int CalculateKeysToRestore(DateTime started, DateTime now, int currentKeys, int cap) =>
        Math.Min((int)Math.Min((now - started) / GetTimeToRestoreKey(), int.MaxValue), Math.Max(cap - currentKeys, 0));

    public DateTime CalculateNewStartedRestoringTime(DateTime started, int restoredCount) =>
        started + restoredCount * GetTimeToRestoreKey();

    /// <summary>The countdown as it is shown: one second more than is left, so that it never stands at zero.</summary>
    public TimeSpan GetDisplayedRestorationTimeLeft()
    {
        var left = GetTimeToRestoreKey() - (Now() - proxyData.startedRestoringTime) + TimeSpan.FromSeconds(1);
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>The share of the interval that is left; a little over 1 at the very start.</summary>
    public double CalculateRestorationTimeLeftNormalized(TimeSpan timeLeft) => timeLeft / GetTimeToRestoreKey();

    protected override KeysRestorationDataVO GetDefault() => new();

    protected override void FitTimes(KeysRestorationDataVO record, ClockChange change) =>
        record.startedRestoringTime = change.GetTimeAfterMigration(record.startedRestoringTime);

    private int Keys() => facade.GetPlayerMonetaryDataProxy().keys;

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
