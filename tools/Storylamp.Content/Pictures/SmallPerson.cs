using System.Numerics;

namespace Storylamp.Content.Pictures;

/// <summary>Somebody of the kit in a drawing.</summary>
/// <param name="Name">The name of their picture, such as "waves-baker".</param>
/// <param name="Height">How far above their feet it begins.</param>
/// <param name="Way">Leads from there, where their feet are at 0, to the drawing.</param>
/// <param name="Flame">The middle of the light in their hands; null for none.</param>
public sealed record SmallPerson(string Name, float Height, Matrix3x2 Way, Vector2? Flame)
{
    /// <summary>How large they are seen.</summary>
    public float Scale => MathF.Sqrt(MathF.Abs(Way.GetDeterminant()));
}
