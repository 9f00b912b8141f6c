using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Pictures;

/// <summary>
/// Takes drawings apart by the ids of their elements, so that what moves can be painted by itself. Another drawing may be part
/// of one, as &lt;use href="../cafe/evening.svg"/&gt;, or a painted picture, as &lt;image href="elias.webp" .../&gt;.
/// </summary>
public static partial class SvgParts
{
    private const string Colors = "color-interpolation-filters";

    /// <summary>How high a post is at least, and how many times as high as wide.</summary>
    private const float LeastPost = 360;
    private const float SlimPost = 5;

    private static readonly string[] Kinds = ["phenotype", "haircut", "outfit", "light", "lids", "mouth", "face"];

    /// <summary>The drawing, with the others that it shows.</summary>
    public static byte[] Whole(string path)
    {
        var drawing = File.ReadAllBytes(path);
        return drawing.AsSpan().IndexOf(".svg\""u8) < 0 && drawing.AsSpan().IndexOf(".webp\""u8) < 0 ? drawing : ToBytes(Load(path));
    }

    /// <summary>Which people of the studio a drawing shows, as "hug" for "people/hug-mira.webp"; empty for none.</summary>
    public static string PeopleOf(string path) => File.Exists(path) ? PaintedPeople.Match(File.ReadAllText(path)).Groups[1].Value : "";

    /// <summary>The folders of the other places that a drawing shows, as "cafe" for "../cafe/evening.svg".</summary>
    public static string[] PlacesOf(string path) =>
        File.Exists(path) ? [.. ShownPlace.Matches(File.ReadAllText(path)).Select(match => match.Groups[1].Value).Distinct()] : [];

    /// <summary>The drawings of places that a drawing shows, each with the way from it to this one.</summary>
    public static IReadOnlyList<(string Path, Matrix3x2 Way)> ShownBy(string path)
    {
        if (!File.Exists(path) || !ShownPlace.IsMatch(File.ReadAllText(path)))
            return [];
        return
        [
            .. from use in Read(path).Descendants()
               where use.Name.LocalName == "use" && use.Attribute("href") is { } href && ShownPlace.IsMatch($"href=\"{href.Value}\"")
               select (Path.GetFullPath(Path.Combine(Path.GetDirectoryName(path)!, use.Attribute("href")!.Value)), WayOf(use)),
        ];
    }

    /// <summary>The small people of the kit in a drawing and in the places that it shows. Who has a light holds it where the last ellipse is drawn with them.</summary>
    public static IEnumerable<SmallPerson> CrowdOf(string path)
    {
        if (!File.Exists(path))
            return [];
        var own = SmallPicture.IsMatch(File.ReadAllText(path)) ? Read(path).Descendants().Where(element => element.Name.LocalName == "image") : [];
        return
        [
            .. from image in own
               let picture = SmallPicture.Match($"href=\"{image.Attribute("href")?.Value}\"")
               where picture.Success
               let flame = image.ElementsAfterSelf().LastOrDefault(element => element.Name.LocalName == "ellipse")
               select new SmallPerson(picture.Groups[1].Value, -NumberOf(image, "y"), WayOf(image), flame == null ? null : new Vector2(NumberOf(flame, "cx"), NumberOf(flame, "cy"))),
            .. ShownBy(path).SelectMany(place => CrowdOf(place.Path).Select(person => person with { Way = person.Way * place.Way })),
        ];
    }

    /// <summary>What stands long and straight in a drawing, and in the places that it shows: lamp posts, masts, the frames of doors.</summary>
    public static IEnumerable<SKRect> PostsOf(string path) =>
    [
        .. from shape in Read(path).Descendants()
           where shape.Name.LocalName == "path" && shape.Attribute("d") != null
           let bounds = BoundsOf(shape)
           where bounds.Height > LeastPost && bounds.Height > SlimPost * bounds.Width
           select bounds,
        .. ShownBy(path).SelectMany(place => PostsOf(place.Path).Select(post => Move(post, place.Way))),
    ];

