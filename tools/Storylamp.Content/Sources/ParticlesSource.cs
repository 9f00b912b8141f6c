using System.Numerics;
using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>Particles before one of a place's pictures, and the part of it that they come from.</summary>
public sealed class ParticlesSource
{
    /// <summary>The picture that they belong to.</summary>
    public string picture = "";

    public ParticleKind kind;
    public float x;
    public float y;
    public float width;
    public float height;

    private float _scale = 1;
    private bool _isBehind;

    /// <summary>Particles of a kind that come from all of a picture.</summary>
    public static ParticlesSource Everywhere(ParticleKind kind) =>
        new() { kind = kind, width = BackgroundView.PictureWidth, height = BackgroundView.PictureHeight };

    /// <summary>The same in a drawing that shows this one, behind all that it has itself.</summary>
    /// <param name="way">Leads there.</param>
    public ParticlesSource On(Matrix3x2 way)
    {
        var (one, other) = (Vector2.Transform(new Vector2(x, y), way), Vector2.Transform(new Vector2(x + width, y + height), way));
        var (corner, size) = (Vector2.Min(one, other), Vector2.Abs(other - one));
        return new ParticlesSource { kind = kind, x = corner.X, y = corner.Y, width = size.X, height = size.Y, _scale = _scale * MathF.Abs(way.M22), _isBehind = true };
    }

    public BackgroundParticles ToRecord() => new() { kind = $"{kind}", place = new Placement(x, y, width, height), scale = _scale, isBehind = _isBehind };
}
