namespace Storylamp.Game.LiveOps.Events;

public sealed class WofConfig
{
    public WofWheel[] freeWheels = [];
    public WofWheel[] paidWheels = [];
    public float freeWheelTimeoutHours = 24;
}