    /// <summary>What moves by itself in the place that a drawing shows, as &lt;g id="match" data-moves="flicker 1.9 310 850"&gt;.</summary>
    public static IReadOnlyList<MovingPartSource> MovingIn(string path)
    {
        if (!File.Exists(path))
            return [];
        var drawing = Load(path);
        Painted(drawing).Skip(CountOfPlace(drawing)).ToList().Remove();
        return [.. drawing.Descendants().Where(Moves).Select(ToMovingPart)];
    }

    /// <summary>What falls before all of a drawing, as &lt;g data-falls="rain"/&gt; among its definitions.</summary>
    public static IEnumerable<string> FallingIn(string path) => File.Exists(path) ? Falling.Matches(File.ReadAllText(path)).Select(match => match.Groups[1].Value) : [];

    /// <summary>The pictures of a drawing that has nothing else, as the studio's people; null for any other drawing.</summary>
    public static IReadOnlyList<PaintedPicture>? FindPeople(byte[] drawing)
    {
        using var stream = new MemoryStream(drawing);
        var root = XDocument.Load(stream).Root!;
        var shapes = root.Elements().Where(element => element.Name.LocalName != "defs")
            .SelectMany(element => element.DescendantsAndSelf()).Where(element => element.Name.LocalName != "g").ToList();
        var lights = root.Descendants().Where(element => element.Name.LocalName == "feColorMatrix" && element.Parent!.Elements().Count() == 1)
            .ToDictionary(matrix => $"url(#{matrix.Parent!.Attribute("id")!.Value})", matrix => matrix.Attribute("values")!.Value);
        if (shapes.Count == 0 || shapes.Exists(shape => shape.Name.LocalName != "image" || shape.AncestorsAndSelf().TakeWhile(parent => parent != root).Attributes().Any(IsOther)))
            return null;
        return shapes.ConvertAll(shape => new PaintedPicture(
            SKRectI.Create(Read(shape, "x"), Read(shape, "y"), Read(shape, "width"), Read(shape, "height")),
            Convert.FromBase64String(shape.Attribute("href")!.Value.Split(',')[1]),
            shape.Attribute("filter") is { } filter ? [.. lights[filter.Value].Split(' ').Select(share => float.Parse(share, CultureInfo.InvariantCulture))] : []));

        static int Read(XElement shape, string name) => int.Parse(shape.Attribute(name)!.Value, CultureInfo.InvariantCulture);

        // What else an element may have would change how it is painted.
        bool IsOther(XAttribute attribute) => !attribute.Name.LocalName.StartsWith("data-", StringComparison.Ordinal)
            && (attribute.Parent!.Name.LocalName == "g" || attribute.Name.LocalName is not ("x" or "y" or "width" or "height" or "href" or "filter")
                || (attribute.Name.LocalName == "filter" && !lights.ContainsKey(attribute.Value)));
    }

    /// <summary>
    /// The drawing without some of its elements, up to where its <see cref="LayersOf"/> begin.
    /// </summary>
    public static byte[] Without(string path, IReadOnlyCollection<string> parts)
    {
        var drawing = Load(path);
        var layers = Painted(drawing).Skip(CountOfPlace(drawing)).ToList();
        if (parts.Count == 0 && layers.Count == 0)
            return Whole(path);
        layers.Remove();
        foreach (var part in parts)
            Find(drawing, part, path).Remove();
        return ToBytes(drawing);
    }

