/*
 * Shows the state of the bank among the developer tools and fills it by hand; AddDiamonds ignores
 * the buttons while the bank is inactive or full.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class PiggyBankDebugPanel : DebugPanel
{
    public PiggyBankDebugPanel(IFacade facade)
        : base("Piggy bank", facade)
    {
        var bank = facade.GetPiggyBankProxy();
        AddText(() => $"Piggy bank. {(bank.IsActive ? "Active" : "Inactive")}. Diamonds = {bank.GetCollectedDiamondsCount()}");
        AddButtons(("+10", () => bank.AddDiamonds(10)), ("+100", () => bank.AddDiamonds(100)));
    }
}
