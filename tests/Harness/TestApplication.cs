using Avalonia;
using Avalonia.Headless;
using Storylamp.Gallery;

[assembly: AvaloniaTestApplication(typeof(TestApplication))]
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Storylamp.Game.Tests.Harness;

/// <summary>Runs the tests marked with AvaloniaFact or AvaloniaTheory in the game's own look, without a screen.</summary>
public static class TestApplication
{
    public static AppBuilder BuildAvaloniaApp() => HeadlessApp.Build();
}
