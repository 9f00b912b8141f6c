using System.Runtime.ExceptionServices;

namespace Storylamp.Engine.Records;

/// <summary>
/// Changes several files of a folder all or not at all, whatever the moment of a kill. The new texts are written beside
/// their files first. Then a list of them is put down, and from that moment on the change holds: only renames are left,
/// which <see cref="Complete"/> makes up for at the next start.
/// </summary>
internal sealed class JointWrite(string folder, Disk disk)
{
    /// <summary>Ends the name of the file that a record had before its last change.</summary>
    public const string Former = ".old";

    private const string New = ".tmp";

    private readonly string _list = Path.Combine(folder, "changes");

    /// <param name="texts">The new texts by path; null deletes the file.</param>
    public void Write(IReadOnlyDictionary<string, string?> texts)
    {
        Complete();
        try
        {
            WriteBeside(texts);
            if (texts.Count > 1)
            {
                disk.Write(_list + New, string.Join('\n', texts.Select(Entry)));
                disk.Move(_list + New, _list);
            }
        }
        catch
        {
            foreach (var path in texts.Keys.Append(_list))
                TryDelete(path + New);
            throw;
        }
        foreach (var (path, text) in texts)
            Apply(path, isDeleted: text == null);
        if (texts.Count > 1)
            disk.Delete(_list);
    }

    /// <summary>Finishes a change that was broken off after it held.</summary>
    public void Complete()
    {
        if (!File.Exists(_list))
            return;
        try
        {
            foreach (var entry in File.ReadAllLines(_list))
                Apply(SafeName.Inside(folder, entry[1..]), isDeleted: entry[0] == '-');
            disk.Delete(_list);
        }
        catch (ArgumentException)
        {
            // A list that is damaged must not keep everything from being saved.
            disk.Move(_list, _list + ".bad");
        }
    }

    /// <summary>All at the same time, since each waits for the disk.</summary>
    private void WriteBeside(IReadOnlyDictionary<string, string?> texts)
    {
        try
        {
            Parallel.ForEach(texts.Where(file => file.Value != null), file => disk.Write(file.Key + New, file.Value!));
        }
        catch (AggregateException failures)
        {
            ExceptionDispatchInfo.Throw(failures.InnerExceptions[0]);
        }
    }

    private string Entry(KeyValuePair<string, string?> file) =>
        (file.Value == null ? '-' : '+') + Path.GetRelativePath(folder, file.Key).Replace('\\', '/');

    private void Apply(string path, bool isDeleted)
    {
        if (isDeleted)
        {
            // In this order, or the former text could be taken for the record after a kill.
            disk.Delete(path + Former);
            disk.Delete(path);
        }
        else if (File.Exists(path + New))
        {
            if (File.Exists(path))
                disk.Move(path, path + Former);
            disk.Move(path + New, path);
        }
    }

    private void TryDelete(string path)
    {
        try
        {
            disk.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // What failed first is what the caller should hear of; the next save writes over the rest.
        }
    }
}
