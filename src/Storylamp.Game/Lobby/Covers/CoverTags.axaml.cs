/*
 * Decides which price tag lies on a cover and what a tap on it does. Show stores the book and the
 * coupon in fields that the click handlers read later, and hands the pass to ShowPass, which
 * relies on the stored book. An active pass wins over a coupon, so the two kinds of tag are not
 * seen together.
 */
using Avalonia.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>What makes a book cheaper for the player, on its cover: a pass with its countdown, or a coupon.</summary>
public sealed partial class CoverTags : UserControl
{
    private LobbyBookDataVO? _book;
    private GenericCoupon? _coupon;

    public CoverTags()
    {
        InitializeComponent();
        GoldPassTag.Click += (_, _) => GameView.GetFacade(this)?.SendNotification(GoldenPassProxy.ShowGoldenPassInfo, _book?.GetFullId());
        CouponTag.Click += (_, _) => OpenCoupon();
    }

    public void Show(LobbyBookDataVO book, IFacade facade)
    {
        // Must come before ShowPass, which reads the field for the spoken name.
        _book = book;
        var pass = facade.GetBookPassesStorageProxy().GetActivePassOrNullForBook(book.GetFullId());
        ShowPass(pass, facade);
        // A coupon already active for this book comes first; a redeemable one stands in only when
        // there is none.
        _coupon = facade.GetCouponStorageProxy().GetActiveCouponForBook(book.GetFullId()) ?? facade.GetCouponStorageProxy().GetRedeemableCoupon();
        CouponTag.IsVisible = _coupon != null && pass == null && !book.bookManifest.isExclusiveCollectionBook
            && (_coupon is not HalloweenCoupon || facade.GetHalloweenProxy().IsSupportedLanguage());
        if (!CouponTag.IsVisible)
            return;
        CouponText.Text = $"-{_coupon!.formattedDiscount}";
        CouponTag.SetSpokenName($"{book.bookManifest.previewBookName}: {"#redeem_coupon".ToLocalized(facade)} {CouponText.Text}");
        CouponFace.Background = _coupon.IsRedeemed ? LobbyUIConfig.BackgroundOf(_coupon.couponType) : LobbyUIConfig.unusedCouponBackground;
    }

    /// <summary>Opens the book, and tells about the coupon.</summary>
    private void OpenCoupon()
    {
        // The coupon is shown only when TapCover returns true, and after it.
        var facade = GameView.GetFacade(this);
        if (OnLobbyBookPressedCommand.TapCover(facade, _book?.bookManifest) && _coupon != null)
            facade!.ShowCoupon(_coupon);
    }

    /// <summary>
    /// A null pass hides both tags. Gold has a tag of its own without a countdown, so for it the
    /// method ends before the timer is filled.
    /// </summary>
    private void ShowPass(BookPassStorageVO? pass, IFacade facade)
    {
        GoldPassTag.IsVisible = pass?.type == BookPassStorageVO.Type.Gold;
        if (GoldPassTag.IsVisible)
            GoldPassTag.SetSpokenName($"{_book!.bookManifest.previewBookName}: {"#gold_pass_title".ToLocalized(facade)}");
        PassTag.IsVisible = pass != null && !GoldPassTag.IsVisible;
        if (!PassTag.IsVisible)
            return;
        PassTag.Background = LobbyUIConfig.BackgroundOf(pass!.type);
        PassPicture.Source = RewardPictures.Of(pass.type, this);
        PassTimer.Text = PassTimerText.Format(pass.GetTimeLeft(facade));
    }
}
