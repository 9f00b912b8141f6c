/*
 * Describes all inputs of a build in one text and compares it with what earlier builds wrote down.
 * ContentBuild asks IsCurrent first, calls Remove before it changes the output, looks for the same
 * bundles elsewhere with FindSame, and calls Write only when the output is complete. A build that
 * ends halfway therefore leaves no stamp, and the next one does the work again.
 */
using System.Security.Cryptography;
using System.Text;

namespace Storylamp.Content.Build;

/// <summary>Tells at a glance whether anything has changed since the last build, from the files' sizes and times.</summary>
public sealed class InputStamp
{
    private readonly string _output;
    private readonly string _latest;
    private readonly string _now;

    public InputStamp(BuildOptions options)
    {
        _output = options.Output;
        _latest = Path.Combine(options.Cache, "latest.txt");
        var lines = new StringBuilder().Append(options.AllowsMissingArt).Append(options.IsRelease).Append('\n');
        foreach (var assembly in Directory.GetFiles(AppContext.BaseDirectory, "Storylamp*.dll").Order(StringComparer.Ordinal))
            lines.Append(Path.GetFileName(assembly)).Append(Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(assembly))));
        foreach (var file in new DirectoryInfo(options.Content).GetFiles("*", SearchOption.AllDirectories)
            .OrderBy(file => file.FullName, StringComparer.Ordinal))
        {
            lines.Append($"\n{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}");
        }
        // Put together before the work starts, so that a file changed during the build no longer
        // fits the stamp next time.
        _now = lines.ToString();
    }

    public bool IsCurrent => IsOf(_output);

    /// <summary>Where another program already has the same bundles.</summary>
    public string? FindSame()
    {
        // The file holds the text of the last build to finish and, after a line break, its output
        // folder. That folder must still have the same stamp itself, as it may have been removed
        // or built anew since.
        var latest = File.Exists(_latest) ? File.ReadAllText(_latest) : "";
        if (!latest.StartsWith(_now + '\n', StringComparison.Ordinal))
            return null;
        var output = latest[(_now.Length + 1)..];
        return IsOf(output) ? output : null;
    }

    public void Write()
    {
        File.WriteAllText(PathFor(_output), _now);
        Directory.CreateDirectory(Path.GetDirectoryName(_latest)!);
        // Written aside and then moved into place, so that another program does not read half a
        // text.
        var temporary = $"{_latest}.{Guid.NewGuid():N}";
        File.WriteAllText(temporary, $"{_now}\n{_output}");
        File.Move(temporary, _latest, overwrite: true);
    }

    public void Remove() => File.Delete(PathFor(_output));

    private static string PathFor(string output) => output + ".stamp";

    private bool IsOf(string output) =>
        Directory.Exists(output) && File.Exists(PathFor(output)) && File.ReadAllText(PathFor(output)) == _now;
}
