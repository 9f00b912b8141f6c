/*
 * Builds the bundles of backgrounds and of single items. A background's job reads set.json and the
 * tables shared by all sets, then works by picture: life, moving parts, scenery, layers and faces
 * are made once for each drawing, however many views show it. Light and hands are worked out for
 * each view, and View joins both into a record. The order matters, because scenery and parts need
 * the life, light needs the painted scenery, and faces need the layers. The record of the set
 * comes first in the bundle, the pictures after it.
 */
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Content.Bundles;

/// <summary>The places where stories happen, and the things that lie about there.</summary>
public static class PlaceBundles
{
    /// <summary>
    /// Taken from the game's own view, so that pictures are painted in the size that the stage
    /// counts with.
    /// </summary>
    private const int Width = (int)BackgroundView.PictureWidth;
    private const int Height = (int)BackgroundView.PictureHeight;
    private const int ItemSize = 600;

    /// <summary>What faces.json calls somebody's eyes.</summary>
    private const string Eyes = " eyes";

    /// <summary>What faces.json calls the lowest hand.</summary>
    private const string Hands = "hands";

    public static BundleJob Background(string bookId, string set, string user, ArtFolder art)
    {
        var path = art.PathOf("backgrounds", set, "set.json");
        // The files are read inside the job, so planning a background needs none of them.
        return new BundleJob($"{bookId}/backgrounds/{set}", path, () =>
        {
            // If the set does not exist, the bundle still gets a record under the set's name, with
            // no views filled in and no pictures.
            if (!art.Exists(path, user, set))
                return [AssetJson.Record(set, new BackgroundSet())];
            var source = SourceReader.Read<BackgroundSource>(path);
            var motions = SourceReader.Read<Dictionary<string, BoneKey[]>>(art.PathOf("backgrounds", "motions.json"));
            var faces = SourceReader.Read<Dictionary<string, Dictionary<string, float[]>>>(art.PathOf("backgrounds", "faces.json"));
            var hands = SourceReader.Read<Dictionary<string, HandMovementSource>>(art.PathOf("backgrounds", "hands.json"));
            var waving = SourceReader.Read<Dictionary<string, float[]>>(art.PathOf("backgrounds", "crowds.json"));
            var winds = SourceReader.Read<Dictionary<string, float>>(art.PathOf("backgrounds", "wind.json"));
            // Read only when a deed has to be looked up among the body's movements or a picture
            // has a face that needs the skeleton.
            var bodies = new Lazy<MotionSource>(() => SourceReader.Read<MotionSource>(art.PathOf("motion.json")));
            foreach (var part in source.moving.Where(part => !motions.ContainsKey(part.motion)))
                throw ContentException.At(path, $"\"{part.motion}\"", $"motions.json has no motion {part.motion}");
            // Views may share a picture. Distinct keeps one entry for each, which also keeps
            // ToDictionary from failing on a repeated key.
            var pictures = source.views.Select(view => view.picture).Distinct().ToDictionary(picture => picture, PathOf);
            // Must come before the parts and the scenery: the names of the moving parts go to
            // both, as Parts makes sprites of their own from them.
            var lives = OfEach(LifeOf);
            var living = OfEach(LivingIn);
            var parts = OfEach((picture, drawing) => Parts(picture, drawing, lives[picture], art, motions));
            var painted = OfEach((picture, drawing) => art.Scenery(drawing, Width, Height, path, picture,
                [.. lives[picture].Moving.Select(part => part.part)]));
            var layers = OfEach((picture, drawing) => Layers(picture, drawing, art, motions));
            // Views without a front and fronts whose drawing is missing are left out here, and
            // View then leaves the front null.
            var fronts = source.views.Select(view => view.front).Where(front => front != "" && art.Exists(PathOf(front), path, front)).Distinct()
                .ToDictionary(front => front, front => art.Part(PathOf(front), SvgParts.Whole(PathOf(front)), Width, Height));
            // Needs the layers made above, since FacesOf looks for room among them. The views of
            // one picture share the resulting array.
            var seen = pictures.Keys.ToDictionary(picture => picture, FacesOf);
            // The last argument is the first number of the picture's "hands" entry, or 0 if it has
            // none.
            BackgroundView[] views =
            [
                .. source.views.Select(view => View(
                    view, layers[view.picture], LightOf(view), fronts, seen[view.picture], HandsOf(view), PeopleIn(view.picture).GetValueOrDefault(Hands)?[0] ?? 0)),
            ];
            // Zip pairs each view with the record made from it, which relies on both being in the
            // same order. What is filled in here depends on the picture alone, apart from the name
            // of the set.
            foreach (var (view, record) in source.views.Zip(views))
            {
                (record.place, record.shows) = (set, SvgParts.PlacesOf(PathOf(view.picture)));
                record.wind = WindIn(PathOf(view.picture));
                record.living = living[view.picture];
                record.additionalSprites = [.. parts[view.picture].Select(part => part.Record)];
                record.particles = [.. lives[view.picture].Particles.Select(some => some.ToRecord())];
            }
            // The skeletons are added only if used: the body's if some picture has a face, the
            // hands' if some view has a hand. The file names repeat the names in the records, by
            // which sprites find their pictures.
            return
            [
                AssetJson.Record(set, new BackgroundSet
                {
                    motion = seen.Values.Any(some => some.Length > 0)
                        ? bodies.Value.ToSkeleton(new FigurePivots())
                        : null,
                    handMotion = views.Any(view => view.hands.Length > 0) ? HandMovementSource.ToSkeleton(hands) : null,
                    views = views,
                }),
                .. painted.Select(picture => (PackedNameOf(picture.Key) + ".png", picture.Value)),
                .. layers.Values.SelectMany(some => some.Select(layer => (layer.Record.sprite!.Name + ".png", layer.File))),
                .. fronts.Select(front => (PackedNameOf(front.Key) + ".png", front.Value.File)),
                .. parts.Values.SelectMany(some => some.Select(part => (part.Record.sprite!.Name + ".png", part.File))),
            ];

            // Makes one value for each picture, with the picture's name as the key. The drawing's
            // path goes along to ContentException.Naming, so that a failure inside can be told by
            // its drawing.
            Dictionary<string, T> OfEach<T>(Func<string, string, T> make) => pictures.ToDictionary(
                picture => picture.Key, picture => ContentException.Naming(picture.Value, () => make(picture.Key, picture.Value)));

            // A place that goes past who turns in it is one picture.
            PlaceLife LifeOf(string picture, string drawing) => !File.Exists(drawing) ? new PlaceLife([], [])
                : Array.Exists(source.views, view => view.picture == picture && view.turn != 0)
                    ? new PlaceLife([], [.. source.particles.Where(some => some.picture == picture)])
                    : PlaceLife.Of(drawing);

            // Drifting things come from set.json for any picture, but the crowd in the drawing is
            // taken only if no view of the picture turns.
            LivingPart[] LivingIn(string picture, string drawing) =>
            [
                .. source.drifting.Where(some => some.picture == picture).Select(some => some.ToRecord()),
                .. Array.Exists(source.views, view => view.picture == picture && view.turn != 0) ? [] : Crowd.In(drawing, waving),
            ];

            // The light is measured on the part of the painted picture that the view shows. A
            // colour in set.json replaces only the light around and leaves the rest as measured.
            PlaceLight LightOf(ViewSource view)
            {
                var light = art.Light(painted[view.picture], SeenBy(view));
                if (view.light == "")
                    return light;
                if (!SKColor.TryParse(view.light, out var colour))
                    throw ContentException.At(path, $"\"{view.light}\"", $"{view.light} is no colour such as #7C88C8");
                // From 0 to 255 to shares of 1: #7C88C8 becomes about 0.49, 0.53 and 0.78.
                light.around = [colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f];
                return light;
            }

            // A picture without an entry in faces.json gets an empty table, and so no faces, no
            // hands and 0 for the lowest hand.
            Dictionary<string, float[]> PeopleIn(string picture) => faces.GetValueOrDefault($"{set}/{SvgParts.PeopleOf(PathOf(picture))}") ?? [];

            PaintedFace[] FacesOf(string picture)
            {
                var people = PeopleIn(picture);
                // The form of a key tells what it is. "Anna" is a face, "Anna eyes" her eyes,
                // "Anna left" a hand, and "hands" the lowest hand. A face needs at least three
                // numbers, x, y and height; a missing fourth leaves free at 0.
                PaintedFace[] found =
                [
                    .. from face in people
                       where face.Key != Hands && !face.Key.Contains(' ')
                       select new PaintedFace { person = face.Key, x = face.Value[0], y = face.Value[1], height = face.Value[2], free = face.Value.ElementAtOrDefault(3), eyes = ToPoints(people.GetValueOrDefault(face.Key + Eyes) ?? []) },
                ];
                // As the views of a picture share its faces, a deed in one view counts for all of
                // them, and the last one for a person wins. A deed of somebody without a painted
                // face is passed over.
                foreach (var deed in source.views.Where(view => view.picture == picture).SelectMany(view => view.deeds).Where(IsOfBody))
                    Array.Find(found, face => face.person == deed.who)?.does = deed.does;
                // Lights and layers that belong to one person's face are left out of the search
                // for room.
                art.FindRoom(found, layers[picture].Where(layer => layer.Record is { person: "", kind: not BackgroundLayer.Light }).Select(layer => new Layer(layer.Record.place, layer.File)));
                return found;
            }

            PaintedHand[] HandsOf(ViewSource view)
            {
                // Made anew for each view, unlike the faces, so a deed in one view does not change
                // the hands in another view of the same picture.
                var found = PeopleIn(view.picture).Where(hand => hand.Key.Contains(' ') && !hand.Key.EndsWith(Eyes, StringComparison.Ordinal)).ToDictionary(hand => hand.Key, hand => ToHand(hand.Key.Split(' ')[0], hand.Value));
                // A deed that is neither a movement of the body nor a name in hands.json comes
                // here too, and is refused by the check that follows.
                foreach (var deed in view.deeds.Where(deed => !IsOfBody(deed)))
                {
                    if (!hands.ContainsKey(deed.does))
                        throw ContentException.At(path, $"\"{deed.does}\"", $"no hand {deed.does}: hands.json has {string.Join(", ", hands.Keys)}");
                    // An empty deed.hand leaves the prefix "Anna ", which finds both "Anna left"
                    // and "Anna right". With "left" it finds only the first. The space keeps
                    // "Anna" from matching "Annabel left".
                    var doing = found.Where(hand => hand.Key.StartsWith($"{deed.who} {deed.hand}", StringComparison.Ordinal)).ToList();
                    // What the studio has not painted yet shows no hands.
                    if (doing.Count == 0 && SvgParts.PeopleOf(PathOf(view.picture)) != "")
                        throw ContentException.At(path, $"\"{view.name}\"", $"{view.name} shows no hand of \"{$"{deed.who} {deed.hand}".Trim()}\", only {string.Join(", ", found.Keys)}");
                    doing.ForEach(hand => hand.Value.does = deed.does);
                    // The tool is set only if exactly two numbers are given.
                    if (deed.with is [var x, var y])
                        doing.ForEach(hand => hand.Value.tool = new CanvasPoint(x, y));
                }
                return [.. found.Values];
            }

            // What a hand does is no deed of the body.
            bool IsOfBody(DeedSource deed) => deed.hand == "" && !hands.ContainsKey(deed.does) && Array.Exists(bodies.Value.animations, movement => movement.name == deed.does);

            // A full picture has the wind of the place that it shows, unless it tells another.
            float WindIn(string drawing) => winds.TryGetValue($"{Path.GetFileName(Path.GetDirectoryName(drawing))}/{NameOf(drawing)}", out var wind)
                ? wind
                : SvgParts.ShownBy(drawing).Select(shown => WindIn(shown.Path)).DefaultIfEmpty().Max();

            string PathOf(string picture) => art.PathOf("backgrounds", set, picture);
        }, CountDrawings(art.PathOf("backgrounds", set)));
    }

