using System.Globalization;
using Storylamp.Ink;

namespace Storylamp.Game.Story;

/// <summary>Story variables are saved as text and come back as what the story declares: the name "007" stays a name.</summary>
internal static class SavedVariable
{
    /// <param name="text">The saved value.</param>
    /// <param name="declared">The value that the story gives the variable itself; it holds where the text fits it badly.</param>
    public static InkValue Read(string text, InkValue declared) => declared.Kind switch
    {
        ValueKind.Text => text,
        ValueKind.Bool when bool.TryParse(text, out var truth) => truth,
        ValueKind.Int or ValueKind.Bool when Numbers.TryParse(text, out var whole) => whole,
        ValueKind.Int or ValueKind.Float when float.TryParse(text, CultureInfo.InvariantCulture, out var number) => number,
        _ => declared,
    };
}
