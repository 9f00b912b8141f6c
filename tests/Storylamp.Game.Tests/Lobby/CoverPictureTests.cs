/*
 * Checks that a cover reaches full opacity while the game loop's TimeScale is 0, with a small PNG
 * encoded on the spot as its sprite.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using SkiaSharp;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Tests.Lobby;

public sealed class CoverPictureTests
{
    [AvaloniaFact]
    public void An_advertisement_shows_its_cover_although_the_game_stands_still()
    {
        using var game = new TestGame();
        game.Screen.Update();
        using var bitmap = new SKBitmap(4, 4);
        var file = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        var cover = new CoverPicture();
        game.Host.Canvas.Children.Add(cover);
        game.Host.Loop.TimeScale = 0;
        cover.Show(new Sprite("loading", file, () => file), withAnimation: false);
        game.RunUntil(() => cover.Shown != null);
        // Shown only tells that there is a picture; the further second gives its opacity time to
        // settle at 1.
        game.RunFor(1);
        Assert.Equal(1, cover.GetVisualDescendants().OfType<Image>().Single().Opacity);
    }
}
