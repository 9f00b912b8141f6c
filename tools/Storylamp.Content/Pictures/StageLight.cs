using System.Numerics;

namespace Storylamp.Content.Pictures;

/// <summary>Leads the eye to where people stand: there a picture is a little brighter, and its corners lie in the shade.</summary>
public static class StageLight
{
    private const float Shine = 0.16f;
    private const float Shade = 0.4f;

    /// <summary>How far from the middle the shade begins, as a share of the way to the ends.</summary>
    private const float Lit = 0.5f;

    /// <summary>Where people have their heads, as a share of the picture.</summary>
    private static readonly Vector2 Middle = new(0.5f, 0.4f);

    /// <summary>How much brighter a place of the picture becomes.</summary>
    public static float At(Vector2 place)
    {
        var way = 2 * Vector2.Distance(place, Middle);
        var far = Math.Clamp((way - Lit) / (1 - Lit), 0, 1);
        return (Shine * Math.Max(1 - way, 0)) - (Shade * far * far * (3 - (2 * far)));
    }
}