    /// <summary>
    /// What is painted before a &lt;g data-place=""&gt;, or from the first look of the heroine on: each of her looks by itself,
    /// as &lt;g data-haircut="hr2_bob"&gt;, each light, as &lt;ellipse data-light="flickers"&gt;, and what lies between them: the studio's
    /// people apart from drawn things, whose light and shade must not fall on them. An arm that swings has its shoulder, as &lt;g data-shoulder="310 850"&gt;. What moves by itself lies right over what it is drawn in.
    /// </summary>
    public static IReadOnlyList<(string Kind, string Look, bool IsDrawn, Vector2 Shoulder, MovingPartSource? Moving, byte[] Drawing)> LayersOf(string path)
    {
        var whole = Load(path);
        var layers = new List<(string Kind, string Look, bool IsDrawn, Vector2 Shoulder, MovingPartSource? Moving, List<int> Elements)>();
        foreach (var (index, element) in Painted(whole).Index().Skip(CountOfPlace(whole)))
        {
            var (kind, look) = LookOf(element);
            var isDrawn = element.DescendantsAndSelf().Any(part => part.Name.LocalName is not ("g" or "image"));
            var shoulder = ShoulderOf(element);
            if (layers.Count == 0 || (layers[^1].Kind, layers[^1].Look, layers[^1].IsDrawn, layers[^1].Shoulder, layers[^1].Moving) != (kind, look, isDrawn, shoulder, null))
                layers.Add((kind, look, isDrawn, shoulder, null, []));
            layers[^1].Elements.Add(index);
            layers.AddRange(element.DescendantsAndSelf().Where(Moves).Select(part => (kind, look, isDrawn, shoulder, (MovingPartSource?)ToMovingPart(part), new List<int> { index })));
        }
        return [.. layers.Select(layer =>
        {
            var drawing = new XDocument(whole);
            Painted(drawing).Where((_, index) => !layer.Elements.Contains(index)).Remove();
            if (layer.Moving is { } moving)
                KeepOnly(Find(drawing, moving.part, path));
            else
                Painted(drawing).DescendantsAndSelf().Where(Moves).ToList().Remove();
            KeepUsed(drawing);
            return (layer.Kind, layer.Look, layer.IsDrawn, layer.Shoulder, layer.Moving, ToBytes(drawing));
        })];
    }

    /// <summary>One element of the drawing, as it is seen where it stands.</summary>
    public static byte[] Only(string path, string part)
    {
        var drawing = Load(path);
        KeepOnly(Find(drawing, part, path));
        return ToBytes(drawing);
    }

    /// <summary>The same drawing, in which no two elements share a filter. What names no colours to blur in is blurred in those of the screen, which is much quicker.</summary>
    public static byte[] WithFilterForEach(byte[] drawing)
    {
        using var stream = new MemoryStream(drawing);
        var document = XDocument.Load(stream, LoadOptions.PreserveWhitespace);
        var filters = document.Descendants().Where(element => element.Name.LocalName == "filter")
            .ToLookup(filter => $"url(#{filter.Attribute("id")?.Value})");
        var uses = document.Descendants().Attributes("filter").Where(use => filters.Contains(use.Value)).ToList();
        foreach (var (index, use) in uses.Index())
        {
            var original = filters[use.Value].First();
            var own = new XElement(original);
            own.SetAttributeValue("id", $"{original.Attribute("id")!.Value}-{index}");
            own.SetAttributeValue(Colors, original.Attribute(Colors)?.Value ?? "sRGB");
            original.AddAfterSelf(own);
            use.Value = $"url(#{own.Attribute("id")!.Value})";
        }
        return ToBytes(document);
    }

    /// <summary>Drawings of another size would be stretched, and no longer fit one another.</summary>
    /// <param name="all">What is of that size.</param>
    public static void CheckSize(string path, int width, int height, string all)
    {
        var (viewBox, needed) = (Read(path, ViewBoxOf), $"0 0 {width} {height}");
        if (viewBox != needed)
            throw ContentException.At(path, "viewBox", $"the viewBox is \"{viewBox}\"; {all} have \"{needed}\"");
    }

    [GeneratedRegex("""href="people/(\w+)-""")]
    private static partial Regex PaintedPeople { get; }

    [GeneratedRegex("""href="\.\./(\w+)/[^"]+\.svg""")]
    private static partial Regex ShownPlace { get; }

    [GeneratedRegex("""href="[^"]*/kit/people/([\w-]+)\.webp""")]
    private static partial Regex SmallPicture { get; }

    [GeneratedRegex(@"data-falls=""(\w+)""")]
    private static partial Regex Falling { get; }

