namespace Storylamp.Ink.Compiled;

/// <summary>A place that content refers to.</summary>
internal sealed class Target(string path) : IEquatable<Target>
{
    /// <summary>The address of a place that the story doesn't have.</summary>
    public const int Missing = -1;

    public string Path { get; set; } = path;
    public int Address { get; set; } = Missing;

    /// <summary>The container that begins there, if it is one.</summary>
    public Container? Container { get; set; }

    public bool Equals(Target? other) => other is not null && other.Path == Path;

    public override bool Equals(object? obj) => Equals(obj as Target);

    public override int GetHashCode() => Path.GetHashCode(StringComparison.Ordinal);

    public override string ToString() => Path;
}
