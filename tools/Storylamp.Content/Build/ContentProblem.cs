namespace Storylamp.Content.Build;

/// <summary>Something in the content that its author must mend, and where it stands.</summary>
/// <param name="Line">From 1; 0 when the whole file is meant.</param>
public readonly record struct ContentProblem(string File, int Line, string Message)
{
    /// <summary>In the form that build tools and editors understand.</summary>
    public string Describe(string kind) => $"{File}({Math.Max(1, Line)}): {kind} CONTENT: {Message}";
}
