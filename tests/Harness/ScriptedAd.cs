/*
 * A full-screen ad that does nothing by itself: Load is empty, and the test calls Fill to make it
 * ready and Tell to raise what follows a Show. Each Show uses up the readiness, so another Fill is
 * needed before IsReady holds again.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Harness;

internal sealed class ScriptedAd : IFullScreenAd
{
    public event Action<AdInfo>? Loaded;

    /// <summary>
    /// Handlers are accepted and dropped, as loading does not fail here.
    /// </summary>
    public event Action<QeltError>? LoadFailed { add { } remove { } }

    public event Action? Displayed;

    public event Action? Rewarded;

    public event Action? Closed;

    public event Action<QeltError>? DisplayFailed;

    public bool IsReady { get; private set; }

    /// <summary>The placements for which it was shown.</summary>
    public List<string> Shown { get; } = [];

    public bool IsPlacementCapped(string placement) => false;

    public void Load()
    {
    }

    public void Show(string placement)
    {
        IsReady = false;
        Shown.Add(placement);
    }

    public void Dispose()
    {
    }

    public void Fill(double? revenue = 0.01, string network = "any")
    {
        // Set before the event: a handler that shows the ad at once finds it ready, and the false
        // which Show leaves is not overwritten afterwards.
        IsReady = true;
        Loaded?.Invoke(new AdInfo { revenue = revenue, adNetwork = network });
    }

    /// <summary>Tells the game that something happened: "displayed", "rewarded", "closed" or "failed".</summary>
    public void Tell(string what)
    {
        switch (what)
        {
            case "displayed": Displayed?.Invoke(); break;
            case "rewarded": Rewarded?.Invoke(); break;
            case "closed": Closed?.Invoke(); break;
            case "failed": DisplayFailed?.Invoke(new QeltError(1, "", "")); break;
            default: throw new ArgumentException(what);
        }
    }
}
