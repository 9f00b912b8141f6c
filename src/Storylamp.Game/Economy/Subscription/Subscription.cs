namespace Storylamp.Game.Economy;

/// <summary>A subscription of the store that the player holds.</summary>
public sealed class Subscription
{
    public string sku = "";
    public string purchaseToken = "";

    /// <summary>Until when it is paid.</summary>
    public DateTime expirationDate;

    public Status status;

    public enum Status
    {
        Active = 0,

        /// <summary>What was paid is over, and the store is being asked whether it goes on. Until then it counts as running.</summary>
        Pending = 1,
        Expired = 2,
    }
}
