namespace Storylamp.Game.Economy;

/// <summary>A subscription as the store last told of it.</summary>
public sealed class Subscription
{
    public string sku = "";
    public DateTime expirationDate;
}
