/*
 * Keeps the coupons both as saved text and as a list, which is read from the text on demand and
 * written back before saving.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

public sealed class CouponStorageVO : IRecordHooks, IStockRecord
{
    /// <summary>The coupons as <see cref="CouponText"/>.</summary>
    [SaveStateProperty("coupon_storage_available_coupons")]
    public string? data;

    private List<GenericCoupon>? _availableCoupons;

    /// <summary>What the list was read from or written to; the synchronisation may bring another text.</summary>
    private string? _text;

    public List<GenericCoupon> availableCoupons
    {
        get
        {
            // A differing text means that data was replaced from outside, so the list is read anew
            // and its unsaved changes are dropped.
            if (_availableCoupons == null || _text != data)
                (_availableCoupons, _text) = (string.IsNullOrEmpty(data) ? [] : CouponText.Read(data), data);
            return _availableCoupons;
        }
    }

    public IEnumerable<string> Stock => availableCoupons.Select(NameOf);

    public void Add(IGiftsRecord other) => availableCoupons.AddRange(((CouponStorageVO)other).availableCoupons);

    /// <summary>
    /// Grouping can break the order by discount: A40, B30, A20 becomes A40, A20, B30, hence the
    /// sort.
    /// </summary>
    public void Keep(Func<string, int> countLeft) => _availableCoupons =
    [
        .. availableCoupons.GroupBy(NameOf).SelectMany(alike => alike.Take(countLeft(alike.Key))).OrderByDescending(coupon => coupon.discount),
    ];

    public void BeforeWriting()
    {
        // If data was replaced since the list was read, the new text stands.
        if (_availableCoupons != null && _text == data)
            data = _text = CouponText.Write(_availableCoupons);
    }

    private static string NameOf(GenericCoupon coupon) => $"coupon {coupon.broadcastId} {coupon.redeemedForBook}".TrimEnd();
}
