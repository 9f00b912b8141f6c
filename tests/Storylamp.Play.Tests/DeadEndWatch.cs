namespace Storylamp.Play.Tests;

/// <summary>Finds out when nothing that the player does changes anything any more.</summary>
internal sealed class DeadEndWatch(TestGame game)
{
    private const double Patience = 150;

    private object? _place;
    private double _since;

    public void Check()
    {
        var now = game.Host.Loop.UnscaledTime;
        var place = game.FindPlace();
        if (!place.Equals(_place))
            (_place, _since) = (place, now);
        Assert.True(now - _since < Patience, $"Nothing has changed since {_since:F1}: {place}");
    }
}
