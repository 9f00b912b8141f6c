using Avalonia.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>What makes a book cheaper for the player, on its cover: a pass with its countdown, or a coupon.</summary>
public sealed partial class CoverTags : UserControl
{
    private string _bookId = "";

    public CoverTags()
    {
        InitializeComponent();
        GoldPassTag.Click += (_, _) => GameView.GetFacade(this)?.SendNotification(GoldenPassProxy.ShowGoldenPassInfo, _bookId);
    }

    public void Show(LobbyBookDataVO book, IFacade facade)
    {
        _bookId = book.GetFullId();
        var pass = facade.GetBookPassesStorageProxy().GetActivePassOrNullForBook(_bookId);
        ShowPass(pass, facade);
        var coupon = facade.GetCouponStorageProxy().GetActiveCouponForBook(_bookId) ?? facade.GetCouponStorageProxy().GetRedeemableCoupon();
        CouponTag.IsVisible = coupon != null && pass == null && !book.bookManifest.isExclusiveCollectionBook;
        if (!CouponTag.IsVisible)
            return;
        CouponText.Text = $"-{coupon!.formattedDiscount}";
        CouponTag.Background = coupon.IsRedeemed ? LobbyUIConfig.BackgroundOf(coupon.couponType) : LobbyUIConfig.unusedCouponBackground;
    }

    private void ShowPass(BookPassStorageVO? pass, IFacade facade)
    {
        GoldPassTag.IsVisible = pass?.type == BookPassStorageVO.Type.Gold;
        PassTag.IsVisible = pass != null && !GoldPassTag.IsVisible;
        if (!PassTag.IsVisible)
            return;
        PassTag.Background = LobbyUIConfig.BackgroundOf(pass!.type);
        PassPicture.Source = RewardPictures.Of(pass.type, this);
        PassTimer.Text = PassTimerText.Format(pass.GetTimeLeft(facade));
    }
}
