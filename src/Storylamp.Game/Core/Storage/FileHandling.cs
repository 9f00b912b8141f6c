using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

/// <summary>
/// Reads and writes record files. A failed save is reported, without the record's contents, and made up for later; the
/// record in memory holds until then.
/// </summary>
public sealed class FileHandling
{
    private const string Channel = "Storage";

    private readonly GameHost _host;
    private readonly RecordFiles _records;
    private readonly HashSet<string> _lost = [];
    private readonly HashSet<string> _behind = [];
    private HashSet<Action>? _reloads;
    private readonly List<string> _erasedFolders = [];

    public FileHandling(GameHost host, RecordFiles records)
    {
        _host = host;
        _records = records;
        records.WriteFailed += exception => Report("SaveObjectToFile", exception);
    }

    /// <summary>Whether something that was saved is not on the disk yet. It goes there with the next save that succeeds.</summary>
    public bool HasUnsaved => _records.HasUnsaved;

    /// <summary>Whether the system forbids to save, as where the folder belongs to another user.</summary>
    public bool IsForbidden => _records.Failure is UnauthorizedAccessException;

    /// <summary>Whether a record was lost; whoever tells the player sets it back.</summary>
    public bool HasLost { get; set; }

    /// <param name="path">The record's file.</param>
    /// <param name="data">The record.</param>
    /// <param name="encode">Writes Base64 in place of plain JSON; both are read.</param>
    /// <param name="prettyPrint">Writes JSON for people.</param>
    /// <param name="reload">Reads the record anew, in case the change that this save belongs to comes to nothing.</param>
    public void SaveObjectToFile(string path, object data, bool encode = true, bool prettyPrint = false, Action? reload = null)
    {
        if (IsErased(path))
            return;
        var json = RecordJson.Write(data, prettyPrint);
        _records.Save(path, encode ? json.Base64Encode() : json);
        if (reload != null)
            _reloads?.Add(reload);
    }

    /// <summary>
    /// False when there is no such record. One whose text is wrong is kept beside it as ".bad", and the one saved before it is
    /// taken. An error when the file cannot be read at the moment: whoever went on without it would write over it.
    /// </summary>
    public bool TryGetFromFile<T>(string path, out T? result) where T : class
    {
        result = null;
        var isWrong = false;
        foreach (var (file, text) in _records.Read(path))
        {
            if (isWrong || file != path)
                _behind.Add(path);
            if (TryParse(file, text, out result))
                return result != null;
            isWrong = true;
        }
        if (!isWrong)
            return false;
        _behind.Add(path);
        HasLost |= _lost.Add(path);
        return false;
    }

    public T? GetFromFileOrNull<T>(string path) where T : class => TryGetFromFile<T>(path, out var result) ? result : null;

    /// <summary>Whether the record was there, but nothing of it could be read.</summary>
    public bool IsLost(string path) => _lost.Contains(path);

    /// <summary>Whether the record is not as it was saved last: that was damaged, and the one before it taken, or none.</summary>
    public bool IsBehind(string path) => _behind.Contains(path);

    /// <summary>What was damaged is made up for, as far as anybody can.</summary>
    public void ForgetDamage() => _behind.Clear();

    public void DeleteFileIfExists(string path) => _records.Save(path, null);

    /// <summary>
    /// Saves several records as one without keeping the frame waiting for the disk. After a kill at the next moment they may be
    /// as they were before; so nothing that was paid or given belongs here.
    /// </summary>
    public void SaveInBackground(Action saves)
    {
        Begin();
        try
        {
            saves();
        }
        catch
        {
            Cancel();
            throw;
        }
        _reloads = null;
        var writing = _records.CommitInBackground();
        _ = _host.Loop.Outside(() => writing);
    }

    /// <summary>Tries to write what is not on the disk yet.</summary>
    public void SaveAgain() => _records.WriteUnsaved();

    /// <summary>
    /// Deletes the folder with all that is in it. Records that are still in memory are not written there again while the
    /// game runs. False when something could not be deleted.
    /// </summary>
    public bool Erase(string folder) => TryErase(() =>
    {
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        _erasedFolders.Add(folder + Path.DirectorySeparatorChar);
        _records.Forget(IsErased);
    });

    /// <summary>Deletes what was damaged and kept in a folder. False when something could not be deleted.</summary>
    public bool EraseSetAside(string folder) => TryErase(() =>
    {
        foreach (var file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.bad*") : [])
            File.Delete(file);
    });

    /// <summary>Holds back what is saved from now on, until <see cref="Commit"/> writes it all at once.</summary>
    internal void Begin()
    {
        _reloads = [];
        _records.Begin();
    }

    internal void Commit()
    {
        _reloads = null;
        _records.Commit();
    }

    /// <summary>Forgets what was saved since <see cref="Begin"/>, also in memory.</summary>
    internal void Cancel()
    {
        _records.Cancel();
        foreach (var reload in _reloads ?? [])
            reload();
        _reloads = null;
    }

    private bool TryErase(Action erase)
    {
        try
        {
            erase();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Report("Erase", exception);
            return false;
        }
    }

    private bool IsErased(string path) => _erasedFolders.Exists(folder => path.StartsWith(folder, StringComparison.Ordinal));

    private bool TryParse<T>(string file, string text, out T? record) where T : class
    {
        try
        {
            record = RecordJson.Read<T>(text.StartsWith('{') ? text : text.Base64Decode());
            return true;
        }
        catch (Exception exception)
        {
            record = null;
            Report($"TryGetFromFile\n\n'path={file}'", exception);
            _records.SetAside(file);
            return false;
        }
    }

    private void Report(string operation, Exception exception)
    {
        _host.Crash.LogException(exception);
        Ovrix.LogError($"Exception when {operation}\n\n{exception}\n\n", Channel);
    }
}
