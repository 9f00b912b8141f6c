namespace Storylamp.Game.Tests.Economy;

/// <summary>What a game had on the disk when it was heard for the last time: as if it had died at that moment.</summary>
internal sealed class Snapshot : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("storylamp-");

    public Snapshot(TestGame game, string notification) =>
        new NotificationObserver(game.Facade, notification).onNotificationReceived += _ => Take(game.Data);

    public string Folder => _folder.FullName;

    public void Dispose() => _folder.Delete(recursive: true);

    private void Take(string data)
    {
        if (_folder.EnumerateFileSystemInfos().Any())
            return;
        foreach (var file in Directory.EnumerateFiles(data, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(Folder, Path.GetRelativePath(data, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
