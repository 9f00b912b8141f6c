/*
 * Explains a bought coupon and lets the player spend it on a book. The icon's notification leads
 * to ShowCoupon, which picks text and buttons by the coupon and the book in view. Redeem passes
 * the coupon to the sale proxy, and the storage's notification leads back to ShowCoupon, which
 * then shows the new state.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Tells what a bought coupon is good for, and redeems it for the book in view.</summary>
public sealed class UISaleBookPriceInfoWindowMediator : ClosableWindowMediator<UISaleBookPriceInfoWindow>
{
    public const string Name = "UISaleBookPriceInfoWindowMediator";

    private SaleBookPriceCoupon? _coupon;

    public UISaleBookPriceInfoWindowMediator(UISaleBookPriceInfoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.RedeemButton.Click += (_, _) => Redeem();
        On<SaleBookPriceCoupon>(SaleBookPriceProxy.ShowSaleBookPriceInfo, ShowCoupon);
        On<GenericCoupon>(CouponStorageProxy.CouponStorageCouponActivated, coupon =>
        {
            if (coupon is SaleBookPriceCoupon redeemed)
                ShowCoupon(redeemed);
        });
    }

    private string? Previewed => facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest?.GetFullId();

    /// <summary>
    /// A book in preview goes before the chapter that is being read.
    /// </summary>
    private string? Book => Previewed ?? facade.FindCurrentChapterManifestProxy()?.manifest.GetFullId();

    public override void Close(Action? onComplete = null)
    {
        // Sent at each close with a known book in preview, redeemed or not, so that its listeners
        // can take in a changed price.
        if (Previewed is { } book && facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(book) is { } record)
            SendNotification(LoadedLobbyBooksProxy.BookDataChanged, record);
        base.Close(onComplete);
    }

    private void ShowCoupon(SaleBookPriceCoupon coupon)
    {
        if (!coupon.isBought)
            return;
        _coupon = coupon;
        window.Ticket.Show(coupon);
        var canRedeem = Book != null && !coupon.IsRedeemed;
        // Past the first two cases there is a book and the coupon is redeemed. If that was for
        // book A, it is "active" with A in view and "elsewhere" with B.
        var text = canRedeem ? "#redeem_coupon_question"
            : Book == null ? "#coupon_info"
            : coupon.redeemedForBook == Book ? "#coupon_active" : "#coupon_elsewhere";
        window.Description.SetText(text.ToLocalized(facade).Replace("{0}", coupon.formattedDiscount));
        window.RedeemButton.IsVisible = window.isQuestion = canRedeem;
        // Beside a question, "OK" would read as a yes.
        Localized.SetKey(window.CloseButton, canRedeem ? "#button_later" : "#button_ok");
        // Counts as viewed only if the player was really asked; the plain information does not.
        if (canRedeem)
            facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed(coupon.broadcastId!);
        Show();
    }

    /// <summary>
    /// ShowCoupon sets the coupon before it shows the button. The book is looked up again, since it
    /// may be gone by the time of the click.
    /// </summary>
    private void Redeem()
    {
        // The window then says that the coupon is in use.
        if (Book is { } book)
            facade.GetSaleBookPriceProxy().TryActivateCouponForBook(_coupon!, book);
        else
            Close();
    }
}
