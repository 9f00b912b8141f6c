using Storylamp.Engine.Records;

namespace Storylamp.Game.Tests.Harness;

/// <summary>Lets a test look at the disk as a kill before any step of saving would leave it.</summary>
public sealed class WatchedDisk : Disk
{
    public event Action? Stepping;

    public override void Write(string path, string text)
    {
        Stepping?.Invoke();
        base.Write(path, text);
    }

    public override void Move(string from, string to)
    {
        Stepping?.Invoke();
        base.Move(from, to);
    }

    public override void Delete(string path)
    {
        Stepping?.Invoke();
        base.Delete(path);
    }
}
