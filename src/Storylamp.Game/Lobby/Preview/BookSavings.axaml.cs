using Avalonia.Controls;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The ways to read the previewed book for less: passes and coupons that can be bought or used for it.</summary>
public sealed partial class BookSavings : UserControl
{
    private string _bookId = "";
    private IFacade? _facade;

    public BookSavings()
    {
        InitializeComponent();
        DayPassButton.Click += (_, _) => _facade?.SendNotification(BookPassMediator.BuyDayPass, _bookId);
        HourPassButton.Click += (_, _) => UseHourPass();
        GoldPassButton.Click += (_, _) => _facade?.SendNotification(GoldenPassProxy.ShowGoldenPassOffer, _bookId);
        SaleBookPriceButton.Click += (_, _) => AskToRedeem(CouponType.SaleBookPrice);
        HalloweenButton.Click += (_, _) => UseHalloweenCoupon();
    }

    public void Show(LobbyBookDataVO book, IFacade facade)
    {
        (_bookId, _facade) = (book.GetFullId(), facade);
        var hasPass = facade.GetBookPassesStorageProxy().PassIsActiveFor(_bookId);
        ShowPasses(!hasPass, facade);
        var canRedeem = !hasPass && facade.GetCouponStorageProxy().GetActiveCouponForBook(_bookId) == null;
        ShowCoupon(SaleBookPriceButton, canRedeem, CouponType.SaleBookPrice, facade);
        ShowCoupon(HalloweenButton, canRedeem && facade.GetHalloweenProxy().IsSupportedLanguage(), CouponType.Halloween, facade);
        IsVisible = ((Panel)Content!).Children.Any(button => button.IsVisible);
        if (HalloweenButton.IsVisible && facade.GetHalloweenProxy().CanRedeemCoupon())
            facade.GetHalloweenProxy().PresentCoupon();
    }

    private static void ShowCoupon(Button button, bool canRedeem, CouponType type, IFacade facade)
    {
        var coupon = canRedeem ? facade.GetCouponStorageProxy().GetRedeemableCoupon(type) : null;
        button.IsVisible = coupon != null;
        button.Content = $"{"#redeem_coupon".ToLocalized(facade)} (-{coupon?.formattedDiscount})";
    }

    private void ShowPasses(bool canHavePass, IFacade facade)
    {
        var offer = facade.GetBookPassProxy();
        DayPassButton.IsVisible = canHavePass && offer.IsDayPassAvailable();
        if (DayPassButton.IsVisible)
        {
            DayPassButton.Content = $"{offer.GetDayPassLocalizedPrice()} | {"#day_pass_button".ToLocalized(facade)}";
            facade.ReportOffer(ActionType.View, offer.CreateDayPassPurchaseExecutorOrNull(_bookId));
        }
        var hourPasses = facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount();
        HourPassButton.IsVisible = canHavePass && hourPasses > 0;
        HourPassButton.Content = $"{"#redeem_hpass".ToLocalized(facade)} ({hourPasses})";
        GoldPassButton.IsVisible = canHavePass && facade.GetGoldenPassProxy().HasGoldenPassAvailable(_bookId);
    }

    private void UseHourPass()
    {
        if (_facade == null)
            return;
        if (_facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount() == 0)
        {
            Ovrix.LogError("Can't activate hour pass because amount is zero");
            return;
        }
        _facade.GetBookPassesStorageProxy().ActivateInStockPass(_bookId, BookPassStorageVO.Type.Hour);
        Synchronize();
    }

    private void UseHalloweenCoupon()
    {
        if (_facade?.GetHalloweenProxy().CanRedeemCoupon() == true)
            _facade.SendNotification(HalloweenProxy.ShowHalloweenCouponWindowNotification);
        else
            AskToRedeem(CouponType.Halloween);
    }

    /// <summary>A coupon serves one book only, so the player is asked first.</summary>
    private void AskToRedeem(CouponType type)
    {
        if (_facade?.GetCouponStorageProxy().GetRedeemableCoupon(type) is not { } coupon)
            return;
        var bookId = _bookId;
        _facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(
            "#redeem_coupon_question", "#redeem_coupon", canCloseAsNegative: true, closeAction: isConfirmed =>
            {
                if (!isConfirmed)
                    return;
                _facade.GetCouponStorageProxy().TryActivateCouponForBook(coupon, bookId);
                Synchronize();
            });
    }

    private void Synchronize() =>
        _facade?.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
}
