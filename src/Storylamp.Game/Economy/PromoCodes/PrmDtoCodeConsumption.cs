/*
 * Holds the server's answer, whose payload string PromoCodesProxy.Use parses as JSON.
 */
namespace Storylamp.Game.Economy;

public sealed class PrmDtoCodeConsumption
{
    /// <summary>A <see cref="SupportCodePayloadVO"/>.</summary>
    public string payload = "";
}
