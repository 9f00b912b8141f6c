/*
 * Shows the hunt's progress and offers buttons that bring an egg or add some directly.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Lets eggs come and be found while the egg hunt runs.</summary>
public sealed class EasterDebugPanel : DebugPanel
{
    public EasterDebugPanel(IFacade facade)
        : base("Egg hunt", facade)
    {
        // The config is read only while a hunt is active.
        AddText(() => Hunt.IsActive ? $"{Hunt.proxyData.easterEggsCollected} of {Hunt.Config.GetEggsCapacity()} eggs" : "There is none.");
        AddButtons(
            ("Egg in 5 s", () => Hunt.Eggs.LetComeIn(TimeSpan.FromSeconds(5))), ("+1", () => Add(1)), ("+10", () => Add(10)));
    }

    private EasterOfferProxy Hunt => facade.GetEasterOfferProxy();

    private void Add(int amount)
    {
        // Adds no more than are missing: with 95 of 100 eggs, +10 adds 5.
        if (Hunt.CanAddMoreEggs)
            Hunt.AddEggs(Math.Min(amount, Hunt.Config.GetEggsCapacity() - Hunt.proxyData.easterEggsCollected));
    }
}
