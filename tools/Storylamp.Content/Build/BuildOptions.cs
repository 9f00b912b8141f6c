namespace Storylamp.Content.Build;

public sealed class BuildOptions
{
    /// <summary>The folder that holds what is authored: art, books, music, texts.</summary>
    public required string Content { get; init; }

    /// <summary>Where the bundles go; whatever else lies there is removed.</summary>
    public required string Output { get; init; }

    /// <summary>Keeps what was rendered, for the next build.</summary>
    public required string Cache { get; init; }

    /// <summary>Puts a plain picture in the place of one that is not drawn yet, with a note.</summary>
    public bool AllowsMissingArt { get; init; }

    /// <summary>Asks for all that players shall find, such as every text in every language.</summary>
    public bool IsRelease { get; init; }
}
