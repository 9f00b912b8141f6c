using System.IO.Compression;
using Storylamp.Engine.Bundles;

namespace Storylamp.Gallery;

/// <summary>The game's own content, as the build has laid it beside the gallery.</summary>
public static class BuiltBundles
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "assetbundles", "android");

    /// <summary>The places of all books.</summary>
    public static IEnumerable<string> Places =>
        Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories).Select(path => Path.GetRelativePath(Folder, path).Replace('\\', '/'))
            .Where(name => name.Contains("/backgrounds/")).Order();

    public static Bundle? Open(string name)
    {
        var path = Path.Combine(Folder, name);
        return File.Exists(path) ? Bundle.Open(name, File.OpenRead(path)) : null;
    }

    /// <summary>Whether a bundle's record holds that text. This unpacks none of its pictures.</summary>
    public static bool HasInRecord(string name, string text)
    {
        using var bundle = ZipFile.OpenRead(Path.Combine(Folder, name));
        using var reader = new StreamReader(bundle.Entries[0].Open());
        return reader.ReadToEnd().Contains($"\"{text}\"", StringComparison.Ordinal);
    }
}
