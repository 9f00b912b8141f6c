using Storylamp.Ink.Compiled;
using Storylamp.Ink.Running;

namespace Storylamp.Ink;

/// <summary>A choice that the story offers.</summary>
public sealed class Choice
{
    internal Choice(string text, IReadOnlyList<string> tags, Target target, Strand strand, bool isInvisible)
    {
        Text = text;
        Tags = tags;
        Target = target;
        Strand = strand;
        IsInvisible = isInvisible;
    }

    public string Text { get; }
    public IReadOnlyList<string> Tags { get; }

    /// <summary>The place among the choices shown, from zero; what <see cref="Story.ChooseChoiceIndex"/> takes.</summary>
    public int Index { get; internal set; }

    internal Target Target { get; }

    /// <summary>The calls and temporary variables at the time when it was offered.</summary>
    internal Strand Strand { get; }

    /// <summary>Taken by the story itself when nothing else is left.</summary>
    internal bool IsInvisible { get; }
}
