using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Economy;

/// <summary>Gives new players more for their first purchase of each pack.</summary>
public sealed class PurchaseMultiplierProxy : StorageFileProxy<PurchaseMultiplierVO>
{
    public const string Name = "PurchaseMultiplierProxy";

    /// <summary>The source of what was bought in the shop.</summary>
    public const string ShopSource = "shop";

    private const string BroadcastType = "purchase_amount_multiplier";

    public PurchaseMultiplierProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.PurchaseMultiplier, _ => Initialize());
    }

    protected override string _savePath => GetPath("prchsmltplr");

    /// <summary>Takes what the operator has set for this player, if the feature is on.</summary>
    public void Initialize()
    {
        var general = facade.GetABTestsProxy().Get<FirstPurchaseAmountMultiplierAbTest>().multiplier;
        if (general <= 1)
            return;
        var broadcast = facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(BroadcastType)
            .FirstOrDefault(message => !facade.GetBroadcastsProxy().IsBroadcastConsumed(message.id));
        if (broadcast != null && broadcast.TryParsePayload<PurchaseMultiplierVO>(out var personal))
        {
            SetMultiplier(personal.currentMultiplier > 1 ? personal.currentMultiplier : general);
            facade.GetBroadcastsProxy().ConsumeBroadcast(broadcast.id);
        }
        else if (facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
        {
            SetMultiplier(general);
        }
    }

    public void SetMultiplier(int multiplier)
    {
        proxyData.currentMultiplier = multiplier;
        proxyData.multiplierActivated = facade.GetTimeServerProxy().GetUtcDateNow();
        Save();
    }

    /// <summary>How many times as much the shop gives for a pack now.</summary>
    public int GetItemMultiplier(string sku)
    {
        if (proxyData.currentMultiplier <= 1)
            return 1;
        var isBought = facade.GetPlayerMonetaryDataProxy().purchases.GetPurchaseHistory().Any(purchase =>
            purchase.source == ShopSource && purchase.originalSku == sku && purchase.utcDate >= proxyData.multiplierActivated);
        return isBought ? 1 : proxyData.currentMultiplier;
    }

    /// <summary>The text of a badge; empty where nothing is multiplied.</summary>
    public string GetFormattedMultiplier(int multiplier) => multiplier < 2 ? "" : $"{multiplier}x";

    protected override PurchaseMultiplierVO GetDefault() => new();

    protected override void FitTimes(PurchaseMultiplierVO record, ClockChange change) =>
        record.multiplierActivated = change.NotAhead(record.multiplierActivated);

    protected override void Mend(PurchaseMultiplierVO record)
    {
        if (!RecordCheck.IsFine(record))
            record.currentMultiplier = 1;
    }
}
