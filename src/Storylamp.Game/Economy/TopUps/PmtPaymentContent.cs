namespace Storylamp.Game.Economy;

/// <summary>A payment from the web shop.</summary>
public sealed class PmtPaymentContent
{
    public string paymentId = "";

    /// <summary>What the web shop calls the product.</summary>
    public string bundleId = "";

    /// <summary>A <see cref="TopUpPayload"/>.</summary>
    public string developerPayload = "";

    /// <summary>In cents, whatever its name says.</summary>
    public int amountUsdMilli;
}
