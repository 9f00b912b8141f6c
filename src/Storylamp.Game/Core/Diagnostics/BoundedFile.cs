namespace Storylamp.Game.Core;

/// <summary>
/// A file that grows line by line and never beyond a size: a full one becomes ".old", in the place of the one before. What
/// cannot be written is left out, since a report must not disturb what it reports on. Nobody but the player may look into its
/// folder.
/// </summary>
public sealed class BoundedFile(string path, long largest)
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    private bool _isErased;

    public string Path { get; } = path;

    public void Append(string text)
    {
        if (_isErased)
            return;
        try
        {
            PrepareFolder();
            if (File.Exists(Path) && new FileInfo(Path).Length > largest)
                File.Move(Path, Path + ".old", overwrite: true);
            File.AppendAllText(Path, text);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(failure.Message);
        }
    }

    private void PrepareFolder()
    {
        var folder = System.IO.Path.GetDirectoryName(Path)!;
        Directory.CreateDirectory(folder);
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(folder, OwnerOnly);
    }

    /// <summary>Deletes it for good: nothing is written any more.</summary>
    public void Erase()
    {
        _isErased = true;
        Delete();
    }

    public void Delete()
    {
        try
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(Path)!);
            File.Delete(Path);
            File.Delete(Path + ".old");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(failure.Message);
        }
    }
}
