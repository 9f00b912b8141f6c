
/*
 * Gives the notification names for the recommendation service and turns text into an OfferId.
 */
namespace Storylamp.Game.Analytics;

/// <summary>The names under which gains, spends and offers are told to the recommendation service.</summary>
public sealed class RecSysEventsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "RecSysEventsProxy";
    public const string AddCurrency = "QeltRecommendationsAddCurrencyCommand";
    public const string ConsumeCurrency = "QeltRecommendationsConsumeCurrencyCommand";
    public const string CustomEvent = "QeltRecommendationsCustomEventCommand";
    public const string OfferAction = "QeltRecommendationsOfferActionCommand";

    public static OfferId ParseOfferId(string text)
    {
        // TryParse also takes numbers and spaces around a name, so the result must read exactly
        // like the text; "1" or " Undefined" is refused.
        if (Enum.TryParse<OfferId>(text, out var id) && id.ToString() == text)
            return id;
        Ovrix.LogError($"Couldn't parse offer id: «{text}»", Name);
        return OfferId.Undefined;
    }
}
