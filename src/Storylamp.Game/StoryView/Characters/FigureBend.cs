using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;

namespace Storylamp.Game.StoryView;

/// <summary>How far one layer of a figure bends: hair swings below the temples, brows rise above the eyes, and hands beside the trunk.</summary>
/// <param name="Swing">To the side, for each unit that hair hangs down.</param>
/// <param name="Rise">Downwards.</param>
/// <param name="Pivot">Where it begins on the canvas.</param>
/// <param name="Arms">Downwards, of what lies beside the trunk.</param>
internal readonly record struct FigureBend(double Swing, double Rise, double Pivot, double Arms = 0)
{
    private const string Brows = "brows";
    private const string ArmsSlot = "arms";

    /// <summary>Where the trunk ends, and from where on arms move as far as they do.</summary>
    private const double Trunk = 160;
    private const double Elbow = 330;

    /// <summary>
    /// Raised hands that sink come towards who looks: they and the forearms get shorter, down to the elbows. Above the hands
    /// the picture grows longer, and a sleeve only below the shoulder that it covers.
    /// </summary>
    private const double Shoulders = 550;
    private const double Hands = 600;
    public const double Sleeves = 625;
    private const double Forearms = 690;
    private const double Elbows = 1050;

    /// <summary>How much wider a sleeve gets for each unit that it sinks, and the arm in it narrower: nothing of that comes out beside it.</summary>
    private const double Wider = 0.0002;

    /// <summary>How far down hair is stiffer than where it ends.</summary>
    private const double Stiff = 300;

    /// <summary>Between the brows and the lids.</summary>
    private const double Skin = 10;

    /// <summary>How much lower hands are that rise or sink.</summary>
    public double Sunk { get; init; }

    private bool IsSleeve { get; init; }

    private bool IsBareArm { get; init; }

    public static FigureBend Of(FigureLayer layer, Skeleton? skeleton)
    {
        if (skeleton == null)
            return default;
        if (layer.Slot == FigureLayer.Face)
        {
            var (rise, lids) = skeleton.RiseOf(Brows);
            return new FigureBend(0, rise, lids);
        }
        if (layer.Slot is FigureLayer.Body or FigureLayer.Outfit or FigureLayer.Overlay)
            return new FigureBend(0, 0, 0, skeleton.RiseOf(ArmsSlot).Y) { IsSleeve = layer.IsSleeve, IsBareArm = layer.IsBareArm };
        var (swing, temples) = skeleton.SwingOf(layer.Slot);
        return new FigureBend(swing, 0, temples);
    }

    public bool HasMoved(FigureBend drawn, double distance) =>
        Math.Abs(Swing - drawn.Swing) * Stiff > distance || Math.Abs(Rise - drawn.Rise) > distance || Math.Abs(Arms - drawn.Arms) > distance;

    /// <param name="picture">Where it lies on the canvas.</param>
    /// <param name="onwards">Leads from there to where it is seen.</param>
    public IEnumerable<PlacedPicture> Bent(PlacedPicture picture, Matrix onwards)
    {
        if (Sunk != 0)
        {
            var (withoutSinking, sunk) = (this with { Sunk = 0 }, new Vector(0, Sunk));
            var bend = IsSleeve
                ? new Bend((Sleeves, default), (Forearms, sunk), (Elbows, default))
                : new Bend((Shoulders, default), (Hands, sunk), (Forearms, sunk), (Elbows, default));
            var wider = IsSleeve ? Wider * Sunk : IsBareArm ? -Wider * Sunk : 0;
            return bend.Of(picture, new Matrix(1 + wider, 0, 0, 1, FigureView.CanvasWidth / 2 * -wider, 0)).SelectMany(strip => withoutSinking.Bent(strip, onwards));
        }
        if (Arms != 0)
            return WithArms(picture, onwards);
        if (Swing == 0 && Rise == 0)
            return [picture with { Place = picture.Place * onwards }];
        var (swing, pivot) = (Swing, Pivot);
        return Rise != 0
            ? new Bend((Pivot - (Skin / 2), new Vector(0, Rise)), (Pivot + (Skin / 2), default)).Of(picture, onwards)
            : new Bend([.. Enumerable.Range(0, 8).Select(step => step * 75.0).Select(down =>
                (pivot + down, new Vector(swing * down * Math.Min(down / Stiff, 1), 0)))]).Of(picture, onwards);
    }

    /// <summary>The picture from side to side: one arm, its shoulder, the trunk, and the other two.</summary>
    private IEnumerable<PlacedPicture> WithArms(PlacedPicture picture, Matrix onwards)
    {
        const double Middle = FigureView.CanvasWidth / 2;
        var slope = Arms / (Elbow - Trunk);
        (double End, Matrix Way)[] parts =
        [
            (Middle - Elbow, Matrix.CreateTranslation(0, Arms)),
            (Middle - Trunk, new Matrix(1, -slope, 0, 1, 0, slope * (Middle - Trunk))),
            (Middle + Trunk, Matrix.Identity),
            (Middle + Elbow, new Matrix(1, slope, 0, 1, 0, -slope * (Middle + Trunk))),
            (double.PositiveInfinity, Matrix.CreateTranslation(0, Arms)),
        ];
        var begin = picture.Columns.Begin;
        foreach (var (end, way) in parts)
        {
            var column = Math.Min((end - picture.Place.M31) / picture.Place.M11, picture.Columns.End);
            if (column <= begin)
                continue;
            yield return picture with { Place = picture.Place * way * onwards, Columns = (begin, column) };
            begin = column;
        }
    }
}
