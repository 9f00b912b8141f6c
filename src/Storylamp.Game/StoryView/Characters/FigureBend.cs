using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;

namespace Storylamp.Game.StoryView;

/// <summary>How far one layer of a figure bends: hair swings below the temples, and brows rise above the eyes.</summary>
/// <param name="Swing">To the side, for each unit that hair hangs down.</param>
/// <param name="Rise">Downwards.</param>
/// <param name="Pivot">Where it begins on the canvas.</param>
internal readonly record struct FigureBend(double Swing, double Rise, double Pivot)
{
    private const string Brows = "brows";

    /// <summary>How far down hair is stiffer than where it ends.</summary>
    private const double Stiff = 300;

    /// <summary>Between the brows and the lids.</summary>
    private const double Skin = 10;

    public static FigureBend Of(FigureLayer layer, Skeleton? skeleton)
    {
        if (skeleton == null)
            return default;
        if (layer.Slot == FigureLayer.Face)
        {
            var (rise, lids) = skeleton.RiseOf(Brows);
            return new FigureBend(0, rise, lids);
        }
        var (swing, temples) = skeleton.SwingOf(layer.Slot);
        return new FigureBend(swing, 0, temples);
    }

    public bool HasMoved(FigureBend drawn, double distance) =>
        Math.Abs(Swing - drawn.Swing) * Stiff > distance || Math.Abs(Rise - drawn.Rise) > distance;

    /// <param name="picture">Where it lies on the canvas.</param>
    /// <param name="onwards">Leads from there to where it is seen.</param>
    public IEnumerable<PlacedPicture> Bent(PlacedPicture picture, Matrix onwards)
    {
        if (Swing == 0 && Rise == 0)
            return [picture with { Place = picture.Place * onwards }];
        var (swing, pivot) = (Swing, Pivot);
        return Rise != 0
            ? new Bend((Pivot - (Skin / 2), new Vector(0, Rise)), (Pivot + (Skin / 2), default)).Of(picture, onwards)
            : new Bend([.. Enumerable.Range(0, 8).Select(step => step * 75.0).Select(down =>
                (pivot + down, new Vector(swing * down * Math.Min(down / Stiff, 1), 0)))]).Of(picture, onwards);
    }
}
