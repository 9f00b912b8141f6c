using Avalonia.Controls;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Turns its content round and round while it is shown, from a new angle each time.</summary>
public sealed class SimpleLoadingSpinner : Decorator
{
    private const double DegreesPerSecond = 125;

    public SimpleLoadingSpinner()
    {
        Presence.Watch(this, () => Pose.Of(this).Angle += Random.Shared.NextDouble() * 360, () => { });
        this.EachFrame(loop => Pose.Of(this).Angle += DegreesPerSecond * loop.DeltaTime);
    }
}