    /// <summary>
    /// Counted while the job is planned, and only in the folder itself. A missing folder gives 0
    /// instead of an exception.
    /// </summary>
    private static int CountDrawings(string folder) => Directory.Exists(folder) ? Directory.GetFiles(folder, "*.svg").Length : 0;

    /// <summary>
    /// The first nine numbers are required, and fewer raise an exception. The rest may be missing:
    /// without a tenth the hand does not lie, and without the last two the elbow is at 0, 0.
    /// </summary>
    private static PaintedHand ToHand(string person, float[] where) => new()
    {
        person = person,
        middle = new CanvasPoint(where[0], where[1]),
        size = where[2],
        wrist = new CanvasPoint(where[3], where[4]),
        forefinger = new CanvasPoint(where[5], where[6]),
        littleFinger = new CanvasPoint(where[7], where[8]),
        lies = where.ElementAtOrDefault(9) > 0,
        elbow = new CanvasPoint(where.ElementAtOrDefault(10), where.ElementAtOrDefault(11)),
    };

    /// <summary>
    /// Takes the numbers in pairs: 1, 2, 3, 4 give the points (1, 2) and (3, 4). The count must be
    /// even, as a single number left over has no y to read.
    /// </summary>
    private static CanvasPoint[] ToPoints(float[] where) => [.. where.Chunk(2).Select(place => new CanvasPoint(place[0], place[1]))];

