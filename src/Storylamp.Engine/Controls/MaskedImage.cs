using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Storylamp.Engine.Controls;

/// <summary>
/// A picture cut out by the shape of another one, whose corners and borders keep their size however large the picture is.
/// It is put together once for each size, not in every frame. For plain round corners a Border with an ImageBrush is enough.
/// </summary>
public sealed class MaskedImage : Control
{
    public static readonly StyledProperty<IImage?> SourceProperty = AvaloniaProperty.Register<MaskedImage, IImage?>(nameof(Source));

    public static readonly StyledProperty<IImage?> MaskProperty = AvaloniaProperty.Register<MaskedImage, IImage?>(nameof(Mask));

    /// <summary>How much of the mask's edges is not stretched.</summary>
    public static readonly StyledProperty<Thickness> MaskBorderProperty =
        AvaloniaProperty.Register<MaskedImage, Thickness>(nameof(MaskBorder));

    private RenderTargetBitmap? _cut;

    public IImage? Source { get => GetValue(SourceProperty); set => SetValue(SourceProperty, value); }

    public IImage? Mask { get => GetValue(MaskProperty); set => SetValue(MaskProperty, value); }

    public Thickness MaskBorder { get => GetValue(MaskBorderProperty); set => SetValue(MaskBorderProperty, value); }

    public override void Render(DrawingContext context)
    {
        if (Source == null || Bounds.Width < 1 || Bounds.Height < 1)
            return;
        _cut ??= Cut(Source);
        context.DrawImage(_cut, new Rect(Bounds.Size));
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == SourceProperty || change.Property == MaskProperty || change.Property == MaskBorderProperty
            || change.Property == BoundsProperty)
            Forget();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        Forget();
    }

    private void Forget()
    {
        _cut?.Dispose();
        _cut = null;
        InvalidateVisual();
    }

    private RenderTargetBitmap Cut(IImage source)
    {
        var size = PixelSize.FromSize(Bounds.Size, 1);
        var area = new Rect(Bounds.Size);
        var cut = new RenderTargetBitmap(size);
        using var context = cut.CreateDrawingContext();
        if (Mask == null)
        {
            Fill(context, source, area);
            return cut;
        }
        using var shape = new RenderTargetBitmap(size);
        using (var drawing = shape.CreateDrawingContext())
        {
            foreach (var (from, to) in NineSlice.Parts(Mask.Size, MaskBorder, Bounds.Size))
                drawing.DrawImage(Mask, from, to);
        }
        using (context.PushOpacityMask(new ImageBrush(shape), area))
            Fill(context, source, area);
        return cut;
    }

    /// <summary>Covers the area with the picture's middle, without distortion.</summary>
    private static void Fill(DrawingContext context, IImage source, Rect area)
    {
        var scale = Math.Max(area.Width / source.Size.Width, area.Height / source.Size.Height);
        var seen = area.Size / scale;
        context.DrawImage(source, new Rect(source.Size).CenterRect(new Rect(seen)), area);
    }
}
