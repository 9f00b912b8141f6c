using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>A variable passed by reference.</summary>
/// <param name="Depth">The depth of the frame that holds it, or <see cref="Global"/>.</param>
internal sealed record Reference(Variable Variable, int Depth)
{
    public const int Global = 0;

    public override string ToString() => Variable.Name;
}
