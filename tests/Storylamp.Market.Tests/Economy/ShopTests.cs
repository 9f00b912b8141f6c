/*
 * Drives the shop as a player would, from the plus sign in the top menu through the simulated
 * store to the collected result, and checks what is left when the player goes elsewhere. Most
 * tests start in the lobby, tap or send a notification, let game time run for windows to move, and
 * then read the texts, the wallet or the window stack. The last test needs no lobby: it puts small
 * Offer mediators into a ShopOfferList and compares the order of their panels.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Economy;

public sealed class ShopTests
{
    [AvaloniaFact]
    public void From_the_plus_sign_to_the_counter()
    {
        using var game = new TestGame().StartInLobby();
        game.Screen.Tap("topMenu/plus");
        game.RunFor(1);
        Assert.True(game.Facade.HasProxy(ShopOpenedMetaProxy.Name));
        game.Screen.Tap("shop/120_diamonds");
        game.RunFor(0.5);
        Assert.Contains("120 diamonds", game.Screen.Texts);
        game.Screen.Tap("simulated_store/buy");
        game.RunFor(1);
        game.Screen.Tap("purchase_result/collect");
        game.RunFor(3);
        // The game starts with 100 diamonds, so the pack of 120 makes 220.
        Assert.Contains("220", game.Screen.Texts);

        game.Screen.Tap("topMenu/back");
        game.RunFor(1);
        Assert.False(game.Facade.HasProxy(ShopOpenedMetaProxy.Name));
        Assert.DoesNotContain("The shop", game.Screen.Texts);
    }

    /// <summary>
    /// At 0.1 seconds the shop is still opening, at 1 second it has had time to open; unloading the
    /// lobby must clear it away in both cases.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0.1)]
    [InlineData(1)]
    public void The_shop_goes_with_the_lobby_also_while_it_still_opens(double seconds)
    {
        using var game = new TestGame().StartInLobby();
        game.Screen.Tap("topMenu/plus");
        game.RunFor(seconds);
        game.Facade.SendNotification(UnloadLobbyCommand.UnloadLobby);
        game.RunFor(1);
        // It would hold up the story.
        Assert.False(game.Facade.HasProxy(ShopOpenedMetaProxy.Name));
        Assert.DoesNotContain("The shop", game.Screen.Texts);
        // Being able to open once more shows that the interrupted opening left no state behind
        // that would block the next one.
        Assert.True(game.Facade.GetUIShopWindowMediator().TryShow("shop"));
    }

    [AvaloniaTheory]
    [InlineData(0.1)]
    [InlineData(2)]
    public void A_result_does_not_stay_behind_when_the_player_goes_elsewhere(double seconds)
    {
        using var game = new TestGame().StartInLobby();
        var result = game.Facade.GetUIPurchaseCompletedWindowDefaultMediator();
        result.ShowWithItems([new(PurchaseItemVO.Type.Keys, 1)], UIPurchaseCompletedWindowMediator.State.Free, null);
        game.RunFor(seconds);
        game.Facade.SendNotification(UnloadLobbyCommand.UnloadLobby);
        game.RunFor(0.1);
        Assert.False(result.window.IsVisible);
        // A hidden window that stayed on this stack would still count as open, so both are
        // checked.
        Assert.False(game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }

    /// <summary>
    /// The gap is the time between collecting the first result and the arrival of the second. After
    /// 0.1 seconds the first is still on its way out, so the second has to wait and must not be
    /// lost or closed along with it.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(UIPurchaseCompletedWindowMediator.State.Fail, 0.1)]
    [InlineData(UIPurchaseCompletedWindowMediator.State.Success, 0.1)]
    [InlineData(UIPurchaseCompletedWindowMediator.State.Success, 1)]
    public void A_result_that_comes_while_the_last_one_goes_is_shown_after_it(UIPurchaseCompletedWindowMediator.State first, double gap)
    {
        using var game = new TestGame().StartInLobby();
        var result = game.Facade.GetUIPurchaseCompletedWindowDefaultMediator();
        result.ShowWithItems([new(PurchaseItemVO.Type.Keys, 1)], first, null);
        game.RunFor(1);
        game.Screen.Tap("purchase_result/collect");
        game.RunFor(gap);
        result.ShowWithItems([new(PurchaseItemVO.Type.Diamonds, 5)], UIPurchaseCompletedWindowMediator.State.Success, null);
        game.RunFor(4);
        // The 5 belongs to the second result, five diamonds; the first one held a single key.
        Assert.Contains("5", game.Screen.Texts);
        game.Screen.Tap("purchase_result/collect");
        game.RunFor(4);
        Assert.False(result.window.IsVisible);
        Assert.False(game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }

    [AvaloniaFact]
    public void New_players_get_more_for_the_first_purchase_of_each_pack()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetPurchaseMultiplierProxy().SetMultiplier(2);
        Assert.Equal((120, 500), (AmountOf("60_diamonds"), AmountOf("250_diamonds")));
        game.Facade.GetUIShopWindowMediator().TryShow("shop");
        game.RunFor(1);
        game.Screen.Tap("shop/60_diamonds");
        game.RunFor(0.5);
        game.Screen.Tap("simulated_store/buy");
        game.RunFor(1);

        // 100 at the start plus the doubled pack of 60 makes 220. That pack then falls back to 60,
        // while the untouched one stays doubled at 500: the multiplier is used up pack by pack.
        Assert.Equal(220, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Equal((60, 500), (AmountOf("60_diamonds"), AmountOf("250_diamonds")));

        // The executor is looked up anew at each call, so the amounts before and after the
        // purchase can differ. An unknown sku gives null and ends the test with an exception.
        int AmountOf(string product) => game.Facade.GetPurchaseExecutorsProxy()
            .GetExecutorForSkuOrNull($"{StoreProducts.ApplicationId}.{product}", canUseMultiplier: true)!.diamonds;
    }

    [AvaloniaFact]
    public void Offers_stand_in_the_order_of_their_priorities_the_newest_first()
    {
        using var game = new TestGame();
        var shelf = new StackPanel();
        // The list does not touch the shelf itself: it inserts and removes through these two
        // callbacks, so the children show exactly the places it chose.
        var offers = new ShopOfferList((panel, place) => shelf.Children.Insert(place, panel), panel => shelf.Children.Remove(panel));
        Offer[] added = [new(3, game), new(0, game), new(4, game), new(3, game)];
        foreach (var offer in added)
            offers.Add(offer);
        // Priorities 3, 0, 4, 3 come out as 0, 3, 3, 4: the lowest number stands first, and of the
        // two threes the one added last goes ahead.
        Assert.Equal([added[1], added[3], added[0], added[2]], shelf.Children.Select(panel => panel.Tag));

        // An offer that leaves and returns counts as the newest again, so it lands in front of the
        // other three.
        offers.Remove(added[3]);
        offers.Add(added[3]);
        Assert.Equal([added[1], added[3], added[0], added[2]], shelf.Children.Select(panel => panel.Tag));
    }

    private sealed class Offer : Mediator, IUIShopOfferMediator
    {
        /// <summary>
        /// One panel for the whole life of the offer, so that the panel to be removed is the same
        /// one that was inserted. Its Tag leads back from the shelf to the offer.
        /// </summary>
        private readonly Border _panel;

        public Offer(int priority, TestGame game)
            : base("Offer", game.Facade)
        {
            this.priority = priority;
            _panel = new Border { Tag = this };
        }

        public int priority { get; }

        public void OnShopShown()
        {
        }

        public Control GetShopPanelObject() => _panel;
    }
}
