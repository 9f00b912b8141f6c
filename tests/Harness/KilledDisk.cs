using Storylamp.Engine.Records;

namespace Storylamp.Game.Tests.Harness;

/// <summary>The disk as a game sees it that is killed at a certain step: that one is done by half, and none after it.</summary>
public sealed class KilledDisk(int lastStep) : Disk
{
    private int _step;

    /// <summary>Raised at that step, on whatever thread it is taken.</summary>
    public event Action? Killed;

    public bool IsKilled => _step >= lastStep;

    public override void Write(string path, string text)
    {
        lock (this)
        {
            if (_step + 1 == lastStep)
                base.Write(path, text[..(text.Length / 2)]);
            Take(() => base.Write(path, text));
        }
    }

    public override void Move(string from, string to) => Take(() => base.Move(from, to));

    public override void Delete(string path) => Take(() => base.Delete(path));

    private void Take(Action step)
    {
        if (++_step == lastStep)
            Killed?.Invoke();
        if (_step >= lastStep)
            throw new IOException("The game was killed.");
        step();
    }
}
