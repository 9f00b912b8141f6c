/*
 * Adds passes and coupons straight to the player's storage, and can put the sample passes on
 * offer. OfferPasses sets the offer first, then waits for the windows to load, and only then tries
 * to show the promo.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Game.DevTools;

/// <summary>Gives passes and a coupon, or puts passes on offer without a broadcast.</summary>
public sealed class PassesDebugPanel : DebugPanel
{
    public PassesDebugPanel(IFacade facade)
        : base("Passes and coupons", facade)
    {
        AddText(DescribePasses);
        AddButtons(
            ("+1 hour pass", () => passes.AddInStockPasses(Type.Hour, 1, AddCurrencyObjectId.Debug)),
            ("+30% coupon", AddCoupon));
        AddButtons(
            ("Golden pass", () => passes.AddAndActivatePurchasedPass(lastBook, Type.Gold)),
            ("Offer passes", InGame(() => facade.host.Loop.Start(OfferPasses))));
    }

    private BookPassesStorageProxy passes => facade.GetBookPassesStorageProxy();

    private string lastBook => facade.GetPlayerPlaythroughProgressProxy().GetLastPlayedBookId();

    private string DescribePasses() => passes.passes.Count == 0
        ? "No passes"
        : string.Join('\n', passes.passes.Select(pass => $"{pass.type} {pass.state} {pass.bookId}"));

    /// <summary>
    /// A new Guid for each tap gives every coupon a broadcast id of its own.
    /// </summary>
    private void AddCoupon() => facade.GetCouponStorageProxy().AddCoupon(
        new SaleBookPriceCoupon { broadcastId = $"debug-{Guid.NewGuid()}", discount = 30, isBought = true }, AddCurrencyObjectId.Debug);

    private async Task OfferPasses()
    {
        // The offer ends two days from now. The ticks of that moment also go into its id, so an
        // offer made at another time has another id.
        var end = facade.GetTimeServerProxy().GetUtcDateNow().AddDays(2);
        facade.GetBookPassProxy().SetOffer(new BookPassOffer($"debug-{end.Ticks}", OfferSamples.Passes, end));
        await new BookPassWindows(facade).Load();
        facade.GetBookPassProxy().TryShowDayPassPromo();
    }
}
