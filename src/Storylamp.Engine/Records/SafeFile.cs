using System.Text;

namespace Storylamp.Engine.Records;

/// <summary>Files that are whole at every moment: the old text or the new one, never half of it.</summary>
public static class SafeFile
{
    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>Replaces the file's text, making its folder if need be. Only the owner may read a private file.</summary>
    public static void WriteText(string path, string text, bool isPrivate = false) =>
        WriteBytes(path, Utf8.GetBytes(text), isPrivate);

    public static void WriteBytes(string path, ReadOnlySpan<byte> content, bool isPrivate = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var temporary = path + ".tmp";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (isPrivate && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(temporary, options))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(temporary, path, overwrite: true);
    }

    /// <summary>Keeps a file that cannot be read, so that it may be mended by hand; the last one kept wins.</summary>
    public static void SetAside(string path) => File.Move(path, path + ".bad", overwrite: true);
}
