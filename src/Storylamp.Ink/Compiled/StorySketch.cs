namespace Storylamp.Ink.Compiled;

/// <summary>
/// A few numbers drawn from a story. Two editions of one story share most of them, two stories hardly any: so a saved state
/// survives a mended typing error, and one of another story is refused.
/// </summary>
internal sealed class StorySketch(IEnumerable<uint> marks)
{
    private const int Size = 12;

    public uint[] Marks { get; } = [.. marks.Distinct().Order().Take(Size)];

    /// <summary>Drawn from the structure, which a story shares with its translations.</summary>
    public static StorySketch OfParts(CompiledStory story) => new(story.Containers
        .Select(container => $"{container.Path} {container.Items.Count}")
        .Select(Hash));

    public static StorySketch OfTexts(CompiledStory story) => new(story.Code
        .Where(step => step.Op == Op.Text)
        .Select(step => (string)step.Data!)
        .Where(text => !string.IsNullOrWhiteSpace(text))
        .Concat(story.Globals.Select(variable => variable.Name))
        .Select(Hash));

    /// <summary>Whether at least half of the lowest numbers of both together are common to both.</summary>
    public bool IsOfTheSameStoryAs(StorySketch other)
    {
        var together = Marks.Union(other.Marks).Order().Take(Math.Max(Marks.Length, other.Marks.Length)).ToArray();
        var common = together.Count(mark => Marks.Contains(mark) && other.Marks.Contains(mark));
        return common * 2 >= together.Length;
    }

    private static uint Hash(string text)
    {
        var hash = 2166136261;
        foreach (var letter in text)
            hash = (hash ^ letter) * 16777619;
        return hash;
    }
}
