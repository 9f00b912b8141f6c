/*
 * Holds the values that CommonClosableWindow reads for its fades; they are init-only, so windows
 * can share one Default.
 */
namespace Storylamp.Game.Ui;

/// <summary>How windows come and go; durations in seconds.</summary>
public sealed record SettingsWindowSettings
{
    public static readonly SettingsWindowSettings Default = new();

    /// <summary>
    /// A fade-in stretches the content from this height to 1.
    /// </summary>
    public double startScaleY { get; init; } = 0.8;

    public double shadingAlpha { get; init; } = 0.7;

    public double shadingDuration { get; init; } = 0.25;

    public double fadeDuration { get; init; } = 0.25;

    public double swichDuration { get; init; } = 0.2;
}