    [GeneratedRegex(@"^(url\(#|#)(?<id>[^)]+)(?=\)?$)")]
    private static partial Regex Reference { get; }

    [GeneratedRegex(@"(\w+)\(([^)]*)\)")]
    private static partial Regex Step { get; }

    private static void KeepOnly(XElement part)
    {
        for (var element = part; ParentOf(element) is { } parent; element = parent)
        {
            if (element.Parent == parent)
                parent.Elements().Where(other => other != element && other.Name.LocalName != "defs").Remove();
        }
    }

    /// <summary>What an element is drawn in. A tile is drawn in what it fills.</summary>
    private static XElement? ParentOf(XElement element) => element.Name.LocalName != "pattern"
        ? element.Parent
        : element.Document!.Descendants().FirstOrDefault(other => other.Attribute("fill")?.Value == $"url(#{element.Attribute("id")?.Value})");

    /// <summary>Leads from an element's own coordinates to those of the drawing.</summary>
    private static Matrix3x2 WayOf(XElement element)
    {
        var way = Matrix3x2.Identity;
        for (var parent = element; parent != null; parent = ParentOf(parent))
        {
            if (parent.Name.LocalName == "pattern")
                way *= Matrix3x2.CreateTranslation(NumberOf(parent, "x"), NumberOf(parent, "y"));
            foreach (Match step in Step.Matches(parent.Attribute("transform")?.Value ?? "").Reverse())
                way *= ToMatrix(step.Groups[1].Value, ReadNumbers(step.Groups[2].Value));
        }
        return way;
    }

    private static SKRect BoundsOf(XElement shape)
    {
        using var outline = SKPath.ParseSvgPathData(shape.Attribute("d")!.Value);
        return outline == null ? default : Move(outline.Bounds, WayOf(shape));
    }

    private static SKRect Move(SKRect area, Matrix3x2 way) =>
        new SKMatrix(way.M11, way.M21, way.M31, way.M12, way.M22, way.M32, 0, 0, 1).MapRect(area);

    private static float NumberOf(XElement element, string name) => float.Parse(element.Attribute(name)?.Value ?? "0", CultureInfo.InvariantCulture);

    private static Matrix3x2 ToMatrix(string step, float[] by) => step switch
    {
        "translate" => Matrix3x2.CreateTranslation(by[0], by.ElementAtOrDefault(1)),
        "scale" => Matrix3x2.CreateScale(by[0], by.Length > 1 ? by[1] : by[0]),
        "rotate" => Matrix3x2.CreateRotation(by[0] * MathF.PI / 180, new Vector2(by.ElementAtOrDefault(1), by.ElementAtOrDefault(2))),
        "skewX" => Matrix3x2.CreateSkew(by[0] * MathF.PI / 180, 0),
        "matrix" => new Matrix3x2(by[0], by[1], by[2], by[3], by[4], by[5]),
        _ => throw new NotSupportedException($"A place cannot be drawn with {step}."),
    };

    private static float[] ReadNumbers(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(number => float.Parse(number, CultureInfo.InvariantCulture))];

    private static bool Moves(XElement element) => element.Attribute("data-moves") != null;

    private static MovingPartSource ToMovingPart(XElement element)
    {
        var words = element.Attribute("data-moves")!.Value.Split(' ', 2);
        var numbers = ReadNumbers(words[1]);
        return new MovingPartSource { part = element.Attribute("id")!.Value, motion = words[0], duration = numbers[0], x = numbers[1], y = numbers[2] }.On(WayOf(element));
    }