    /// <summary>What moves in the place that a picture shows, as far as one sees it there.</summary>
    private static (BackgroundSprite Record, byte[] File)[] Parts(string picture, string path, PlaceLife life, ArtFolder art, Dictionary<string, BoneKey[]> motions) =>
    [
        .. from part in life.Moving
           let painted = art.Part(path, part.part, Width, Height, part.motion.StartsWith("turn", StringComparison.Ordinal))
           where !LayerPainter.IsEmpty(painted.Place)
           select (new BackgroundSprite
           {
               // Part "gate" of "yard.svg" is named "yard_gate" with the ending for packed
               // pictures. Background reads this name again for the file, so the two cannot
               // differ.
               sprite = Sprite.Named(PackedNameOf($"{NameOf(picture)}_{part.part}")),
               place = painted.Place,
               movement = part.ToMovement(motions[part.motion]),
           }, painted.File),
    ];

    /// <summary>What a picture shows only with one of the heroine's looks, and all that lies over her.</summary>
    private static (BackgroundLayer Record, byte[] File)[] Layers(string picture, string path, ArtFolder art, Dictionary<string, BoneKey[]> motions) =>
    [
        .. (File.Exists(path) ? SvgParts.LayersOf(path) : []).Select((layer, index) =>
        {
            // No light falls on lights and shades.
            var ((place, file), colours) = layer.Kind == BackgroundLayer.Light
                ? (art.Part(path, layer.Drawing, Width, Height), [1, 1, 1])
                : art.LitPart(path, layer.Drawing, Width, Height);
            // For lids, mouths and faces the look holds words in the order person, feeling, look:
            // "Anna happy red" gives all three, and "Anna happy" leaves the look empty. Other
            // kinds keep their look whole and have no person, which is how FacesOf tells them
            // apart.
            var act = layer.Kind is BackgroundLayer.Lids or BackgroundLayer.Mouth or BackgroundLayer.Face ? layer.Look.Split(' ') : [];
            // The sprite is named by the layer's index in the drawing, such as "yard_0", so layers
            // with the same look do not collide.
            return (new BackgroundLayer
            {
                kind = layer.Kind,
                look = act.Length > 0 ? act.ElementAtOrDefault(2) ?? "" : layer.Look,
                person = act.ElementAtOrDefault(0) ?? "",
                feeling = act.ElementAtOrDefault(1) ?? "",
                sprite = Sprite.Named(PackedNameOf($"{NameOf(picture)}_{index}")),
                place = place,
                colours = colours,
                isDrawn = layer.IsDrawn,
                shoulderX = layer.Shoulder.X,
                shoulderY = layer.Shoulder.Y,
                movement = layer.Moving?.ToMovement(motions[layer.Moving.motion]),
            }, file);
        }),
    ];

