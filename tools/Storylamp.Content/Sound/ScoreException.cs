namespace Storylamp.Content.Sound;

/// <summary>A score that cannot be read; the message names the line and what is wrong in it.</summary>
public sealed class ScoreException(int line, string problem) : Exception($"line {line}: {problem}")
{
    public int Line { get; } = line;
}
