using System.Numerics;
using SkiaSharp;
using Storylamp.Content.Pictures;
using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>Finds what lives within the picture of a place: the nearest of its small people, hands that wave, and candles.</summary>
public static class Crowd
{
    /// <summary>So many people move, and none who is seen smaller than this share of their own size.</summary>
    private const int Most = 24;
    private const float Smallest = 0.12f;

    /// <summary>Nobody is taller: what is higher is a hand.</summary>
    private const float Tallest = 1050;

    /// <summary>Where people bend and how far their bodies reach, as shares of their height.</summary>
    private const float Hips = 0.45f;
    private const float Forehead = 0.9f;
    private const float Body = 0.25f;

    /// <summary>How far a hand is above its elbow, how much of the picture goes along with it, and how far a candle shines.</summary>
    private const float Forearm = 230;
    private const float Hand = 85;
    private const float Light = 150;

    /// <param name="path">The picture's drawing.</param>
    /// <param name="hands">Where the hands are that wave, by the names of people's pictures.</param>
    public static LivingPart[] In(string path, IReadOnlyDictionary<string, float[]> hands)
    {
        SmallPerson[] people = [.. SvgParts.CrowdOf(path).Where(IsSeen).OrderByDescending(person => person.Scale).Take(Most)];
        SKRect[] posts = people.Length > 0 ? [.. SvgParts.PostsOf(path)] : [];
        return
        [
            .. from person in people
               from part in PartsOf(person, hands)
               where part.does == LivingPart.Burns || !Array.Exists(posts, post => post.IntersectsWith(AreaOf(part)))
               // A face would change its shape with the hand that waves before it.
               where part.does != LivingPart.Waves || !Array.Exists(people, other => other != person && IsNear(FaceOf(other), part))
               select part,
        ];
    }

    private static Vector2 FaceOf(SmallPerson person) => Vector2.Transform(new Vector2(0, -Forehead * Math.Min(person.Height, Tallest)), person.Way);

    private static bool IsNear(Vector2 face, LivingPart hand) => Vector2.Distance(face, new Vector2(hand.end.x, hand.end.y)) < 2.2f * hand.reach;

    /// <summary>Where one would see that something straight bends.</summary>
    private static SKRect AreaOf(LivingPart part) => SKRect.Inflate(
        new SKRect(part.begin.x, part.begin.y, part.end.x, part.end.y).Standardized, 0.7f * part.reach, 0.7f * part.reach);

    private static bool IsSeen(SmallPerson person) => person.Scale >= Smallest
        && person.Way.Translation is { X: > 0 and < BackgroundView.PictureWidth, Y: > 0 } feet
        && feet.Y - (person.Scale * person.Height) < BackgroundView.PictureHeight;

    private static IEnumerable<LivingPart> PartsOf(SmallPerson person, IReadOnlyDictionary<string, float[]> hands)
    {
        var height = Math.Min(person.Height, Tallest);
        yield return Part(LivingPart.Sways, new Vector2(0, -Hips * height), new Vector2(0, -Forehead * height), Body * height);
        if (hands.TryGetValue(person.Name, out var hand))
            yield return Part(LivingPart.Waves, new Vector2(hand[0], hand[1] + Forearm), new Vector2(hand[0], hand[1]), Hand);
        if (person.Flame is { } flame)
            yield return Part(LivingPart.Burns, flame, flame, Light);

        LivingPart Part(string does, Vector2 begin, Vector2 end, float reach) =>
            new() { does = does, begin = OnPicture(begin), end = OnPicture(end), reach = reach * person.Scale };

        CanvasPoint OnPicture(Vector2 place)
        {
            var seen = Vector2.Transform(place, person.Way);
            return new CanvasPoint(seen.X, seen.Y);
        }
    }
}
