using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

/// <summary>Reads and writes record files. No failure reaches the caller: it is reported, without the record's contents.</summary>
public sealed class FileHandling(GameHost host)
{
    private const string Channel = "Storage";

    private string? _erasedFolder;

    /// <param name="encode">Writes Base64 in place of plain JSON; both are read.</param>
    /// <param name="isPrivate">Only the owner of the file may read it.</param>
    public void SaveObjectToFile(string path, object data, bool encode = true, bool prettyPrint = false, bool isPrivate = false) =>
        Guard("SaveObjectToFile", path, () =>
        {
            if (IsErased(path))
                return;
            var json = RecordJson.Write(data, prettyPrint);
            SafeFile.WriteText(path, encode ? json.Base64Encode() : json, isPrivate);
        });

    /// <summary>False when there is no such file, or none that can be read; that one is kept beside it as ".bad".</summary>
    public bool TryGetFromFile<T>(string path, out T? result) where T : class
    {
        T? record = null;
        if (File.Exists(path) && !Guard("TryGetFromFile", path, () => record = Read<T>(path)))
            Guard("SetAside", path, () => SafeFile.SetAside(path));
        result = record;
        return record != null;
    }

    public T? GetFromFileOrNull<T>(string path) where T : class => TryGetFromFile<T>(path, out var result) ? result : null;

    public void DeleteFileIfExists(string path) => Guard("DeleteFileIfExists", path, () =>
    {
        if (File.Exists(path))
            File.Delete(path);
    });

    public void CreateDirectoryIfDoesntExistAndWriteAllText(string filename, string contents) =>
        Guard("CreateDirectoryIfDoesntExistAndWriteAllText", filename, () => SafeFile.WriteText(filename, contents));

    /// <summary>
    /// Deletes the folder with all that is in it. Records that are still in memory are not written there again while the
    /// game runs. False when something could not be deleted.
    /// </summary>
    public bool Erase(string folder)
    {
        var isErased = Guard("Erase", folder, () =>
        {
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
        });
        if (isErased)
            _erasedFolder = folder + Path.DirectorySeparatorChar;
        return isErased;
    }

    private bool IsErased(string path) => _erasedFolder != null && path.StartsWith(_erasedFolder, StringComparison.Ordinal);

    private static T? Read<T>(string path) where T : class
    {
        var text = File.ReadAllText(path);
        return RecordJson.Read<T>(text.StartsWith('{') ? text : text.Base64Decode());
    }

    private bool Guard(string operation, string path, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception exception)
        {
            host.Crash.LogException(exception);
            Ovrix.LogError($"Exception when {operation}\n\n'path={path}'\n\n{exception}\n\n", Channel);
            return false;
        }
    }
}
