using System.Text.RegularExpressions;

namespace Storylamp.Engine.Records;

/// <summary>The one way from a name that content or a server gave to a place on disk.</summary>
public static partial class SafeName
{
    public static bool IsId(string name) => IdPattern().IsMatch(name);

    /// <summary>The id itself when it holds nothing but letters, digits, "_" and "-"; else an error.</summary>
    public static string Id(string id) =>
        IsId(id) ? id : throw new ArgumentException($"«{id}» is not a valid id.", nameof(id));

    /// <summary>Joins a relative path to a folder; an error when the result would lie outside it.</summary>
    public static string Inside(string folder, string relativePath)
    {
        var root = Path.GetFullPath(folder);
        var path = Path.GetFullPath(Path.Combine(root, relativePath));
        var isClean = relativePath.Length > 0 && !Path.IsPathRooted(relativePath) && relativePath.IndexOfAny(['\\', ':']) < 0
            && !relativePath.Split('/').Any(part => part is "" or "." or "..");
        return isClean && path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            ? path
            : throw new ArgumentException($"«{relativePath}» is not a path inside its folder.", nameof(relativePath));
    }

    [GeneratedRegex(@"\A[A-Za-z0-9_-]+\z")]
    private static partial Regex IdPattern();
}
