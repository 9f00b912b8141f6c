/*
 * Shows each scene of the gallery in a game of its own for half a second, and fails if the log has
 * an error line or the canvas has got nothing to show.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery;

namespace Storylamp.Game.Tests.Ui;

public sealed class GalleryTests
{
    public static TheoryData<string> Scenes => [.. Scene.All.Select(scene => scene.Name)];

    [AvaloniaTheory]
    [MemberData(nameof(Scenes))]
    public void Every_scene_can_be_shown(string name)
    {
        using var game = new TestGame();
        game.Screen.Update();
        game.Run(() => Scene.All.Single(scene => scene.Name == name).Show(game.Facade));
        game.RunFor(0.5);
        Assert.DoesNotContain(game.Log, line => line.StartsWith("Error"));
        Assert.NotEmpty(game.Host.Canvas.uiRoot.Children.Concat(game.Host.Canvas.Children.Skip(1)));
    }
}
