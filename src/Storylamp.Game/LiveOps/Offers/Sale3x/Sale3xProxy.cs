using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The sale that gives three times as much. At most one begins in a run, and nothing of it is stored.</summary>
[Offer]
public sealed class Sale3xProxy : Proxy
{
    public const string Name = "Sale3xProxy";
    public const string BroadcastType = "sale_3x_offer";

    /// <summary>Both are sent with the <see cref="Sale3xType"/>.</summary>
    public const string Sale3xStarted = "Sale3xStarted";
    public const string Sale3xEnded = "Sale3xEnded";

    private static readonly Dictionary<Sale3xType, (TimeSpan AccountAge, string[] Products)> Sales = new()
    {
        [Sale3xType.sept20] = (TimeSpan.FromDays(7), [Sku("60_diamonds_3x_sale"), Sku("180_diamonds_3x_sale"), Sku("360_diamonds_3x_sale")]),
    };

    private static readonly Dictionary<string, int> NormalAmounts = new()
    {
        [Sku("60_diamonds_3x_sale")] = 20,
        [Sku("180_diamonds_3x_sale")] = 60,
        [Sku("360_diamonds_3x_sale")] = 120,
        [Sku("750_diamonds_3x_sale")] = 250,
        [Sku("1650_diamonds_3x_sale")] = 550,
    };

    public Sale3xProxy(IFacade facade)
        : base(Name, facade)
    {
        facade.GetServicesStepsProxy().Join(ServicesStep.Sale3x, _ => TryActivateSale());
    }

    public Sale3xVO? activeSale { get; private set; }

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>The sale of that name; null when there is none.</summary>
    public static Sale3xType? FindType(string? name) =>
        Enum.TryParse<Sale3xType>(name, ignoreCase: true, out var type) && Sales.ContainsKey(type) ? type : null;

    public static IReadOnlyList<string> GetProducts(Sale3xType type) => Sales[type].Products;

    /// <summary>Whether the product is one of the sale, which gives more than the same price does otherwise.</summary>
    public bool IsSaleProduct(string sku) => NormalAmounts.ContainsKey(sku);

    /// <summary>How much the product's price gives without the sale.</summary>
    public int GetNormalAmount(string sku) => NormalAmounts.GetValueOrDefault(sku);

    /// <summary>
    /// Begins the first announced sale that runs and that the player has been here long enough for. One that is no longer
    /// announced ends.
    /// </summary>
    public void TryActivateSale()
    {
        var announced = facade.GetBroadcastsProxy().GetBroadcasts(BroadcastType).Select(Read).OfType<Sale3xVO>().ToList();
        if (activeSale is { } running && !announced.Contains(running))
            End(running);
        if (IsAnySaleStillActive())
            return;
        var age = Now - facade.GetPlayerPlaythroughProgressProxy().GetFirstOpenDate();
        activeSale = announced.Find(sale => sale.endUtcDate > Now && age >= Sales[sale.type].AccountAge);
        if (activeSale == null)
            return;
        SendNotification(Sale3xStarted, activeSale.type);
        facade.GetPiggyBankProxy().SetBlockedBy(Name, true);
    }

    /// <summary>Tells whether a sale runs, and ends one whose time is over.</summary>
    public bool IsAnySaleStillActive()
    {
        if (activeSale is not { } sale)
            return false;
        if (sale.endUtcDate > Now)
            return true;
        End(sale);
        return false;
    }

    public TimeSpan GetActiveSaleTimeLeft() => activeSale is { } sale && sale.endUtcDate > Now ? sale.endUtcDate - Now : TimeSpan.Zero;

    private void End(Sale3xVO sale)
    {
        activeSale = null;
        SendNotification(Sale3xEnded, sale.type);
        facade.GetPiggyBankProxy().SetBlockedBy(Name, false);
    }

    private static string Sku(string product) => $"{StoreProducts.ApplicationId}.{product}";

    private static Sale3xVO? Read(BackendDtoClientSideBroadcast broadcast) =>
        broadcast.TryParsePayload<Sale3xBroadcastDTO>(out var sale)
        && FindType(sale.type) is { } type && broadcast.TryReadFinishDate(out var end)
            ? new Sale3xVO(broadcast.id, type, end)
            : null;
}
