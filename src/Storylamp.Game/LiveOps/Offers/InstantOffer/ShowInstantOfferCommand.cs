/*
 * Turns a shortage into one or two products for the instant offer window. Diamonds are matched by
 * amount against the contents of the shop's packs, while keys get fixed packs whatever the amount.
 * Both ways end in Offer, which adds the application's prefix and calls the window's mediator.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Chooses the packs that make up for a shortage and offers them.</summary>
public sealed class ShowInstantOfferCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ShowInstantOfferCommand";

    private const string LargestPack = "550_diamonds";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        if (notification.body is not NotEnoughResourceVO shortage)
        {
            Ovrix.LogError("Wrong body type in ShowInstantOfferCommand notification");
            return;
        }
        switch (shortage.type)
        {
            case ResourceType.Diamonds:
                OfferDiamonds(shortage);
                break;
            case ResourceType.Keys:
                var hasBought = facade.GetPlayerPlaythroughProgressProxy().HasBoughtSomething();
                Offer(shortage, "15_keys", hasBought ? "50_keys" : null);
                break;
        }
    }

    private static string SkuOf(string product) => $"{StoreProducts.ApplicationId}.{product}";

    private void OfferDiamonds(NotEnoughResourceVO shortage)
    {
        // The order matters, as the first pack that covers the amount is taken. If the packs hold
        // what their names say, 40 gives 60_diamonds, 100 gives 250_diamonds, and 700 gives null,
        // which falls back to the largest below.
        var enough = Array.Find(["60_diamonds", "250_diamonds", LargestPack], product => DiamondsIn(product) >= shortage.amount);
        if (enough == null)
            Ovrix.LogWarning($"You're trying to spend more diamonds ({shortage.amount}) than in 550 instant offer pack. If you've added items with higher prices, you should maybe reconsider instant offer logic.");
        var hasPaid = facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup() >= 1;
        Offer(shortage, enough ?? LargestPack, enough == "60_diamonds" && hasPaid ? "250_diamonds" : null);
    }

    /// <summary>
    /// Leaves out the multiplier, as the window does when it sells the pack. The product must be
    /// known to the shop, since the result is used without a null check.
    /// </summary>
    private int DiamondsIn(string product) =>
        facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(SkuOf(product), canUseMultiplier: false)!.diamonds;

    private void Offer(NotEnoughResourceVO shortage, string primary, string? secondary) =>
        facade.GetInstantPurchaseOfferPanelMediator().ShowOffer(shortage, SkuOf(primary), secondary == null ? null : SkuOf(secondary));
}
