namespace Storylamp.Play.Tests;

/// <summary>Finds out when nothing that the player does changes anything any more.</summary>
internal sealed class DeadEndWatch(TestGame game)
{
    private const double Patience = 150;

    private object? _place;
    private double _since;

    /// <summary>Whether nothing has changed for a while; that may be the player's fault.</summary>
    public bool IsStuck()
    {
        Follow();
        return game.Host.Loop.UnscaledTime - _since > Patience / 3;
    }

    public void Check()
    {
        Follow();
        Assert.True(game.Host.Loop.UnscaledTime - _since < Patience, $"Nothing has changed since {_since:F1}: {_place}");
    }

    private void Follow()
    {
        var now = game.Host.Loop.UnscaledTime;
        var place = game.FindPlace();
        if (!place.Equals(_place))
            (_place, _since) = (place, now);
    }
}
