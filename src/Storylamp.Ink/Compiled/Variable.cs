namespace Storylamp.Ink.Compiled;

/// <summary>A name that content reads or sets: of a global, of a temporary variable, or of an item of a list.</summary>
internal sealed class Variable(string name)
{
    public string Name { get; } = name;

    /// <summary>Where its global value is kept, or -1 if no global has that name.</summary>
    public int Slot { get; set; } = -1;

    /// <summary>What the name means where no variable has it.</summary>
    public InkValue Fallback { get; set; } = 0;
}
