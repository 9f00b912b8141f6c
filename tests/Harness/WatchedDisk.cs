using Storylamp.Engine.Records;

namespace Storylamp.Game.Tests.Harness;

/// <summary>Lets a test look at the disk as a kill before any step of saving would leave it.</summary>
public sealed class WatchedDisk : Disk
{
    public event Action? Stepping;

    public override void Write(string path, string text) => Take(() => base.Write(path, text));

    public override void Move(string from, string to) => Take(() => base.Move(from, to));

    public override void Delete(string path) => Take(() => base.Delete(path));

    private void Take(Action step)
    {
        lock (this)
        {
            Stepping?.Invoke();
            step();
        }
    }
}
