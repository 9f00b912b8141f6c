/*
 * Follows a book coupon from its offer through the simulated store to being redeemed and used up.
 * The constructor launches a game with two books and one sale message and runs it until the offer
 * is on screen, so tests can begin by tapping the offer's buttons. Tap and Preview drive the
 * interface, while the Sale and Coupons proxies are read, or called directly, for what can't be
 * reached by tapping.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class CouponSaleTests : IDisposable
{
    private const string Icon = "coupon_icon_1/open";

    private readonly TestGame _game = new();

    public CouponSaleTests()
    {
        // The sale lasts 48 hours and its single coupon takes 30 percent off; the tests below rely
        // on both numbers.
        _game.LaunchWithBooks(List(Book("ml1"), Book("a1")), settings: """
            { "messages": [{ "type": "sale_book_price", "id": "coupon-1", "to": "today+5d", "payload": {
                "durationHours": 48, "couponsByPaymentGroup": [{ "sku": "app.storylamp.1_99_dollars", "discount": 30 }] } }] }
            """).RunToLobby();
        _game.RunFor(2);
    }

    private SaleBookPriceProxy Sale => _game.Facade.GetSaleBookPriceProxy();

    private CouponStorageProxy Coupons => _game.Facade.GetCouponStorageProxy();

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_coupon_is_bought_and_redeemed_for_one_book_until_that_is_finished()
    {
        Tap("coupon_offer/buy", "simulated_store/buy", "coupon_result/collect");
        Preview("ml1");
        Assert.Contains("Later", _game.Screen.Texts);
        // The coupon window is declined in the preview, opened again from the series cover in the
        // lobby, closed once more, and at last redeemed through the icon.
        Tap("coupon/close", "topMenu/back", "lobby/series/ml1/coupon", "coupon/close", Icon, "coupon/redeem", "coupon/close");
        Assert.Equal((30, 0), (Coupons.GetDiscountForBook("ml1"), Coupons.GetDiscountForBook("a1")));
        // Once redeemed, the icon belongs to the book: it shows in the preview of ml1, but neither
        // in the lobby nor in the preview of a1.
        Assert.True(IsIconShown);
        Tap("topMenu/back");
        Assert.False(IsIconShown);
        Preview("a1");
        Assert.False(IsIconShown);

        // Finishing another book must leave the coupon alone. Only finishing ml1 uses it up, and
        // the same sale can't be activated again afterwards.
        Sale.SetBookFinished("a1");
        Assert.Equal(30, Coupons.GetDiscountForBook("ml1"));
        Sale.SetBookFinished("ml1");
        Assert.Equal(0, Coupons.GetDiscountForBook("ml1"));
        Assert.False(Sale.TryActivate());
    }

    [AvaloniaFact]
    public void Who_pays_on_two_devices_has_two_coupons()
    {
        // Taken before the purchase, this stands for a payment begun on a second device. When it
        // arrives after the first coupon is already tied to ml1, it must add a second, redeemable
        // one instead of being lost.
        var late = Sale.GetPurchaseExecutorOrNull()!;
        Tap("coupon_offer/buy", "simulated_store/buy", "coupon_result/collect");
        Sale.TryActivateCouponForBook(Sale.coupon!, "ml1");
        Sale.SetSaleBookPriceCouponBought(late);
        Assert.Equal((30, 30), (Coupons.GetDiscountForBook("ml1"), Coupons.GetRedeemableCoupon()?.discount));
    }

    [AvaloniaFact]
    public void An_offered_coupon_goes_with_its_time_but_not_while_it_is_paid()
    {
        Tap("coupon_offer/buy");
        // The sale was set to run 48 hours from the launch, so moving its end back by 48 puts it
        // in the past while the store window is still open.
        Sale.proxyData.endDate = Sale.proxyData.endDate.AddHours(-48);
        _game.RunFor(2);
        Tap("simulated_store/buy");
        Assert.Equal(30, Coupons.GetRedeemableCoupon()?.discount);
        Assert.True(IsIconShown);
    }

    /// <summary>The icon has stayed since the player left the lobby for a chapter.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_bought_on_another_device_meanwhile_is_not_on_offer_here(bool isUsed)
    {
        using var other = new TestGame().StartInLobby();
        // The purchase is prepared by this game but booked in the other one, so this game doesn't
        // know of it until the state is copied over.
        var (sale, bought) = (other.Facade.GetSaleBookPriceProxy(), Sale.GetPurchaseExecutorOrNull()!);
        Tap("coupon_offer/close");
        Assert.True(IsIconShown);
        sale.SetSaleBookPriceCouponBought(bought);
        if (isUsed)
            sale.TryActivateCouponForBook((SaleBookPriceCoupon)other.Facade.GetCouponStorageProxy().GetRedeemableCoupon()!, "ml1");

        // Just these two entries are carried over, so the rest of this game's state stays as it
        // was.
        _game.Facade.GetGameStateProxy().ApplyChanges(new SyncPublicPlayerState(other.Facade.GetGameStateProxy().BuildFullGameState()
            .Where(entry => entry.Key is "coupon_storage_available_coupons" or "onceOnly")));
        _game.Facade.GetLobbySourceProxy().currentSource = LobbySourceProxy.Source.Book;
        _game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
        _game.RunFor(3);
        Assert.False(Sale.IsCouponAvailableToBuy());
        // An unused coupon keeps the icon, which now leads to the coupon window and no longer to
        // the offer. A used one leaves nothing to show.
        Assert.Equal(!isUsed, IsIconShown);
        if (!isUsed)
            Tap(Icon, "coupon/close");
    }

    private bool IsIconShown => _game.Host.Buttons.GetButtonById(Icon) != null;

    private void Preview(string bookId)
    {
        _game.Facade.SendNotification(OpenBookPreviewCommand.Name, _game.Facade.GetBooksListProxy().GetManifestForBook(bookId));
        _game.RunFor(1.5);
    }

    /// <summary>
    /// The game runs on after each tap so that the next button in the list has time to appear.
    /// </summary>
    private void Tap(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            _game.Screen.Tap(button);
            _game.RunFor(1.5);
        }
    }
}
