/*
 * Compares controls drawn from a kept bitmap with the same controls drawn afresh. The helpers
 * start a new game for each picture, shrink the screen to 450 by 800, set whether the control is
 * kept, and read the light of the rows from the finished frame. Comparing rows shows where a kept
 * picture is cut off or shifted without a stored reference image.
 */
using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class KeptPictureTests
{
    [AvaloniaFact]
    public void A_kept_picture_stays_sharp_when_the_window_grows()
    {
        var kept = new Border();
        KeptPicture.SetIsKept(kept, true);
        kept.SetValue(Stage.ScaleProperty, 0.5);
        var cache = Assert.IsType<BitmapCache>(kept.CacheMode);
        kept.SetValue(Stage.ScaleProperty, 2);
        Assert.Same(cache, kept.CacheMode);   // another one would show what the first has drawn
        Assert.Equal(2, cache.RenderAtScale);
    }

    [AvaloniaFact]
    public void The_dots_below_Arabic_letters_are_on_the_kept_picture_of_a_cover()
    {
        var drawn = FindLowestLight(isKept: false);
        // It may be a little softer than what is drawn each time.
        Assert.InRange(FindLowestLight(isKept: true), drawn, drawn + 1);
    }

    /// <summary>The control has 20.8 pixels in each direction, and the drawing library would keep 20.</summary>
    [AvaloniaFact]
    public void A_kept_picture_ends_where_its_control_does()
    {
        // An edge of half a pixel may be rounded otherwise.
        Assert.Equal(Draw(isKept: false), Draw(isKept: true), (drawn, kept) => Math.Abs(drawn - kept) < 40);

        static List<int> Draw(bool isKept)
        {
            using var game = new TestGame();
            // At this size 50 units become 50 × 450 / 1080 = 20.8 pixels, so the square ends
            // between two pixels, which is the case to be tested.
            game.Screen.Resize(new Size(450, 800));
            var square = new Border
            {
                Width = 50, Height = 50, BorderBrush = Brushes.White, BorderThickness = new Thickness(3),
                HorizontalAlignment = HorizontalAlignment.Left, VerticalAlignment = VerticalAlignment.Top,
            };
            KeptPicture.SetIsKept(square, isKept);
            game.Host.Canvas.uiRoot.Children.Add(square);
            game.RunFor(0.1);
            game.Screen.ShowFrame();
            // Thirty rows reach past the end of the square at 20.8, so a kept picture that is too
            // long is noticed as well as one that is too short.
            return [.. LightOfRows(game).Take(30)];
        }
    }

    /// <summary>The last row of pixels that has something of the words below a cover.</summary>
    private static int FindLowestLight(bool isKept)
    {
        using var game = new TestGame();
        game.Screen.Resize(new Size(450, 800));
        var cover = new LobbyBookCoverTemplate { HorizontalAlignment = HorizontalAlignment.Left };
        game.Host.Canvas.uiRoot.Children.Add(cover);
        game.Screen.Update();
        var genre = cover.GetVisualDescendants().OfType<TextBlock>().Single(label => label.Name == "Genre");
        genre.SetText("يييي");
        // The setting belongs to the nearest ancestor that the cover itself keeps, not to the
        // label. If the template kept none, First would throw.
        KeptPicture.SetIsKept(genre.GetVisualAncestors().OfType<Control>().First(KeptPicture.GetIsKept), isKept);
        game.RunFor(0.1);
        _ = game.Screen.Picture;
        game.Screen.ShowFrame();
        var rows = LightOfRows(game);
        // The bottom row serves as the background, so nothing of the cover may reach it. If no row
        // is brighter, the result is -1.
        return rows.FindLastIndex(light => light > rows[^1]);
    }

    private static List<int> LightOfRows(TestGame game)
    {
        using var pixels = game.Screen.Picture.Lock();
        // Adds up the first of the four bytes of each pixel. Rows are found by RowBytes, because a
        // row in memory may be longer than its pixels.
        return [.. Enumerable.Range(0, pixels.Size.Height)
            .Select(y => Enumerable.Range(0, pixels.Size.Width).Sum(x => Marshal.ReadByte(pixels.Address, (y * pixels.RowBytes) + (x * 4))))];
    }
}
