using Storylamp.Engine.Loop;

namespace Storylamp.Game.Ads;

/// <summary>Waits in real time for what the network owes, one thing after another, and knows when to give up.</summary>
internal sealed class AdPatience(FrameLoop loop)
{
    /// <summary>How long an advertisement may take to appear.</summary>
    public const double SecondsToAppear = 30;

    /// <summary>No advertisement is longer; this only ends one whose end was never told.</summary>
    public const double SecondsToEnd = 600;

    private int _wait;

    /// <summary>Waits for something else from now on.</summary>
    public void Wait(double seconds, Action giveUp)
    {
        var wait = ++_wait;
        loop.Start(async () =>
        {
            await loop.RealSeconds(seconds);
            if (wait == _wait)
                giveUp();
        });
    }

    public void End() => _wait++;
}
