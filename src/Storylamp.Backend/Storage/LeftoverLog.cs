namespace Storylamp.Backend.Storage;

/// <summary>
/// What a database was told last lies beside it until a normal stop. After a hard one it must not get into a backup that has taken
/// the database's place: the backup would be damaged by it.
/// </summary>
internal static class LeftoverLog
{
    /// <summary>Where the file tells whether anything beside it may be its own.</summary>
    private const int Place = 19;

    /// <summary>What stands there in a backup, until a server has opened it.</summary>
    private const int HasNone = 1;

    /// <summary>Deletes what another database has left beside this one.</summary>
    public static void DeleteIfOfAnother(string path)
    {
        if (!File.Exists(path + "-wal") || !File.Exists(path) || ReadMark(path) != HasNone)
            return;
        File.Delete(path + "-wal");
        File.Delete(path + "-shm");
    }

    private static int ReadMark(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        file.Position = Place;
        return file.ReadByte();
    }
}
