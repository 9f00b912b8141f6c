/*
 * Starts purchases and reports shortages by sending the game's own notifications, so the handling
 * of both can be tried by hand. Those buttons close the developer's window first, because what
 * follows shows in the game. The text above them reads the purchase state anew in each frame.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.DevTools;

/// <summary>Buys something, or lacks the diamonds and keys for it.</summary>
public sealed class StoreDebugPanel : DebugPanel
{
    public StoreDebugPanel(IFacade facade)
        : base("Store", facade)
    {
        AddText(DescribePurchase);
        AddButtons(("Buy 20 diamonds", InGame(() => Buy(20))), ("Buy 120 diamonds", InGame(() => Buy(120))));
        // Not wrapped in InGame: the window stays open and the text above shows the result.
        AddButtons(("Forget the purchase under way", () => facade.GetPurchaseHelperProxy().FinishPurchaseProcess()));
        AddButtons(
            ("Lack 10 diamonds", InGame(() => Lack(ResourceType.Diamonds, 10))),
            ("Lack 100 diamonds", InGame(() => Lack(ResourceType.Diamonds, 100))),
            ("Lack a key", InGame(() => Lack(ResourceType.Keys, 1))));
    }

    private string DescribePurchase()
    {
        var purchase = facade.GetPurchaseHelperProxy();
        return purchase.IsPurchaseInProgress() ? "In progress: " + purchase.GetActivePurchaseSku() : "No purchases in progress";
    }

    /// <summary>
    /// The amount is part of the product's name: 20 gives the application id followed by
    /// ".20_diamonds".
    /// </summary>
    private void Buy(int diamonds) => facade.SendNotification(InitializePaymentCommand.Name, new PurchaseExecutor
    {
        originalSku = $"{StoreProducts.ApplicationId}.{diamonds}_diamonds",
        source = $"Debug button +{diamonds}",
        diamonds = diamonds,
        product = PurchasedProductType.Diamonds,
    });

    private void Lack(ResourceType type, int amount) => facade.SendNotification(
        NotEnoughResourceVO.NotEnoughResource, new NotEnoughResourceVO { type = type, amount = amount });
}
