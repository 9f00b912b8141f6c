using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>The days on which the offer wall pays more. The wall itself does so; the game tells it and the player.</summary>
public sealed class OfferwallPromoProxy : Proxy
{
    public const string Name = "OfferwallPromoProxy";

    private const string BroadcastType = "offerwall_promo";

    private OfferwallPromoVO? _promo;

    public OfferwallPromoProxy(IFacade facade)
        : base(Name, facade)
    {
        facade.GetServicesStepsProxy().Join(ServicesStep.OfferwallPromo, _ => RefreshData());
    }

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>Of several, the last one counts.</summary>
    public void RefreshData()
    {
        _promo = null;
        foreach (var broadcast in facade.GetBroadcastsProxy().GetBroadcasts(BroadcastType))
        {
            if (broadcast.TryReadFinishDate(out var end) && end > Now && broadcast.TryParsePayload<OfferwallPromoBroadcastDTO>(out var details))
                _promo = new OfferwallPromoVO(details.multiplier, Math.Max((int)details.GetFactor(), 1), end);
        }
    }

    public bool IsPromoActive() => _promo != null && _promo.endDate > Now;

    public string GetMultiplier() => _promo?.multiplier ?? "";

    /// <summary>The multiplier as a number; 1 while nothing is promised.</summary>
    public int GetFactor() => IsPromoActive() ? _promo!.factor : 1;

    /// <summary>Negative when it is over.</summary>
    public TimeSpan GetTimeLeft() => _promo == null ? TimeSpan.Zero : _promo.endDate - Now;
}
