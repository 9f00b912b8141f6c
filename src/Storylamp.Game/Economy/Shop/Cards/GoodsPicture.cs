using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.Economy;

/// <summary>A heap of diamonds or keys, the larger the more is sold.</summary>
public sealed class GoodsPicture : Control
{
    public static readonly StyledProperty<Heap?> HeapProperty = AvaloniaProperty.Register<GoodsPicture, Heap?>(nameof(Heap));

    /// <summary>The square on which a piece is drawn.</summary>
    private const double PieceUnits = 48;

    /// <summary>What a holder is drawn on.</summary>
    private static readonly Size Drawn = new(120, 100);

    static GoodsPicture() => AffectsRender<GoodsPicture>(HeapProperty);

    public Heap? Heap { get => GetValue(HeapProperty); set => SetValue(HeapProperty, value); }

    public override void Render(DrawingContext context)
    {
        if (Heap is not { } heap)
            return;
        var scale = Math.Min(Bounds.Width / Drawn.Width, Bounds.Height / Drawn.Height);
        var corner = new Point(Bounds.Width - Drawn.Width * scale, Bounds.Height - Drawn.Height * scale) / 2;
        using var place = context.PushTransform(Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(corner.X, corner.Y));
        Draw(context, heap.Holder + "Back");
        foreach (var piece in heap.Inside)
            Draw(context, heap.Picture, piece);
        Draw(context, heap.Holder + "Front");
        foreach (var piece in heap.Before)
            Draw(context, heap.Picture, piece);
    }

    private void Draw(DrawingContext context, string picture, HeapPiece piece)
    {
        var place = Matrix.CreateTranslation(-PieceUnits / 2, -PieceUnits / 2)
            * Matrix.CreateScale(piece.Size / PieceUnits, piece.Size / PieceUnits)
            * Matrix.CreateRotation(Matrix.ToRadians(piece.Angle))
            * Matrix.CreateTranslation(piece.X, piece.Y);
        using (context.PushTransform(place))
            Draw(context, picture);
    }

    /// <summary>Draws without the image around the drawing, which would clip what is turned.</summary>
    private void Draw(DrawingContext context, string picture) => (this.FindResource(picture) as DrawingImage)?.Drawing?.Draw(context);
}
