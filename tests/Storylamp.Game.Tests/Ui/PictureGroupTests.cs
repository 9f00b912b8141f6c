/*
 * Checks the pixels that PictureGroup paints when it places, turns, bends, pushes and lights
 * pictures. Draw paints into a bitmap of 120 by 100, which is wrapped in a PixelPicture;
 * PlacedPicture gives it a place, Bend.Of turns that into bent parts, and PictureGroup.Draw paints
 * the list. Read then copies the result out as four bytes a pixel, in the order blue, green, red,
 * alpha, so the tests look at offset (y * 120 + x) * 4, plus 2 for red. The hand test paints on a
 * Skia surface instead and reads its colours from there.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using SkiaSharp;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;
using Vector = Avalonia.Vector;

namespace Storylamp.Game.Tests.Ui;

public sealed class PictureGroupTests
{
    private static readonly PixelSize Screen = new(120, 100);

    [AvaloniaTheory]
    [InlineData(0, 1, 30, 20)]
    [InlineData(2, 1, 30.4, 20.7)]      // breathing
    [InlineData(-35, 0.6, 40, 60)]
    [InlineData(5, -1.2, 100, 10)]      // looks the other way
    [InlineData(10, 3, -60, -40)]       // larger than the screen
    public void Turned_pictures_look_as_the_drawing_library_draws_them(double angle, double scaleX, double x, double y)
    {
        var pictures = new[] { Draw(context => DrawFigure(context, Brushes.Orange)), Draw(context => DrawFigure(context, Brushes.Navy)) };
        // Scaling comes first, then the turn, then the move. Only x takes the sign of scaleX, so
        // -1.2 mirrors the picture while both directions grow by 1.2. The second picture is turned
        // 7 degrees more and moved 7 to the right, so the order of painting matters where they
        // overlap.
        var places = new[] { 0, 7 }.Select(offset => Matrix.CreateScale(scaleX, Math.Abs(scaleX))
            * Matrix.CreateRotation(Matrix.ToRadians(angle + offset)) * Matrix.CreateTranslation(x + offset, y)).ToList();
        var expected = Draw(context =>
        {
            context.FillRectangle(Brushes.White, new Rect(Screen.ToSize(1)));
            for (var i = 0; i < pictures.Length; i++)
            {
                using var place = context.PushTransform(places[i]);
                context.DrawImage(pictures[i], new Rect(Screen.ToSize(1)));
            }
        });
        var group = new PictureGroup();
        var drawn = Draw(context =>
        {
            context.FillRectangle(Brushes.White, new Rect(Screen.ToSize(1)));
            group.Draw(context, [.. pictures.Zip(places, (picture, place) => new PlacedPicture(new PixelPicture(picture), place, 1))]);
        });
        var differences = Read(expected).Zip(Read(drawn), (one, other) => Math.Abs(one - other)).ToList();
        Assert.True(differences.Max() <= 3, $"{differences.Max()}, {differences.Count(d => d > 3)}");
    }

    [AvaloniaFact]
    public void A_picture_bends_without_a_seam()
    {
        var pole = new PixelPicture(Draw(context => context.FillRectangle(Brushes.White, new Rect(40, 0, 20, 100))));
        var bend = new Bend((20, new Vector(0, 0)), (50.5, new Vector(10, 0)), (80, new Vector(30, 0)));
        var drawn = Read(Draw(context => new PictureGroup().Draw(context, [.. bend.Of(new PlacedPicture(pole, Matrix.Identity, 1), Matrix.Identity)])));
        var rows = Enumerable.Range(0, Screen.Height).Select(y => Enumerable.Range(0, Screen.Width).Select(x => drawn[((y * Screen.Width) + x) * 4] / 255.0).ToList()).ToList();
        // White on a clear ground makes the byte a measure of coverage, and the pole is 20 wide,
        // so each row must add up to 20. Two half-covered layers at a seam would give 0.75 instead
        // of 1 and lower the sum.
        Assert.All(rows, row => Assert.Equal(20, row.Sum(), 0.2));
        // This is the middle of the pole in each row, 50 when unbent. Row 50 has its centre at
        // 50.5, where the bend moves by 10, hence 60. Above the first point the shift stays 0 and
        // below the last it stays 30, hence 50 and 80 at the ends.
        Assert.Equal([50, 50, 60, 80, 80], new[] { 0, 20, 50, 80, 99 }.Select(y => Math.Round(rows[y].Index().Sum(pixel => (pixel.Index + 0.5) * pixel.Item) / 20)));
    }

    [AvaloniaTheory]
    [InlineData(0.5)]
    [InlineData(0.25)]
    public void Light_has_no_brighter_line_where_two_parts_of_it_meet(double part)
    {
        var light = new PixelPicture(Draw(context => context.FillRectangle(new SolidColorBrush(Colors.White, 0.5), new Rect(Screen.ToSize(1)))));
        // The parts meet inside a pixel, at 55.5 or 55.25. Two half-covered layers of opacity 0.5
        // would give 0.25 + 0.25 * 0.75 = 0.4375, and a full overlap 0.75; either would add a
        // second alpha value to the picture.
        var left = new Bend((20 + part, default), (50 + part, default)) { Sides = (double.NegativeInfinity, 55 + part) };
        var right = new Bend((50 + part, default), (80, default)) { Sides = (55 + part, double.PositiveInfinity) };
        var place = new PlacedPicture(light, Matrix.Identity, 1);
        var drawn = Read(Draw(context => new PictureGroup().Draw(context, [.. new[] { left, right }.SelectMany(bend => bend.Of(place, Matrix.Identity))])));
        Assert.Single(Enumerable.Range(0, Screen.Width * Screen.Height).Select(pixel => drawn[(pixel * 4) + 3]).Distinct());
    }

    [AvaloniaFact]
    public void People_who_sway_stay_whole_between_two_heads()
    {
        var people = new PixelPicture(Draw(context => context.FillRectangle(Brushes.White, new Rect(Screen.ToSize(1)))));
        var heads = new PaintedHeads();
        var view = new BackgroundView
        {
            faces =
            [
                new PaintedFace { person = "elias", x = 35, y = 10, height = 12, left = 10, right = 60, down = 30 },
                new PaintedFace { person = "player", x = 85, y = 16, height = 12, left = 60, right = 110, down = 42 },
            ],
        };
        heads.Begin(view, new SkeletonData());
        var bends = heads.Bend([0, 100], height => new Vector(4 * Math.Sin(height / 20), 0));
        var drawn = Read(Draw(context => new PictureGroup().Draw(context, [.. bends.SelectMany(bend => bend.Of(new PlacedPicture(people, Matrix.Identity, 1), Matrix.Identity))])));
        // Columns 50 to 69 lie on both sides of x 60, where the areas of the two faces touch. The
        // rows begin between the two down values, 30 and 42, and run on past the second.
        Assert.All(Enumerable.Range(32, 60), y => Assert.All(Enumerable.Range(50, 20), x => Assert.InRange(drawn[((y * Screen.Width) + x) * 4], 250, 255)));
    }

    [AvaloniaFact]
    public void A_head_moves_by_itself_on_shoulders_that_stay_whole()
    {
        var people = new PixelPicture(Draw(context =>
        {
            foreach (var part in new Rect[] { new(20, 10, 20, 40), new(70, 10, 20, 40), new(0, 50, 120, 50) })
                context.FillRectangle(Brushes.White, part);
        }));
        // The left part moves by 6 at height 10 and not at all from 50 on, where the shoulders
        // begin. Both parts meet at 55.3, between the heads.
        var left = new Bend((10, new Vector(6, 0)), (50, default)) { Sides = (double.NegativeInfinity, 55.3) };
        var right = new Bend((50, default), (99, default)) { Sides = (55.3, double.PositiveInfinity) };
        var place = new PlacedPicture(people, Matrix.Identity, 1);
        var drawn = Read(Draw(context => new PictureGroup().Draw(context, [.. new[] { left, right }.SelectMany(bend => bend.Of(place, Matrix.Identity))])));
        // The left head covered 20 to 40 and now covers about 26 to 46, so 23 is empty and 43 is
        // white. The right one still covers 70 to 90.
        Assert.Equal((0, 255), (RedAt(23, 10), RedAt(43, 10)));
        Assert.Equal((255, 0), (RedAt(72, 10), RedAt(91, 10)));
        Assert.All(Enumerable.Range(1, 118), x => Assert.Equal(255, RedAt(x, 70)));

        int RedAt(int x, int y) => drawn[(((y * Screen.Width) + x) * 4) + 2];
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_hand_moves_on_glass_without_a_gap_or_a_seam(bool hasCard)
    {
        var glass = new PixelPicture(Draw(context =>
        {
            foreach (var (colour, begin, end) in new[] { (Colors.Red, 0, 56), (Colors.Blue, 56, 64), (Colors.Red, 64, 120) })
                context.FillRectangle(new SolidColorBrush(colour, 0.5), new Rect(begin, 0, end - begin, 100));
        }));
        var push = new Push(new Point(58, 48), new Point(62, 52), 30, Matrix.CreateTranslation(6, 0));
        var left = new Bend((20.3, default), (50.7, new Vector(0, 2)), (80, default)) { Sides = (double.NegativeInfinity, 55.3) };
        var right = new Bend((20.3, default), (50.7, new Vector(0, 2)), (80, default)) { Sides = (55.3, double.PositiveInfinity) };
        var place = new PlacedPicture(glass, Matrix.Identity, 1) { Pushes = [push] };
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        new PictureGroup().Draw(surface.Canvas, [.. new[] { left, right }.SelectMany(bend => bend.Of(place, Matrix.Identity))], Colors.White, 1, hasCard);
        using var drawn = surface.PeekPixels();

        // Red and blue share the opacity 0.5, so a gap or a double layer shows in alpha whatever
        // the colours do.
        var opacities = Enumerable.Range(3, 94).SelectMany(y => Enumerable.Range(3, 114).Select(x => (int)drawn.GetPixelColor(x, y).Alpha)).ToList();
        Assert.InRange(opacities.Max() - opacities.Min(), 0, 3);
        // The blue band starts at 56. Row 50 crosses the push and shows it 6 further on, while row
        // 10 keeps its place; the bends move only in y and cannot shift an upright edge.
        Assert.Equal((56, 62), (FirstBlueAt(10), FirstBlueAt(50)));

        int FirstBlueAt(int y) => Enumerable.Range(0, Screen.Width).First(x => drawn.GetPixelColor(x, y).Blue > 60);
    }

    [AvaloniaFact]
    public void A_bent_picture_may_end_anywhere_in_a_strip()
    {
        var picture = new PixelPicture(Draw(context => context.FillRectangle(Brushes.White, new Rect(Screen.ToSize(1)))));
        // The last point goes in steps of 0.05 from just above the picture's lower edge to 2 below
        // it. The checked pixel lies far enough inside that neither the shift of 1 nor the small
        // turn can uncover it.
        for (var end = 99.0; end < 102; end += 0.05)
        {
            var bend = new Bend((50, default), (end, new Vector(1, 0)));
            var drawn = Read(Draw(context => new PictureGroup().Draw(
                context, [.. bend.Of(new PlacedPicture(picture, Matrix.Identity, 1), Matrix.CreateRotation(-0.02))])));
            Assert.Equal(255, drawn[((90 * Screen.Width) + 60) * 4]);
        }
    }

    [AvaloniaFact]
    public void A_lamp_brightens_what_is_near_it_most_of_all_the_edge_on_its_side()
    {
        var grey = Draw(context => context.DrawRectangle(Brushes.Gray, null, new Rect(20, 20, 80, 60)));
        // The first vector halves red and green and keeps blue, and the second brings light
        // without blue. So blue at x 97 stays near the 128 of the grey, while red falls from the
        // left edge at 22 to 30 and on to 97.
        var light = new Illumination(new Vector3(0.5f, 0.5f, 1), new Vector3(0.6f, 0.6f, 0), new Vector2(0, 50), 50, 4);
        var lit = Read(Draw(context => new PictureGroup().Draw(context, [new PlacedPicture(new PixelPicture(grey, light), Matrix.Identity, 1)])));
        var (edge, near, far) = (RedAt(22), RedAt(30), RedAt(97));
        Assert.True(edge > near + 20 && near > far + 20 && far < 105, $"{edge} {near} {far}");
        Assert.Equal(0, RedAt(10));
        Assert.InRange(lit[((50 * Screen.Width) + 97) * 4], 115, 128);

        int RedAt(int x) => lit[((50 * Screen.Width) + x) * 4 + 2];
    }

    [AvaloniaFact]
    public void A_picture_has_colours_of_its_own_where_no_light_changes_them()
    {
        var grey = Draw(context => context.DrawRectangle(new SolidColorBrush(Color.FromRgb(200, 200, 200)), null, new Rect(0, 0, 120, 100)));
        var plain = new Illumination(Vector3.One, Vector3.Zero, Vector2.Zero, 50, 0) { Own = new Vector3(1, 0.5f, 0.25f) };
        var seen = Read(Draw(context => new PictureGroup().Draw(context, [new PlacedPicture(new PixelPicture(grey, plain), Matrix.Identity, 1)])));
        // Bytes 240 to 243 of row 50 are the pixel at x 60. Own runs red, green, blue but the
        // bytes start with blue: 200 * 0.25 = 50, 200 * 0.5 = 100, 200 * 1 = 200.
        Assert.Equal([50, 100, 200, 255], seen[(50 * Screen.Width * 4)..][240..244]);
    }

    [AvaloniaFact]
    public void Faces_stay_warm_where_clothes_take_on_the_night()
    {
        var people = Draw(context =>
        {
            context.DrawRectangle(new SolidColorBrush(Color.FromRgb(240, 200, 180)), null, new Rect(0, 0, 60, 100));
            context.DrawRectangle(new SolidColorBrush(Color.FromRgb(70, 70, 70)), null, new Rect(60, 0, 60, 100));
        });
        var night = new Illumination(new Vector3(0.6f, 0.6f, 0.9f), Vector3.Zero, Vector2.Zero, 50, 0);
        var seen = Read(Draw(context => new PictureGroup().Draw(context, [new PlacedPicture(new PixelPicture(people, night), Matrix.Identity, 1)])));
        // Warmth is red minus blue. A plain product with the night would give the skin colour 144
        // - 162 = -18, so it has to be spared; the grey gives 42 - 63 = -21 and may turn cold.
        Assert.True(WarmthAt(30) > 30, $"{WarmthAt(30)}");
        Assert.True(WarmthAt(90) < -10, $"{WarmthAt(90)}");

        int WarmthAt(int x) => seen[(((50 * Screen.Width) + x) * 4) + 2] - seen[((50 * Screen.Width) + x) * 4];
    }

    /// <summary>
    /// The red circle sits left of the middle, so a mirrored figure differs from a plain one, and
    /// its half opacity brings blending into the comparison.
    /// </summary>
    private static void DrawFigure(DrawingContext context, IBrush brush)
    {
        context.DrawEllipse(brush, null, new Point(60, 50), 40, 30);
        context.DrawEllipse(new SolidColorBrush(Colors.Red, 0.5), null, new Point(40, 50), 30, 30);
    }

    private static RenderTargetBitmap Draw(Action<DrawingContext> draw)
    {
        var picture = new RenderTargetBitmap(Screen);
        using var context = picture.CreateDrawingContext();
        draw(context);
        return picture;
    }

    private static byte[] Read(Bitmap picture)
    {
        // Pinned, so the address given to CopyPixels stays valid while it writes. A row takes 120
        // * 4 = 480 bytes, without padding.
        var pixels = GC.AllocateArray<byte>(Screen.Width * Screen.Height * 4, pinned: true);
        picture.CopyPixels(new PixelRect(Screen), Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), pixels.Length, Screen.Width * 4);
        return pixels;
    }
}
