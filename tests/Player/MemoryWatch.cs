using System.Runtime.CompilerServices;
using Storylamp.Game.Story;

namespace Storylamp.Play.Tests;

/// <summary>
/// Looks each time the player comes back to the lobby whether all that a chapter stood on has gone: its story, its screen and
/// its people. The weight of everything is a coarser measure: it also grows with each window that is opened for the first time.
/// </summary>
internal sealed class MemoryWatch(TestGame game)
{
    /// <summary>The last chapter may still be on its way out: a tween that ends, a picture that is being made.</summary>
    private const int MostAlive = 1;

    private const int Rounds = 3;
    private const double Tolerance = 25;

    private readonly List<(string Name, WeakReference Part)> _parts = [];
    private readonly List<double> _megabytes = [];
    private bool _wasReading;

    public void Check()
    {
        var isReading = game.IsReading() && game.Facade.HasProxy(InkStoryProxy.Name);
        if (isReading && !_wasReading)
            Remember();
        else if (_wasReading && !isReading)
            Weigh();
        _wasReading = isReading;
    }

    // Of its own, so that nothing here holds what it has seen.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Remember()
    {
        _parts.Add(("story", new WeakReference(game.Facade.GetInkStoryProxy())));
        _parts.Add(("screen", new WeakReference(game.Facade.GetStoryScreen())));
        _parts.AddRange(game.Facade.GetStoryScreen().characters.Take(1).Select(person => ("person", new WeakReference(person))));
    }

    private void Weigh()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        foreach (var kind in _parts.GroupBy(part => part.Name))
        {
            var alive = kind.Count(part => part.Part.IsAlive);
            Assert.True(alive <= MostAlive, $"Of {kind.Count()} chapters that were closed, {alive} still have their {kind.Key} in memory.");
        }
        _megabytes.Add(GC.GetTotalMemory(forceFullCollection: true) / 1e6);
        if (_megabytes.Count <= 2 * Rounds)
            return;
        var growth = _megabytes.TakeLast(Rounds).Min() - _megabytes.Skip(1).Take(Rounds).Min();
        Assert.True(growth < Tolerance, $"Memory grows, in MB: {string.Join(' ', _megabytes.Select(weight => $"{weight:F0}"))}");
    }
}
