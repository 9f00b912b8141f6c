/*
 * Adds the flight of eight copies of a picture to a sequence that the caller plays. Fly measures
 * both ends in the coordinates of the canvas, so the layout must be up to date before it is
 * called; it then hides the picture as the sequence starts and staggers one Flight per copy.
 * Landed copies stay on the canvas, fully transparent, until PurchasedItemsAnimation clears it for
 * its next showing.
 */
using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Economy;

/// <summary>Copies of a picture that burst away from their goal and then fly to it.</summary>
internal sealed class IconStream(Tweener tweens, Canvas sky)
{
    private const int Icons = 8;
    private const double FlightTime = 0.7;
    private const double Burst = 190;
    private const double Spread = 170;
    private const double StartScale = 0.7;
    private const double EndScale = 0.3;
    private const double Delay = 0.03;

    public void Fly(Sequence all, Image picture, Control goal)
    {
        var start = Middle(picture);
        var end = Middle(goal);
        var size = picture.Bounds.Width;
        all.InsertCallback(0, () => picture.Opacity = 0);
        for (var i = 0; i < Icons; i++)
        {
            var icon = new Image { Source = picture.Source, Width = size, Height = size };
            sky.Children.Add(icon);
            Put(icon, start);
            // The weight falls from 1 for the first copy to 0 for the eighth, which flies
            // straight. That one starts at 0.21 and lands at 0.91.
            all.Insert(i * Delay, Flight(icon, start, end, 1 - (double)i / (Icons - 1)));
        }
    }

    /// <param name="icon">What flies.</param>
    /// <param name="start">Where it comes from.</param>
    /// <param name="end">Where it goes.</param>
    /// <param name="weight">How much of the burst it takes part in.</param>
    private Tween Flight(Image icon, Point start, Point end, double weight)
    {
        Vector way = end - start;
        // A way of no length has no direction to normalise, so the burst then goes down.
        var back = way.Length > 0 ? -way.Normalize() : new Vector(0, 1);
        var across = new Vector(-back.Y, back.X);
        var burst = back * (Burst * (0.9 + 0.2 * Random.Shared.NextDouble())) + across * (Spread * (2 * Random.Shared.NextDouble() - 1));
        return tweens.Between(0, 1, FlightTime, Show).Ease(Ease.Linear);

        void Show(double progress)
        {
            // At half time the cube has covered an eighth of the way while the sine has the burst
            // at its fullest; the sine is 0 at both ends, so the burst shifts neither start nor
            // landing.
            Put(icon, start + way * (progress * progress * progress) + burst * (Math.Sin(progress * Math.PI) * weight));
            Pose.Of(icon).Scale = StartScale + (EndScale - StartScale) * progress;
            icon.Opacity = Math.Clamp((1 - progress) / 0.2, 0, 1);
        }
    }

    private Point Middle(Control control) => control.TranslatePoint(new Rect(control.Bounds.Size).Center, sky) ?? default;

    private static void Put(Image icon, Point middle) =>
        (Pose.Of(icon).X, Pose.Of(icon).Y) = (middle.X - icon.Width / 2, middle.Y - icon.Height / 2);
}
