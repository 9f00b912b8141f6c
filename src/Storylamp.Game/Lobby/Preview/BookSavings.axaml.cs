/*
 * Offers passes and coupons for one book as a row of buttons, and hides itself when none applies.
 * Show stores the book and the facade, decides on the passes, gathers the usable coupons and sets
 * each button from them; the click handlers then work on that stored state. An active pass for the
 * book rules out both kinds of offer, while an active coupon rules out only further coupons. A
 * coupon the player has not been told about is brought up without a click.
 */
using Avalonia.Controls;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The ways to read the previewed book for less: passes and coupons that can be bought or used for it.</summary>
public sealed partial class BookSavings : UserControl
{
    private string _bookId = "";
    private IFacade? _facade;
    private List<GenericCoupon> _coupons = [];

    public BookSavings()
    {
        InitializeComponent();
        // Until Show has supplied a facade, the clicks do nothing.
        DayPassButton.Click += (_, _) => _facade?.SendNotification(BookPassMediator.BuyDayPass, _bookId);
        HourPassButton.Click += (_, _) => AskToUseHourPass();
        GoldPassButton.Click += (_, _) => _facade?.SendNotification(GoldenPassProxy.ShowGoldenPassOffer, _bookId);
        SaleBookPriceButton.Click += (_, _) => ShowCoupon(CouponType.SaleBookPrice);
        HalloweenButton.Click += (_, _) => ShowCoupon(CouponType.Halloween);
    }

    public void Show(LobbyBookDataVO book, IFacade facade)
    {
        (_bookId, _facade) = (book.GetFullId(), facade);
        var hasPass = facade.GetBookPassesStorageProxy().PassIsActiveFor(_bookId);
        ShowPasses(!hasPass, facade);
        // An empty list is enough to hide both coupon buttons, since Describe then gets null for
        // each.
        _coupons = hasPass || facade.GetCouponStorageProxy().GetActiveCouponForBook(_bookId) != null ? [] : FindCoupons(facade);
        Describe(SaleBookPriceButton, FindCoupon(CouponType.SaleBookPrice), facade);
        Describe(HalloweenButton, FindCoupon(CouponType.Halloween), facade);
        // Comes after every button has been set, because it asks whether at least one is still
        // visible.
        IsVisible = ((Panel)Content!).Children.Any(button => button.IsVisible);
        // The list is sorted by discount, so of several unknown coupons the one with the largest
        // is shown, even if its type has no button here.
        if (_coupons.Find(coupon => !IsKnown(coupon, facade)) is { } news)
            facade.ShowCoupon(news);
    }

    /// <summary>The coupons that can be used now, the best first.</summary>
    private static List<GenericCoupon> FindCoupons(IFacade facade) =>
    [
        .. facade.GetCouponStorageProxy().GetRedeemableCoupons()
            .Where(coupon => coupon is not HalloweenCoupon || facade.GetHalloweenProxy().IsSupportedLanguage())
            .OrderByDescending(coupon => coupon.discount),
    ];

    /// <summary>Whether the player was told over some book what the coupon is good for.</summary>
    private static bool IsKnown(GenericCoupon coupon, IFacade facade) =>
        facade.IsOfEarlierEvent(coupon) || facade.GetPlayerPlaythroughProgressProxy().IsPromoWindowViewed(coupon.broadcastId ?? "");

    private static void Describe(Button button, GenericCoupon? coupon, IFacade facade)
    {
        button.IsVisible = coupon != null;
        // Without a coupon the discount is left blank, which nobody sees because the button is
        // hidden.
        button.Content = $"{"#redeem_coupon".ToLocalized(facade).ToUpperInvariant()} (-{coupon?.formattedDiscount})";
    }

    /// <summary>
    /// The first match is also the best of its type, thanks to the sorting: of 20 and 50 percent
    /// the 50 is taken.
    /// </summary>
    private GenericCoupon? FindCoupon(CouponType type) => _coupons.Find(coupon => coupon.couponType == type);

    private void ShowCoupon(CouponType type)
    {
        if (FindCoupon(type) is { } coupon)
            _facade?.ShowCoupon(coupon);
    }

    private void ShowPasses(bool canHavePass, IFacade facade)
    {
        var offer = facade.GetBookPassProxy();
        DayPassButton.IsVisible = canHavePass && offer.IsDayPassAvailable();
        if (DayPassButton.IsVisible)
        {
            DayPassButton.Content = $"{offer.GetDayPassLocalizedPrice()} | {"#day_pass_button".ToLocalized(facade)}";
            // The view is reported only when the button is shown, so offers the player cannot see
            // are not counted.
            facade.ReportOffer(ActionType.View, offer.CreateDayPassPurchaseExecutorOrNull(_bookId));
        }
        var hourPasses = facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount();
        // Needs at least one pass in stock, whereas the day pass depends on being for sale.
        HourPassButton.IsVisible = canHavePass && hourPasses > 0;
        HourPassButton.Content = $"{"#redeem_hpass".ToLocalized(facade).ToUpperInvariant()} ({hourPasses})";
        GoldPassButton.IsVisible = canHavePass && facade.GetGoldenPassProxy().HasGoldenPassAvailable(_bookId);
    }

    /// <summary>The pass begins to run at once, and nothing stops it.</summary>
    private void AskToUseHourPass()
    {
        if (_facade is not { } facade)
            return;
        // Counted again at the click, since the stock may have changed after the button was drawn.
        if (facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount() == 0)
        {
            Ovrix.LogError("Can't activate hour pass because amount is zero");
            return;
        }
        // The answer comes later, and by then Show may have put another book into the field. The
        // local copy ties the pass to the book for which the question was asked.
        var book = _bookId;
        facade.AskToUse("#redeem_hpass_question", "#redeem_hpass", () => facade.GetBookPassesStorageProxy().ActivateInStockPass(book, BookPassStorageVO.Type.Hour));
    }
}
