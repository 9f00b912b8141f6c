/*
 * Adds the new book price to the usual purchase result when the product included the discount.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the diamonds, and what the novels cost from now on.</summary>
public sealed class UIPurchaseCompletedWindowNovelFestivalMediator(UIPurchaseCompletedWindowNovelFestival window, IFacade facade)
    : ItemsResultMediator<UIPurchaseCompletedWindowNovelFestival>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowNovelFestivalMediator";

    public override void Show(PurchaseExecutor executor, State state, Action? onClose)
    {
        // Runs first, because the note below goes onto an item already in the window.
        base.Show(executor, state, onClose);
        // Only this product's payload is read as a FestivalPurchase; others keep the plain result.
        if (executor.product != PurchasedProductType.NovelFestivalDiamondsAndDiscount)
            return;
        var price = executor.payload.FromJson<FestivalPurchase>().bookPriceWithDiscount;
        // With no item there, the note is left out.
        window.Items.Children.OfType<PurchaseItem>().FirstOrDefault()?.SetNote(
            "#festival_book_price".ToCounted(facade, price, "{0}"));
    }
}
