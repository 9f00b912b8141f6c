namespace Storylamp.Content.Pictures;

/// <summary>Knows where drawings lie.</summary>
public sealed class Drawings(string content)
{
    public string PathOf(params string[] parts) => Path.Combine([content, "art", .. parts]);

    /// <summary>What a file is called below the content's folder.</summary>
    public string NameOf(string path) => Path.GetRelativePath(content, path);

    /// <summary>A layer of a figure, which is painted or drawn.</summary>
    /// <param name="path">Its path without the file's ending.</param>
    public static string LayerAt(string path) => File.Exists(path + ".webp") ? path + ".webp" : path + ".svg";
}
