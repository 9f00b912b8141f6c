using Storylamp.Game.Analytics;

namespace Storylamp.Game.Economy;

/// <summary>The player's coupons, those with the largest discount first. At most one is redeemed for each book.</summary>
public sealed class CouponStorageProxy : StorageFileProxy<CouponStorageVO>
{
    public const string Name = "CouponStorageProxy";
    public const string CouponStorageCouponAdded = "CouponStorageCouponAdded";
    public const string CouponStorageCouponActivated = "CouponStorageCouponActivated";
    public const string CouponStorageCouponRemoved = "CouponStorageCouponRemoved";

    private const string Channel = "Coupon Storage";
    private const string Counted = "coupon";

    public CouponStorageProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("cpns");

    private List<GenericCoupon> Coupons => proxyData.availableCoupons;

    public void AddCoupon(GenericCoupon coupon, AddCurrencyObjectId recommendationObjectId, DateTime? dateOverride = null)
    {
        if (Coupons.RemoveAll(stored => stored.broadcastId == coupon.broadcastId) > 0)
            Ovrix.LogError($"Coupon {coupon.broadcastId} will replace already existing one");
        coupon.boughtDateTicks = (dateOverride ?? Now()).Ticks;
        Coupons.Add(coupon);
        var sorted = Coupons.OrderByDescending(stored => stored.discount).ToList();
        Coupons.Clear();
        Coupons.AddRange(sorted);
        facade.GetCurrencyTrackingProxy().NoteOnce(Counted, coupon.broadcastId ?? "", 1);
        Save();
        this.ReportGain(Currency.Coupon, 1, recommendationObjectId);
        SendNotification(CouponStorageCouponAdded, coupon);
    }

    /// <summary>Adds a coupon that was paid. When it was paid twice, as on two devices, the player has two of them.</summary>
    public void AddBoughtCoupon(GenericCoupon coupon)
    {
        while (Holds(coupon.broadcastId))
            coupon.broadcastId += "+";
        AddCoupon(coupon, AddCurrencyObjectId.Purchase);
    }

    public bool Holds(string? broadcastId) => Coupons.Exists(coupon => coupon.broadcastId == broadcastId);

    /// <summary>Whether the player has had this coupon, on whichever device, used or not.</summary>
    public bool HasHad(string? broadcastId) => facade.GetCurrencyTrackingProxy().IsNoted(Counted, broadcastId ?? "");

    /// <summary>Redeems the coupon for a book that has none yet.</summary>
    public void TryActivateCouponForBook(GenericCoupon? coupon, string bookId)
    {
        if (coupon == null || coupon.IsRedeemed || GetActiveCouponForBook(bookId) != null)
        {
            Ovrix.LogError($"Cannot redeem coupon {coupon?.broadcastId} for book {bookId}", Channel);
            return;
        }
        coupon.redeemedForBook = bookId;
        coupon.hoursToActivate = (Now() - coupon.boughtDateTicks.ToUtcDate()).TotalHours;
        Save();
        this.ReportSpend(Currency.Coupon, 1, ConsumeCurrencyObjectId.Discount);
        SendNotification(CouponStorageCouponActivated, coupon, coupon.couponType.ToString());
    }

    /// <summary>The best coupon that is not redeemed, of one type or of any.</summary>
    public GenericCoupon? GetRedeemableCoupon(CouponType? couponType = null) =>
        Coupons.Find(coupon => !coupon.IsRedeemed && (couponType == null || coupon.couponType == couponType));

    /// <summary>The best coupon of each type that is not redeemed.</summary>
    public IEnumerable<GenericCoupon> GetRedeemableCoupons() =>
        Enum.GetValues<CouponType>().Select(type => GetRedeemableCoupon(type)).OfType<GenericCoupon>();

    public IReadOnlyList<GenericCoupon> GetCouponsOfType(CouponType couponType) =>
        Coupons.FindAll(coupon => coupon.couponType == couponType);

    public GenericCoupon? GetActiveCouponForBook(string bookId) => Coupons.Find(coupon => coupon.redeemedForBook == bookId);

    /// <summary>The discount of the book in percent, 0 without a coupon.</summary>
    public int GetDiscountForBook(string bookId) => GetActiveCouponForBook(bookId)?.discount ?? 0;

    public GenericCoupon? RemoveActiveCoupon(string bookId)
    {
        var coupon = GetActiveCouponForBook(bookId);
        if (coupon == null)
            return null;
        Coupons.Remove(coupon);
        Save();
        SendNotification(CouponStorageCouponRemoved, coupon);
        return coupon;
    }

    protected override CouponStorageVO GetDefault() => new();

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
