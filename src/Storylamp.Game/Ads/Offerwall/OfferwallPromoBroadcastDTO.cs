using Storylamp.Game.Operator;

namespace Storylamp.Game.Ads;

[Broadcast("offerwall_promo")]
public sealed class OfferwallPromoBroadcastDTO
{
    /// <summary>How much more the wall pays, as it is shown, such as "x2".</summary>
    public string multiplier = "";
}
