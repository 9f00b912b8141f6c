using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Content.Bundles;

/// <summary>Collects the pictures of one figure while its record is filled in.</summary>
public sealed class FigureLayers(ArtFolder art, string folder)
{
    private List<(string Name, byte[] Content)> Pictures { get; init; } = [];

    /// <summary>The layers of another folder, for the same record.</summary>
    public FigureLayers In(string otherFolder) => new(art, otherFolder) { Pictures = Pictures };

    public bool Has(string drawing) => File.Exists(PathOf(drawing));

    /// <param name="beside">A drawing for which the place must have room, too, if it is there.</param>
    public (Sprite Sprite, Placement Place) Add(string drawing, string? beside = null)
    {
        CheckCanvas(drawing);
        Placement? place = beside != null && Has(beside) ? art.Place(PathOf(drawing), PathOf(beside)) : null;
        var layer = art.Layer(place, isIcon: false, PathOf(drawing));
        return (KeepLayer(drawing, layer), layer.Place);
    }

    /// <summary>Adds an arm, or the sleeve over it, with its gestures: "arm" and "arm_happy".</summary>
    public ArmPictures AddArm(string drawing)
    {
        var arm = new ArmPictures();
        if (Has(drawing))
            (arm.restingSprite, arm.restingPosition) = Add(drawing);
        if (Named(drawing + "_") is [_, ..] gestures)
            (arm.gestureSprites, arm.gesturePosition) = AddVariants(gestures);
        return arm;
    }

    /// <summary>Adds drawings that take turns at one place.</summary>
    public (Sprite[] Sprites, Placement Place) AddVariants(string[] drawings)
    {
        Array.ForEach(drawings, CheckCanvas);
        var place = art.Place([.. drawings.Select(PathOf)]);
        return ([.. drawings.Select(drawing => KeepLayer(drawing, art.Layer(place, isIcon: false, PathOf(drawing))))], place);
    }

    /// <summary>The drawings whose names begin so, in order.</summary>
    public string[] Named(string beginning) => !Directory.Exists(folder) ? [] :
        [.. Directory.EnumerateFiles(folder, beginning + "*").Select(file => Path.GetFileNameWithoutExtension(file)!).Distinct().Order(StringComparer.Ordinal)];

    /// <summary>Adds a small picture for the place of a large one, of those drawings that are there.</summary>
    public Sprite AddIcon(string name, Placement place, params string[] drawings) =>
        Keep(name, art.Layer(place, isIcon: true, [.. drawings.Where(Has).Select(PathOf)]));

    public Sprite Keep(string name, Layer layer)
    {
        Pictures.Add((name + ".png", layer.File));
        return Sprite.Named(name);
    }

    /// <summary>Most layers are never seen in a chapter: each stays packed until it is.</summary>
    private Sprite KeepLayer(string drawing, Layer layer) => Keep(drawing + Bundle.ShownLater, layer);

    /// <summary>The bundle's assets, the record first.</summary>
    public IEnumerable<(string, byte[])> Finish(object record) => [AssetJson.Record("asset", record), .. Pictures];

    public string PathOf(string drawing) => Drawings.LayerAt(Path.Combine(folder, drawing));

    private void CheckCanvas(string drawing)
    {
        var path = PathOf(drawing);
        if (path.EndsWith(".webp", StringComparison.Ordinal))
        {
            using var picture = SKCodec.Create(path);
            var size = picture?.Info.Size ?? SKSizeI.Empty;
            // What is only seen on the way from one gesture to the next may be half as large.
            var scale = NamedSprites.OnTheWay.Any(far => drawing.Contains("_" + far, StringComparison.Ordinal)) && size.Width < LayerPainter.CanvasWidth ? 2 : 1;
            if ((size.Width * scale, size.Height * scale) != (LayerPainter.CanvasWidth, LayerPainter.CanvasHeight))
                throw new ContentException(path, 1, $"all layers of a figure are {LayerPainter.CanvasWidth} x {LayerPainter.CanvasHeight}");
            return;
        }
        SvgParts.CheckSize(path, LayerPainter.CanvasWidth, LayerPainter.CanvasHeight, "all layers of a figure");
    }
}
