using System.Text;
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Engine.Records;
using Storylamp.Game.Content;

namespace Storylamp.Content.Pictures;

/// <summary>The drawings by their places, and the pictures made of them, each painted once.</summary>
public sealed class ArtFolder(BuildOptions options, WorkCache cache, Problems problems)
{
    /// <summary>So many pixels a side are one where a part is looked for.</summary>
    private const int Coarse = 8;

    public Drawings Drawings { get; } = new(options.Content);

    public string PathOf(params string[] parts) => Drawings.PathOf(parts);

    /// <summary>
    /// Whether a drawing or its description is there. If not, that is an error at the place that asks for it, unless this
    /// build allows for it.
    /// </summary>
    /// <param name="user">The file that asks.</param>
    /// <param name="id">What that file calls it.</param>
    public bool Exists(string path, string user, string id)
    {
        if (File.Exists(path))
            return true;
        var name = Drawings.NameOf(path);
        if (!options.AllowsMissingArt)
            throw ContentException.At(user, id, $"{id} is not drawn: {name} is missing");
        problems.Warn(user, 0, $"{id} is not drawn yet: {name}");
        return false;
    }

    /// <summary>A whole drawing in the given size.</summary>
    /// <inheritdoc cref="Exists"/>
    public byte[] Picture(string path, int width, int height, string user, string id) => Picture("picture 1", path, width, height, user, id, [], drawing => Paint(drawing, path, width, height));

    /// <summary>A place in the given size, painted over.</summary>
    /// <param name="without">The ids of elements that are left out.</param>
    /// <inheritdoc cref="Exists"/>
    public byte[] Scenery(string path, int width, int height, string user, string id, string[] without) =>
        Picture("scenery 6", path, width, height, user, id, without, drawing => PlacePainter.Paint(drawing, path, width, height));

    private byte[] Picture(string kind, string path, int width, int height, string user, string id, string[] without, Func<byte[], SKBitmap> paint)
    {
        if (!Exists(path, user, id))
            return cache.Get($"missing 1 {width}x{height}", [], () => WebP.Encode(MissingPicture.Paint(width, height)));
        var drawing = SvgParts.Without(path, without);
        return cache.Get($"{kind} {width}x{height}", [drawing], () =>
        {
            using var bitmap = paint(drawing);
            return WebP.Encode(bitmap);
        });
    }

    /// <summary>How a part of a place's picture lights people there.</summary>
    public PlaceLight Light(byte[] place, SKRectI seen) => RecordJson.Read<PlaceLight>(Encoding.UTF8.GetString(cache.Get(
        $"light 2 {seen}", [place], () => Encoding.UTF8.GetBytes(RecordJson.Write(LightFinder.Find(place, seen))))))!;

    /// <inheritdoc cref="HeadRoom.Find"/>
    public void FindRoom(PaintedFace[] faces, IEnumerable<Layer> layers) => HeadRoom.Find(faces, layers, cache);

    /// <summary>One element of a place in the given size, painted over and cut to what is painted.</summary>
    /// <param name="turns">Whether it turns as a whole. Where the picture ends, it has faded then: one will see that end.</param>
    public Layer Part(string path, string part, int width, int height, bool turns = false) => Part(path, SvgParts.Only(path, part), width, height, turns);

    /// <summary>A part that is seen in its own light. Somebody of the studio who is alone there stays as painted, beside the colours that they keep.</summary>
    public (Layer Layer, float[] Colours) LitPart(string path, byte[] drawing, int width, int height) =>
        SvgParts.FindPeople(drawing) is [{ Colours: { } colours } alone] ? (alone.ToLayer(), colours) : (Part(path, drawing, width, height), [1, 1, 1]);

    /// <summary>A part of a place in the given size, painted over and cut to what is painted. People of the studio are painted already.</summary>
    public Layer Part(string path, byte[] drawing, int width, int height, bool turns = false)
    {
        if (SvgParts.FindPeople(drawing) is { } people)
            return Pictures.Layer.FromBytes(cache.Get("people 2", [drawing], () => PaintedPicture.ToLayer(people).ToBytes()));
        return Pictures.Layer.FromBytes(cache.Get($"part 6 {width}x{height}{(turns ? " turns" : "")}", [drawing], () =>
        {
            // Blurring nothing takes as long as blurring something.
            using var small = Paint(drawing, path, width / Coarse, height / Coarse);
            var seen = SKRectI.Inflate(small.FindPaintedPart(), 2, 2);
            using var painted = PlacePainter.Paint(drawing, path, width, height, SKRectI.Create(seen.Left * Coarse, seen.Top * Coarse, seen.Width * Coarse, seen.Height * Coarse));
            if (turns)
                FadeEnds(painted);
            return LayerPainter.Cut(painted).ToBytes();
        }));
    }

    /// <summary>One layer of a figure, made of one drawing or several.</summary>
    public Layer Layer(Placement? place, bool isIcon, params string[] paths) => Pictures.Layer.FromBytes(cache.Get(
        $"layer 3 {place?.x} {place?.y} {place?.width} {place?.height} {isIcon}",
        paths.Select(File.ReadAllBytes),
        () => LayerPainter.Paint(paths, place, isIcon).ToBytes()));

    /// <summary>The place that several drawings share.</summary>
    public Placement Place(params string[] paths) => Pictures.Layer.FromBytes(cache.Get(
        "place 2",
        paths.Select(File.ReadAllBytes),
        () => new Layer(LayerPainter.FindPlace(paths), []).ToBytes())).Place;

    private static SKBitmap Paint(byte[] drawing, string path, int width, int height)
    {
        var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        SvgPainter.Paint(canvas, drawing, path, bitmap.Info.Rect);
        return bitmap;
    }

    private static void FadeEnds(SKBitmap painted)
    {
        using var canvas = new SKCanvas(painted);
        using var ends = SKShader.CreateLinearGradient(
            default, new SKPoint(painted.Width, 0), [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.2f, 0.8f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = ends, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
    }
}
