using Avalonia;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>How a mouth is formed while somebody speaks.</summary>
/// <param name="Openness">0 is closed, and 1 as open as it is drawn.</param>
/// <param name="Width">1 is as wide as it is drawn; an "o" is narrow.</param>
public readonly record struct MouthShape(double Openness, double Width)
{
    public static readonly MouthShape Closed = new(0, 1);

    /// <summary>Whether the closed mouth is seen, which is a part of the face.</summary>
    public bool IsClosed => Openness < 0.15;

    public MouthShape Towards(MouthShape other, double share) =>
        new(double.Lerp(Openness, other.Openness, share), double.Lerp(Width, other.Width, share));

    /// <summary>The jaw falls, and the upper lip stays.</summary>
    /// <param name="mouth">Where it is drawn, open.</param>
    /// <param name="expression">The face, whose own mouth it hides. Some of them are open already.</param>
    public Matrix On(Placement mouth, string expression)
    {
        var least = expression is "happy" or "surprised" ? 0.9 : 0.75;
        var (top, middle) = (mouth.y + (mouth.height * 0.1), mouth.x + (mouth.width / 2));
        return Matrix.CreateTranslation(-middle, -top) * Matrix.CreateScale(Width, least + ((1 - least) * Openness)) * Matrix.CreateTranslation(middle, top);
    }
}
