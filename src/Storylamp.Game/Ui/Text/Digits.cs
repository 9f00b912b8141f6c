using Avalonia.Media;

namespace Storylamp.Game.Ui;

public static class Digits
{
    /// <summary>
    /// All of one width, so that a countdown doesn't jump. Written out as "+tnum" in a window, this would cost each start a
    /// twentieth of a second.
    /// </summary>
    public static FontFeatureCollection OfOneWidth { get; } = [new FontFeature { Tag = "tnum", Value = 1 }];
}
