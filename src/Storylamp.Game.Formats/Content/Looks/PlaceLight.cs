using System.Numerics;
using Storylamp.Engine.Pictures;

namespace Storylamp.Game.Content;

/// <summary>How a view of a place lights the people in it.</summary>
public sealed class PlaceLight
{
    /// <summary>How much red, green and blue people keep there.</summary>
    public float[] around = [1, 1, 1];

    /// <summary>How much of them its brightest light adds to what stands right before it.</summary>
    public float[] lamp = [0, 0, 0];

    /// <summary>Where that light is on the place's picture.</summary>
    public float x;
    public float y;

    /// <summary>So many units from the lamp, half of its light is left.</summary>
    private const float Reach = 620;

    /// <summary>How wide the edges are that the lamp lights.</summary>
    private const float Edge = 6;

    /// <summary>How it falls on a picture that lies there, as large as it is drawn.</summary>
    /// <param name="place">Where the picture lies among what is lit.</param>
    /// <param name="pixels">For each unit of the place.</param>
    /// <param name="hasEdges">Whether the picture ends where somebody ends.</param>
    public Illumination On(Placement place, double pixels, bool hasEdges)
    {
        var scale = (float)pixels;
        return new Illumination(ToVector(around), ToVector(lamp), new Vector2(x - place.x, y - place.y) * scale, Reach * scale, hasEdges ? Edge * scale : 0);

        static Vector3 ToVector(float[] colour) => new(colour);
    }

    /// <summary>The same, seen from elsewhere.</summary>
    public PlaceLight At(float newX, float newY) => new() { around = around, lamp = lamp, x = newX, y = newY };
}
