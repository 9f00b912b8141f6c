namespace Storylamp.Game.LiveOps.Events;

public sealed class WofConfig
{
    public WofWheel[] freeWheels = [];
    public WofWheel[] paidWheels = [];
    public float freeWheelTimeoutHours = 24;

    /// <summary>Whether both kinds of wheel are there, and each can be spun and pays what it shows.</summary>
    public bool IsUsable() => freeWheelTimeoutHours is > 0 and < 100_000
        && freeWheels is { Length: > 0 } && Array.TrueForAll(freeWheels, wheel => wheel.IsUsable())
        && paidWheels is { Length: > 0 } && Array.TrueForAll(paidWheels, wheel => wheel.IsUsable() && wheel.spinProductId is { Length: > 0 });
}