    /// <summary>A chapter has more places than are seen soon: each stays packed until then.</summary>
    private static string PackedNameOf(string picture) => NameOf(picture) + Bundle.ShownLater;

    private static string NameOf(string picture) => Path.GetFileNameWithoutExtension(picture);

    /// <summary>The part of the picture that a view shows on the stage.</summary>
    private static SKRectI SeenBy(ViewSource view)
    {
        // The view is an upright 9:16 cut, of full height from size 5 on and of half that height
        // at 2.5. x and y shift it from the middle of the picture, and the clamps stop it at the
        // edges, so the light is never measured outside.
        var share = Math.Min(view.size / 5, 1);
        var (width, height) = ((int)(Height * 9 / 16 * share), (int)(Height * share));
        return SKRectI.Create(
            Math.Clamp((int)view.x + ((Width - width) / 2), 0, Width - width), Math.Clamp((int)view.y + ((Height - height) / 2), 0, Height - height), width, height);
    }

    /// <summary>
    /// Only copies and joins what Background has worked out. The set's name, wind, living things,
    /// additional sprites and particles are filled in by Background afterwards.
    /// </summary>
    private static BackgroundView View(ViewSource view, (BackgroundLayer Record, byte[] File)[] layers, PlaceLight light,
        Dictionary<string, Layer> fronts, PaintedFace[] faces, PaintedHand[] hands, float handsDown) => new()
    {
        name = view.name,
        size = view.size,
        x = view.x,
        y = view.y,
        sway = view.sway,
        turn = view.turn,
        blow = view.blow,
        sprite = Sprite.Named(PackedNameOf(view.picture)),
        light = light,
        layers = [.. layers.Select(layer => layer.Record)],
        faces = faces,
        hands = hands,
        handsDown = handsDown,
        keeps = view.keeps,
        front = fronts.TryGetValue(view.front, out var front) ? new BackgroundLayer { sprite = Sprite.Named(PackedNameOf(view.front)), place = front.Place } : null,
        seat = view.seat,
    };

    /// <summary>
    /// The sprite bears the plain name of the item, without the ending for packed pictures, and the
    /// file beside it must be named alike.
    /// </summary>
    public static BundleJob Item(string bookId, string item, string user, ArtFolder art)
    {
        var drawing = art.PathOf("items", item + ".svg");
        return new BundleJob($"{bookId}/items/{item}.hd", drawing, () =>
        [
            AssetJson.Record("asset", new ShowItemAsset { sprite = Sprite.Named(item) }),
            (item + ".png", art.Picture(drawing, ItemSize, ItemSize, user, item)),
        ]);
    }
}
