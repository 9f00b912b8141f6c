using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

public sealed class CouponStorageVO : IRecordHooks
{
    /// <summary>The coupons as <see cref="CouponText"/>.</summary>
    [SaveStateProperty("coupon_storage_available_coupons")]
    public string? data;

    private List<GenericCoupon>? _availableCoupons;

    public List<GenericCoupon> availableCoupons =>
        _availableCoupons ??= string.IsNullOrEmpty(data) ? [] : CouponText.Read(data);

    public void BeforeWriting()
    {
        if (_availableCoupons != null)
            data = CouponText.Write(_availableCoupons);
    }
}
