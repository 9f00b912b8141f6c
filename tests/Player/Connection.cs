using Storylamp.Backend.Settings;

namespace Storylamp.Play.Tests;

/// <summary>The way to the server, which is lost now and then, or leads to a server in trouble.</summary>
internal sealed class Connection(TestGame game, Random random)
{
    private double _nextChange = game.Host.Loop.UnscaledTime + random.Next(40);
    private bool _isBad;

    /// <summary>Whether something may still come of it in the log.</summary>
    public bool HasBeenBad { get; private set; }

    public void Check()
    {
        if (game.Host.Loop.UnscaledTime < _nextChange)
            return;
        _isBad = !_isBad;
        _nextChange = game.Host.Loop.UnscaledTime + random.Next(5, _isBad ? 30 : 120);
        HasBeenBad |= _isBad;
        if (_isBad)
            game.Server.Faults.Add(NextFault());
        else
            game.Server.Faults.Clear();
    }

    /// <summary>All is well from now on.</summary>
    public void Restore()
    {
        game.Server.Faults.Clear();
        _isBad = false;
    }

    /// <summary>Lets nothing reach the server any more.</summary>
    public void Cut()
    {
        // Another fault would come first, and might let something through.
        game.Server.Faults.Clear();
        game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });
    }

    private FaultSettings NextFault() => random.Next(7) switch
    {
        0 => new FaultSettings { Method = "*", Status = 503 },
        1 => new FaultSettings { Method = "synchronization", DelaySeconds = 4 },
        2 => new FaultSettings { Method = "synchronization", Offline = true, Times = 1 },
        3 => new FaultSettings { Method = "*", LosesAnswer = true },
        4 => new FaultSettings { Method = "*", DelaySeconds = 40 },
        _ => new FaultSettings { Method = "*", Offline = true },
    };
}
