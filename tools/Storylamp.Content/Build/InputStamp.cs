using System.Security.Cryptography;
using System.Text;

namespace Storylamp.Content.Build;

/// <summary>Tells at a glance whether anything has changed since the last build, from the files' sizes and times.</summary>
public sealed class InputStamp
{
    private readonly string _path;
    private readonly string _now;

    public InputStamp(BuildOptions options)
    {
        _path = options.Output + ".stamp";
        var lines = new StringBuilder().Append(options.AllowsMissingArt).Append(options.IsRelease).Append('\n');
        foreach (var assembly in Directory.GetFiles(AppContext.BaseDirectory, "Storylamp*.dll").Order(StringComparer.Ordinal))
            lines.Append(Path.GetFileName(assembly)).Append(Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(assembly))));
        foreach (var file in new DirectoryInfo(options.Content).GetFiles("*", SearchOption.AllDirectories)
            .OrderBy(file => file.FullName, StringComparer.Ordinal))
        {
            lines.Append($"\n{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}");
        }
        _now = lines.ToString();
    }

    public bool IsCurrent => File.Exists(_path) && File.ReadAllText(_path) == _now;

    public void Write() => File.WriteAllText(_path, _now);

    public void Remove() => File.Delete(_path);
}
