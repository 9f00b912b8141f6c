namespace Storylamp.Game.LiveOps.Events;

public sealed class HalloweenConfigVO
{
    public float durationHours;
    public float couponDurationHours;
    public string couponSku = "";
}
