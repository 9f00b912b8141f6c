/*
 * Runs FigureView on the headless screen and tells by one pixel's colour what is drawn: the lime
 * body, or a white or magenta outfit over it. Pictures become ready some time after Show, so a
 * test either waits for a colour with RunUntil or looks at once to see what fills the gap.
 */
using System.Runtime.InteropServices;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using SkiaSharp;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class FigureClothesTests : IDisposable
{
    /// <summary>
    /// Body and outfits share this square, so an outfit hides the whole body and one pixel is
    /// enough to tell them apart.
    /// </summary>
    private static readonly Placement Place = new(0, 0, 900, 900);

    private readonly TestGame _game = new();
    private readonly FullPlayerAsset _heroine = new() { bodySprite = Paint(SKColors.Lime), bodyPosition = Place };

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Who_changes_clothes_is_seen_in_the_old_ones_until_the_new_ones_are_ready()
    {
        var figure = Add(0);
        figure.Show(_heroine, Paint(SKColors.White, "coat"));
        _game.RunUntil(() => ColourAt(100) == Colors.White);

        figure.Show(_heroine, Paint(SKColors.Magenta, "gown"));
        // No frame has been run since Show, so the coat has to fill the gap until the gown is
        // ready.
        Assert.Equal(Colors.White, ColourAt(100));
        _game.RunUntil(() => ColourAt(100) == Colors.Magenta);
    }

    [AvaloniaFact]
    public void Who_comes_back_in_other_clothes_is_never_seen_in_the_old_ones()
    {
        var figure = Add(0);
        figure.Show(_heroine, Paint(SKColors.White, "coat"));
        _game.RunUntil(() => ColourAt(100) == Colors.White);

        figure.Show(_heroine, Paint(SKColors.Magenta, "gown"));
        figure.BeginAnew();
        // The bare body or an empty place would both do here; just the coat is ruled out.
        Assert.NotEqual(Colors.White, ColourAt(100));
        _game.RunUntil(() => ColourAt(100) == Colors.Magenta);
    }

    [AvaloniaFact]
    public void Who_is_seen_takes_no_more_memory_than_that()
    {
        Add(0).Show(_heroine);
        _game.RunUntil(() => ColourAt(100) == Colors.Lime);
        Assert.False(_heroine.bodySprite!.IsDecoded);
    }

    [AvaloniaFact]
    public void Somebody_can_come_at_two_places_in_the_same_moment()
    {
        // Both figures show the same sprite object, so its picture has to reach two views. Unit
        // 1050 is as deep in the second as 100 is in the first.
        foreach (var top in new[] { 0, 950 })
            Add(top).Show(_heroine);
        _game.RunUntil(() => ColourAt(100) == Colors.Lime && ColourAt(1050) == Colors.Lime, withinSeconds: 2);
    }

    private static Sprite Paint(SKColor colour)
    {
        using var bitmap = new SKBitmap(4, 4);
        bitmap.Erase(colour);
        var file = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        return new Sprite("picture", file, () => file);
    }

    private static PlayerOutfitAsset Paint(SKColor colour, string id) =>
        new() { id = id, fullbodySprite = Paint(colour), fullbodyPosition = Place };

    private FigureView Add(double top)
    {
        _game.Screen.Update();
        var figure = new FigureView { Width = 900, Height = 900 };
        Canvas.SetTop(figure, top);
        _game.Host.Canvas.uiRoot.Children.Add(new Canvas { Children = { figure } });
        return figure;
    }

    private Color ColourAt(int y)
    {
        // Reads the pixel in column 100 as one ARGB number; unit 1050 is in row 525. Lime, white
        // and magenta have equal red and blue, so the order of those two bytes does not matter.
        using var pixels = _game.Screen.Picture.Lock();
        // The screen has one pixel for two units.
        return Color.FromUInt32((uint)Marshal.ReadInt32(pixels.Address, (y / 2 * pixels.RowBytes) + (100 * sizeof(uint))));
    }
}
