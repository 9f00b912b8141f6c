/*
 * Swings the angle through two sine waves that shrink linearly to zero; with 10 degrees, share
 * 0.125 gives 8.75.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

public static class Wobbling
{
    /// <summary>Lets a control call for attention.</summary>
    public static void Wobble(this Control control, double degrees) => control.Tweens()
        .Between(0, 1, 0.4, share => Pose.Of(control).Angle = degrees * (1 - share) * Math.Sin(share * 4 * Math.PI)).Ease(Ease.Linear);
}
