namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What is owed to who bought a progress offer, whichever one runs when the payment arrives.</summary>
public sealed class ProgressOfferPurchase
{
    public string broadcastId = "";
    public ProgressOfferProxy.Config config = new();
}
