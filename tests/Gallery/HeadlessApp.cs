using Avalonia;
using Avalonia.Headless;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>The game's own look without a screen, on any machine: there need not be a single font.</summary>
public static class HeadlessApp
{
    public static AppBuilder Build() => AppBuilder.Configure<StorylampApp>()
        .UseSkia()
        .UseHarfBuzz()
        .With(new FontManagerOptions { DefaultFamilyName = "avares://Avalonia.Fonts.Inter/Assets#Inter" })
        .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false });
}
