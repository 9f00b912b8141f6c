namespace Storylamp.Play.Tests;

/// <summary>Weighs the game each time the player comes back to the lobby: it may not gain weight with every chapter.</summary>
internal sealed class MemoryWatch(TestGame game)
{
    private const int Rounds = 3;
    private const double Tolerance = 10;

    private readonly List<double> _megabytes = [];
    private bool _wasReading;

    public void Check()
    {
        var isReading = game.IsReading();
        // Before the first evening has ended, nothing of the lobby has been seen yet.
        if (_wasReading && !isReading && !game.Facade.GetSoftStartProxy().IsAvailable())
            Weigh();
        _wasReading = isReading;
    }

    /// <summary>The lightest of some rounds counts: now and then music is still fading.</summary>
    private void Weigh()
    {
        _megabytes.Add(GC.GetTotalMemory(forceFullCollection: true) / 1e6);
        if (_megabytes.Count <= 2 * Rounds)
            return;
        var growth = _megabytes.TakeLast(Rounds).Min() - _megabytes.Skip(1).Take(Rounds).Min();
        Assert.True(growth < Tolerance, $"Memory grows, in MB: {string.Join(' ', _megabytes.Select(weight => $"{weight:F0}"))}");
    }
}
