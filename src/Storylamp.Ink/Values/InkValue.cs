using System.Globalization;
using Storylamp.Ink.Compiled;
using Storylamp.Ink.Running;

namespace Storylamp.Ink;

/// <summary>A value of a story: a number, a truth value, a text, a list or a place to divert to.</summary>
public readonly struct InkValue : IEquatable<InkValue>
{
    private readonly object? _object;
    private readonly int _bits;

    private InkValue(ValueKind kind, int bits, object? data = null)
    {
        Kind = kind;
        _bits = bits;
        _object = data;
    }

    public ValueKind Kind { get; }

    /// <summary>The truth value, or how a condition reads this value.</summary>
    /// <exception cref="StoryException">The value has no truth, such as a place in the story.</exception>
    public bool AsBool() => Kind switch
    {
        ValueKind.Bool or ValueKind.Int => _bits != 0,
        ValueKind.Float => Single != 0,
        ValueKind.Text => Text.Length > 0,
        ValueKind.List => List.Count > 0,
        ValueKind.Target => throw new StoryException($"A divert to {Target.Path} can't be a condition; use its name to ask how often it was seen"),
        _ => false,
    };

    /// <summary>The whole number; a float is cut, a text is read as one if it is one.</summary>
    /// <exception cref="StoryException">The value is no number.</exception>
    public int AsInt() => Kind switch
    {
        ValueKind.Bool or ValueKind.Int => _bits,
        ValueKind.Float => (int)Single,
        ValueKind.Text when int.TryParse(Text, CultureInfo.InvariantCulture, out var number) => number,
        _ => throw new StoryException($"\"{this}\" is not a whole number"),
    };

    /// <summary>The number; a text is read as one if it is one.</summary>
    /// <exception cref="StoryException">The value is no number.</exception>
    public float AsFloat() => Kind switch
    {
        ValueKind.Bool or ValueKind.Int => _bits,
        ValueKind.Float => Single,
        ValueKind.Text when float.TryParse(Text, CultureInfo.InvariantCulture, out var number) => number,
        _ => throw new StoryException($"\"{this}\" is not a number"),
    };

    /// <summary>The list of a value of kind List.</summary>
    /// <exception cref="StoryException">The value is no list.</exception>
    public InkList AsList() => Kind == ValueKind.List ? List : throw new StoryException($"\"{this}\" is not a list");

    internal int Whole => _bits;
    internal float Single => BitConverter.Int32BitsToSingle(_bits);
    internal string Text => (string)_object!;
    internal InkList List => (InkList)_object!;
    internal Target Target => (Target)_object!;
    internal Reference Reference => (Reference)_object!;

    public static implicit operator InkValue(bool value) => new(ValueKind.Bool, value ? 1 : 0);
    public static implicit operator InkValue(int value) => new(ValueKind.Int, value);
    public static implicit operator InkValue(float value) => new(ValueKind.Float, BitConverter.SingleToInt32Bits(value));
    public static implicit operator InkValue(string value) => new(ValueKind.Text, 0, value);
    public static implicit operator InkValue(InkList value) => new(ValueKind.List, 0, value);

    internal static InkValue To(Target target) => new(ValueKind.Target, 0, target);
    internal static InkValue ReferTo(Reference reference) => new(ValueKind.Reference, 0, reference);
    internal static InkValue OfTag(string tag) => new(ValueKind.Tag, 0, tag);

    public bool Equals(InkValue other) =>
        Kind == other.Kind && _bits == other._bits && (ReferenceEquals(_object, other._object) || Equals(_object, other._object));

    public override bool Equals(object? obj) => obj is InkValue other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(Kind, _bits, _object);

    public static bool operator ==(InkValue left, InkValue right) => left.Equals(right);

    public static bool operator !=(InkValue left, InkValue right) => !left.Equals(right);

    /// <summary>The value as the story prints it.</summary>
    public override string ToString() => Kind switch
    {
        ValueKind.None => "",
        ValueKind.Bool => _bits != 0 ? "true" : "false",
        ValueKind.Int => _bits.ToString(CultureInfo.InvariantCulture),
        ValueKind.Float => Single == 0 ? "0" : Single.ToString(CultureInfo.InvariantCulture),
        ValueKind.Target => $"DivertTargetValue({Target.Path})",
        _ => _object!.ToString()!,
    };
}
