using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// The rules of a wheel that can be spun for free once a day, and of one whose spins are bought. Prizes are paid when the wheel
/// is spun; all that is seen after it is for the eye.
/// </summary>
public sealed class WheelOfFortuneProxy : StorageFileProxy<WheelOfFortuneVo>
{
    public const string Name = "WheelOfFortuneProxy";
    public const string ConfigKey = "wheel_of_fortune_config";

    /// <summary>Asks for the wheel's window.</summary>
    public const string ShowWheelOfFortuneWindow = "ShowWheelOfFortuneWindow";

    /// <summary>Sent with the number of the paid spin, -1 for a free one, and the prize.</summary>
    public const string WheelOfFortuneSpinEvent = "WheelOfFortuneSpinEvent";

    private const string FreeSpinError = "Error calculating free spin result";
    private const string PaidSpinError = "Error calculating paid spin result";
    private const string LogChannel = "Wheel Of Fortune";
    private const string Source = "wheel_of_fortune";

    /// <summary>Tells this run of the game from all others.</summary>
    private readonly string _sessionKey = $"{Guid.NewGuid()}";

    public WheelOfFortuneProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.WheelOfFortune, new Seller
        {
            WalletSource = "wheel_of_fortune", AnalyticsFeature = "wheel_of_fortune",
            Title = _ => $"{"#wheel_tag_paid".ToLocalized(facade)}: {"#wheel_spin_btn".ToLocalized(facade)}",
            ResultWindow = "UIPurchaseCompletedWindowWheelOfFortune", OnPaid = SetPaidSpinAvailable,
        });
    }

    protected override string _savePath => GetPath("whllffrtn");

    private WofWheel? FreeWheel => FindWheel(proxyData.config?.freeWheels);

    private WofWheel? PaidWheel => FindWheel(proxyData.config?.paidWheels);

    public override void OnRegister() =>
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.WheelOfFortune, _ => new WheelInLobby(facade).Run());

    /// <summary>Looks whether there is a wheel for this player; never in the run in which the lobby is first seen.</summary>
    public bool TryActivate()
    {
        if (proxyData.firstSession.Length == 0)
        {
            proxyData.firstSession = _sessionKey;
            SaveAndSynchronize();
        }
        else if (proxyData.firstSession != _sessionKey)
        {
            ReadConfig();
        }
        return IsActive();
    }

    public bool IsActive() => FreeWheel != null && PaidWheel != null;

    public bool IsFreeSpinAvailable() => GetTimeLeftToFreeSpin() <= TimeSpan.Zero;

    /// <summary>Negative when it could have been made already.</summary>
    public TimeSpan GetTimeLeftToFreeSpin() => proxyData.nextFreeSpin - Now();

    /// <summary>Whether a spin was bought that is not made yet.</summary>
    public bool IsPaidSpinAvailable() => proxyData.prepaidSpin?.IsValid() == true;

    public bool IsActiveAndAnySpinAvailable() => IsActive() && (IsFreeSpinAvailable() || IsPaidSpinAvailable());

    /// <summary>Whether a spin waits that was not offered yet today.</summary>
    public bool IsOfferDue() => IsActiveAndAnySpinAvailable() && proxyData.offeredDay != Now().Date;

    public void SetOffered()
    {
        proxyData.offeredDay = Now().Date;
        Save();
    }

    /// <summary>Spins are for sale once the player has made a free one.</summary>
    public bool IsPaidWheelUnlocked() => proxyData.nextFreeSpin != default;

    /// <summary>When the last free spin was made, or could have been made.</summary>
    public DateTime GetStartOfAvailability() => IsFreeSpinAvailable()
        ? proxyData.nextFreeSpin
        : proxyData.nextFreeSpin.PlusHours(-(proxyData.config?.freeWheelTimeoutHours ?? 0));

    /// <summary>What stands on the wheels; on the paid one what stood there when the waiting spin was bought.</summary>
    public (IReadOnlyList<PurchaseItemVO> Free, IReadOnlyList<PurchaseItemVO> Paid) GetPrizes() =>
        (PrizesOf(FreeWheel), PrizesOf(IsPaidSpinAvailable() ? proxyData.prepaidSpin!.wheelCache : PaidWheel));

    public string GetPaidSpinLocalizedPrice() =>
        facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(PaidWheel!.spinProductId!);

    public PurchaseExecutor GetPurchaseExecutor() => new()
    {
        product = PurchasedProductType.WheelOfFortune,
        originalSku = PaidWheel!.spinProductId!,
        qeltRecommendationsOfferId = OfferId.WheelOfFortune,
        qeltRecommendationsOfferWindow = OfferWindow.WheelOfFortune,
        qeltRecommendationsOfferType = OfferType.Offer,
    };

    public void BuySpin() => SendNotification(InitializePaymentCommand.Name, GetPurchaseExecutor());

    /// <summary>Draws the prize of a spin that was just paid for; the player gets it with the spin.</summary>
    /// <exception cref="InvalidOperationException">There is no wheel now; the store hands the purchase out again later.</exception>
    public void SetPaidSpinAvailable(PurchaseExecutor bought)
    {
        var wheel = PaidWheel ?? throw new InvalidOperationException("A spin was bought, but there is no wheel");
        var spin = new WofPrepaidSpin
        {
            payment = bought.GainId,
            wheelCache = wheel,
            prizeSector = wheel.FindSector(proxyData.paidSpinCount, facade.host.Random.NextDouble()),
        };
        if (IsPaidSpinAvailable())
            LastOf(proxyData.prepaidSpin!).next = spin;
        else
            proxyData.prepaidSpin = spin;
        facade.GetCurrencyTrackingProxy().NoteOnce(WofPrepaidSpin.Counted, bought.GainId, 1);
        Save();
        SendNotification(ShowWheelOfFortuneWindow);
    }

    /// <returns>The sector in which the wheel stops; -1 when it must not be spun now.</returns>
    public int SpinTheFreeWheelOfFortune()
    {
        if (!IsFreeSpinAvailable() || FreeWheel is not { } wheel)
            return Refuse(FreeSpinError);
        var sector = wheel.FindSector(0, facade.host.Random.NextDouble());
        Pay(wheel.sectors[sector].prize, CurrencyTrackingProxy.NameGift(Now(), $"{Source} {proxyData.nextFreeSpin.Ticks}"), wasPurchased: false, () =>
        {
            proxyData.nextFreeSpin = Now().PlusHours(proxyData.config!.freeWheelTimeoutHours);
            proxyData.paidSpinCount = 0;
        });
        return sector;
    }

    /// <inheritdoc cref="SpinTheFreeWheelOfFortune"/>
    public int SpinThePaidWheelOfFortune()
    {
        if (!IsPaidSpinAvailable())
            return Refuse(PaidSpinError);
        var spin = proxyData.prepaidSpin!;
        var payment = spin.payment ?? $"{proxyData.nextFreeSpin.Ticks} {proxyData.paidSpinCount}";
        Pay(spin.wheelCache.sectors[spin.prizeSector].prize, $"{Source} {payment}", wasPurchased: true, () =>
        {
            proxyData.paidSpinCount++;
            proxyData.prepaidSpin = spin.next;
        });
        return spin.prizeSector;
    }

    protected override WheelOfFortuneVo GetDefault() => new();

    protected override void FitTimes(WheelOfFortuneVo record, ClockChange change)
    {
        record.offeredDay = change.NotAhead(record.offeredDay);
        if (record.config != null)
            record.nextFreeSpin = change.NextTime(record.nextFreeSpin, record.config.freeWheelTimeoutHours);
    }

    private static WofPrepaidSpin LastOf(WofPrepaidSpin spin) => spin.next == null ? spin : LastOf(spin.next);

    private static string Write(WofConfig? config) => config == null ? "" : RecordJson.Write(config);

    private static IReadOnlyList<PurchaseItemVO> PrizesOf(WofWheel? wheel) => [.. wheel?.sectors.Select(sector => sector.prize) ?? []];

    /// <summary>
    /// The wheels are ordered by how far their players have read. Who has read further than all of them keeps the last: a spin
    /// may be paid already.
    /// </summary>
    private WofWheel? FindWheel(WofWheel[]? wheels) =>
        wheels?.FirstOrDefault(wheel => wheel.levelsUpTo >= facade.GetPlayerPlaythroughProgressProxy().totalChaptersPlayed)
        ?? wheels?.LastOrDefault();

    private void ReadConfig()
    {
        var config = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<WofConfig?>(ConfigKey, null);
        // A wheel that is taken away stays until the spins are made that were paid for.
        if ((config == null && IsPaidSpinAvailable()) || Write(config) == Write(proxyData.config))
            return;
        proxyData.config = config;
        SaveAndSynchronize();
    }

    private void Pay(PurchaseItemVO prize, string gift, bool wasPurchased, Action count)
    {
        facade.ChangeTogether(() =>
        {
            prize.ClaimOnce(facade, Source, AddCurrencyObjectId.WheelOfFortune, gift, wasPurchased);
            count();
            SaveAndSynchronize();
        });
        SendNotification(WheelOfFortuneSpinEvent, (wasPurchased ? proxyData.paidSpinCount : -1, prize));
    }

    private static int Refuse(string error)
    {
        Ovrix.LogError(error, LogChannel);
        return -1;
    }

    private void SaveAndSynchronize()
    {
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
