namespace Storylamp.Engine.Records;

/// <summary>
/// The texts of records, in the files of a folder. Between <see cref="Begin"/> and <see cref="Commit"/> nothing reaches
/// the disk; then everything does, or nothing. What cannot be written now is remembered, and goes out with the next save.
/// </summary>
public sealed class RecordFiles(string folder, Disk disk)
{
    private const string SetAsideEnding = ".bad";

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(0.5);

    private readonly JointWrite _write = new(folder, disk);
    private readonly Dictionary<string, string?> _unsaved = [];
    private Dictionary<string, string?>? _change;
    private Task _background = Task.CompletedTask;

    /// <summary>Raised when writing begins to fail; not again before it has gone well.</summary>
    public event Action<Exception>? WriteFailed;

    /// <summary>Whether something that was saved is not on the disk yet.</summary>
    public bool HasUnsaved => _unsaved.Count > 0;

    /// <summary>Why nothing can be written at the moment; null when that goes well.</summary>
    public Exception? Failure { get; private set; }

    /// <param name="path">The record's file, anywhere in the folder.</param>
    /// <param name="text">Null deletes the record.</param>
    public void Save(string path, string? text)
    {
        (_change ?? _unsaved)[path] = text;
        if (_change == null)
            WriteUnsaved();
    }

    public void Begin() => _change = [];

    public void Commit()
    {
        EndChange();
        WriteUnsaved();
    }

    /// <summary>
    /// Like <see cref="Commit"/>, but leaves the disk to another thread. What that does not come to, or fails at, is written
    /// with the next save. Whoever saves meanwhile waits for it.
    /// </summary>
    /// <returns>Ends, without a failure, when the disk has been left.</returns>
    public Task CommitInBackground()
    {
        EndChange();
        if (_background.IsCompleted)
        {
            var texts = new Dictionary<string, string?>(_unsaved);
            _background = Task.Run(() => TryWrite(texts));
        }
        return _background;
    }

    /// <summary>Forgets what was saved since <see cref="Begin"/>.</summary>
    public void Cancel() => _change = null;

    /// <summary>Tries to write what is not on the disk yet.</summary>
    public void WriteUnsaved()
    {
        _background.Wait();
        var wasFailing = Failure != null;
        Failure = TryWrite(_unsaved);
        if (Failure == null)
            _unsaved.Clear();
        else if (!wasFailing)
            WriteFailed?.Invoke(Failure);
    }

    /// <summary>Gives up what is not on the disk yet.</summary>
    public void Forget(Func<string, bool> isMeant)
    {
        foreach (var path in _unsaved.Keys.Where(isMeant))
            _unsaved.Remove(path);
    }

    /// <summary>
    /// The files that may hold the record, with their texts, the newest first: as it was saved last, and as it was before.
    /// An error when one is there but cannot be read at the moment.
    /// </summary>
    public IEnumerable<(string File, string Text)> Read(string path)
    {
        if (_change?.TryGetValue(path, out var saved) == true || _unsaved.TryGetValue(path, out saved))
        {
            if (saved != null)
                yield return (path, saved);
            yield break;
        }
        // What is being written now was answered above.
        if (_background.IsCompleted)
            _write.Complete();
        foreach (var file in new[] { path, path + JointWrite.Former })
        {
            if (File.Exists(file))
                yield return (file, ReadPatiently(file));
        }
    }

    /// <summary>Keeps a file whose text is wrong, so that it may be mended by hand; the last one kept wins.</summary>
    public void SetAside(string file) => disk.Move(file, file + SetAsideEnding);

    /// <summary>Deletes the record with all that was kept of it.</summary>
    public void Erase(string path)
    {
        Save(path, null);
        disk.Delete(path + SetAsideEnding);
        disk.Delete(path + JointWrite.Former + SetAsideEnding);
    }

    private void EndChange()
    {
        foreach (var (path, text) in _change!)
            _unsaved[path] = text;
        _change = null;
    }

    /// <summary>What went wrong; null when all is on the disk.</summary>
    private Exception? TryWrite(Dictionary<string, string?> texts)
    {
        try
        {
            foreach (var (path, text) in texts)
            {
                if (IsOnDisk(path, text))
                    texts.Remove(path);
            }
            if (texts.Count > 0)
                _write.Write(texts);
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception;
        }
    }

    private static bool IsOnDisk(string path, string? text) =>
        File.Exists(path) ? text != null && File.ReadAllText(path) == text : text == null && !File.Exists(path + JointWrite.Former);

    /// <summary>Another program, such as a virus scanner, may hold the file for a moment.</summary>
    private static string ReadPatiently(string path)
    {
        string? text = null;
        SpinWait.SpinUntil(() => TryRead(path, out text), Patience);
        return text ?? File.ReadAllText(path);
    }

    private static bool TryRead(string path, out string? text)
    {
        try
        {
            text = File.ReadAllText(path);
            return true;
        }
        catch (IOException)
        {
            text = null;
            return false;
        }
    }
}
