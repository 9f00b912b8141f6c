namespace Storylamp.Game.Ui;

/// <summary>The part of a screen that nothing covers, in pixels from the screen's bottom.</summary>
public readonly record struct SafeArea(double ScreenHeight, double Bottom, double Top)
{
    /// <summary>A desktop window: all of it is safe.</summary>
    public static readonly SafeArea Whole = new(1, 0, 1);
}
