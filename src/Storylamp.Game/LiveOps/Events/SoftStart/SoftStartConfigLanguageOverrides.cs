namespace Storylamp.Game.LiveOps.Events;

/// <summary>Other first books for a language.</summary>
public sealed class SoftStartConfigLanguageOverrides
{
    public string? language;

    /// <summary>Full ids, in the order of the genres.</summary>
    public string?[]? books;
}