    /// <summary>Leaves of the definitions only those that are used, under new names: what looks the same in several drawings is then the same, and is painted once.</summary>
    private static void KeepUsed(XDocument drawing)
    {
        var defined = drawing.Root!.Elements().Where(element => element.Name.LocalName == "defs").Elements().ToLookup(element => element.Attribute("id")?.Value ?? "");
        var names = new Dictionary<string, string>();
        var left = new Queue<XElement>(Painted(drawing));
        while (left.TryDequeue(out var element))
        {
            foreach (var use in element.DescendantsAndSelf().Attributes())
            {
                var id = Reference.Match(use.Value).Groups["id"].Value;
                if (id == "" || defined[id].FirstOrDefault() is not { } definition)
                    continue;
                if (names.TryAdd(id, $"d{names.Count}"))
                    left.Enqueue(definition);
                use.Value = Reference.Replace(use.Value, "$1" + names[id]);
            }
        }
        foreach (var definition in defined.SelectMany(some => some).ToList())
        {
            if (names.TryGetValue(definition.Attribute("id")?.Value ?? "", out var name))
                definition.SetAttributeValue("id", name);
            else
                definition.Remove();
        }
    }

    /// <summary>Reads no farther than that: drawings may be long.</summary>
    private static string? ViewBoxOf(string path)
    {
        using var reader = XmlReader.Create(path, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        return reader.GetAttribute("viewBox");
    }

    private static XDocument Read(string path) => Read(path, XDocument.Load);

    private static T Read<T>(string path, Func<string, T> read)
    {
        try
        {
            return read(path);
        }
        catch (XmlException exception)
        {
            throw ContentException.NotWellFormed(path, exception);
        }
    }

    private static XDocument Load(string path)
    {
        var drawing = Read(path);
        foreach (var use in drawing.Descendants().Where(element => element.Name.LocalName == "use").ToList())
        {
            if (use.Attribute("href")?.Value is not { } other || !other.EndsWith(".svg", StringComparison.Ordinal))
                continue;
            var shown = Path.Combine(Path.GetDirectoryName(path)!, other);
            if (!File.Exists(shown))
                throw ContentException.At(path, other, $"there is no drawing {other}");
            use.ReplaceWith(new XElement(use.Name.Namespace + "g", Load(shown).Root!.Elements()));
        }
        foreach (var image in drawing.Descendants().Where(element => element.Name.LocalName == "image").Attributes("href").ToList())
        {
            if (!image.Value.EndsWith(".webp", StringComparison.Ordinal))
                continue;
            var shown = Path.Combine(Path.GetDirectoryName(path)!, image.Value);
            if (!File.Exists(shown))
                throw ContentException.At(path, image.Value, $"there is no picture {image.Value}");
            image.Value = "data:image/webp;base64," + Convert.ToBase64String(File.ReadAllBytes(shown));
        }
        return drawing;
    }

    private static IEnumerable<XElement> Painted(XDocument drawing) => drawing.Root!.Elements().Where(element => element.Name.LocalName != "defs");

    /// <summary>How many of the painted elements belong to the place itself.</summary>
    private static int CountOfPlace(XDocument drawing)
    {
        var painted = Painted(drawing).ToList();
        var place = painted.FindIndex(element => element.Attribute("data-place") != null);
        var look = painted.FindIndex(element => LookOf(element).Kind != "");
        return place >= 0 ? place + 1 : look >= 0 ? look : painted.Count;
    }

    private static (string Kind, string Look) LookOf(XElement element) =>
        Kinds.Select(kind => (kind, element.Attribute("data-" + kind)?.Value)).FirstOrDefault(look => look.Value != null) is { Value: { } id } found
            ? (found.kind, id)
            : ("", "");

    private static Vector2 ShoulderOf(XElement element) =>
        element.Attribute("data-shoulder")?.Value.Split(' ') is [var x, var y]
            ? new Vector2(float.Parse(x, CultureInfo.InvariantCulture), float.Parse(y, CultureInfo.InvariantCulture))
            : default;

    private static XElement Find(XDocument drawing, string part, string path) =>
        drawing.Descendants().FirstOrDefault(element => element.Attribute("id")?.Value == part)
        ?? throw new ContentException(path, 0, $"nothing in this drawing has the id {part}");

    private static byte[] ToBytes(XDocument drawing) => Encoding.UTF8.GetBytes(drawing.ToString(SaveOptions.DisableFormatting));
}
