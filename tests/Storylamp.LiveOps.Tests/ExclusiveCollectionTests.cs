/*
 * Checks the event in which a book is sold whole for a lower price during certain days: buying it,
 * its price once the days end, its countdown, and which event counts for a book. Most tests call
 * Show, which builds a prepared scene in a new game that the test must dispose. Time is moved on
 * the game's clock, and a one-second tick is then sent by hand so that open windows and covers
 * look at their prices again.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class ExclusiveCollectionTests
{
    [AvaloniaFact]
    public void In_its_days_a_book_is_sold_for_less_and_then_lies_open()
    {
        using var game = Show(ExclusiveScenes.ExclusiveOffer);
        // The offer price must come before the usual one; Distinct allows either to be shown more
        // than once.
        Assert.Equal(["25", "40"], game.Screen.Texts.Where(text => text is "25" or "40").Distinct());
        game.Screen.Tap("exclusive_offer/buy");
        game.RunFor(1);
        // The player starts with 100 diamonds and pays the lower price of 25.
        Assert.Equal(75, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.False(IsOpen(game, game.Facade.GetUIExclusiveCollectionPopupMediator()));
        Assert.True(IsOpen(game, game.Facade.GetUIExclusiveBookPreviewWindowMediator()));
    }

    [AvaloniaFact]
    public void A_double_click_on_buy_does_not_open_the_book_behind_the_offer()
    {
        using var game = Show(ExclusiveScenes.ExclusiveOffer);
        var buy = game.Host.Buttons.GetButtonById("exclusive_offer/buy")!.control;
        // The second click has to land on the same spot even if the button is gone by then, so the
        // centre is worked out beforehand in canvas coordinates and not looked up by name.
        var place = buy.TranslatePoint(new Point(buy.Bounds.Width / 2, buy.Bounds.Height / 2), game.Host.Canvas)!.Value;
        game.Screen.Tap(place);
        game.RunFor(0.1);
        game.Screen.Tap(place);
        game.RunFor(1);
        // Had the second click gone through to a cover behind the offer, another book would be in
        // the preview.
        Assert.Equal("ml9", game.Facade.GetCurrentlyPreviewingBookProxy().chapterManifest?.GetFullId());
    }

    [AvaloniaFact]
    public void Escape_right_after_a_tap_on_buy_leaves_the_book_open()
    {
        using var game = new TestGame();
        SimulatedPlatform.Create(game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        game.LaunchWithCatalogue();
        // This launch leads into a chapter first, so the test waits for it and leaves with Escape
        // to reach the lobby.
        game.RunUntil(() => game.Facade.HasProxy(CurrentGameStateProxy.Name) && game.Facade.GetCurrentGameStateProxy().IsChapter());
        game.RunFor(1);
        game.Screen.Press(PhysicalKey.Escape);
        game.RunToLobby();
        game.RunFor(2);
        game.Screen.Tap("lobby/series/ml9");
        game.RunFor(1);
        game.Screen.Tap("exclusive_offer/buy");
        // Escape comes only 0.05 seconds after the purchase, while the offer gives way to the
        // preview. It must not close the preview of the book just bought.
        game.RunFor(0.05);
        game.Screen.PressAtOnce(PhysicalKey.Escape);
        game.RunFor(1);
        Assert.True(IsOpen(game, game.Facade.GetUIExclusiveBookPreviewWindowMediator()));
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_its_days_end_the_usual_price_holds_at_once(bool isOffer)
    {
        using var game = Show(isOffer ? ExclusiveScenes.ExclusiveOffer : ExclusiveScenes.ExclusivePreview);
        Assert.Contains("25", game.Screen.Texts);
        // The scene's countdown begins at just under 14 hours, so this takes the clock past the
        // end.
        game.Clock.Advance(TimeSpan.FromHours(14));
        game.Step();
        game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
        game.Step();
        Assert.DoesNotContain("25", game.Screen.Texts);
        Assert.Contains("40", game.Screen.Texts);
    }

    [AvaloniaFact]
    public void Covers_that_were_there_before_its_days_were_known_show_the_lower_price_all_the_same()
    {
        using var game = Show(ExclusiveScenes.ExclusiveGroup);
        // Sets the starting point: after the refresh no cover shows 25. The event is then added
        // while the covers are already there, and one tick must be enough to change them.
        game.Facade.GetExclusiveCollectionEventProxy().RefreshEventState();
        PassSecond();
        Assert.DoesNotContain("25", game.Screen.Texts);
        Add(game, "ml9", hours: 1);
        PassSecond();
        Assert.Contains("25", game.Screen.Texts);

        void PassSecond()
        {
            game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
            game.Step();
        }
    }

    [AvaloniaFact]
    public void No_pass_or_coupon_is_wasted_on_a_book_that_is_sold_whole()
    {
        using var game = Show(ExclusiveScenes.ExclusivePreview);
        // The player owns both a pass and a bought coupon, so a missing button can't be put down
        // to having nothing to use.
        game.Facade.GetBookPassesStorageProxy().AddInStockPasses(BookPassStorageVO.Type.Hour, 1, default);
        game.Facade.GetCouponStorageProxy().AddCoupon(new SaleBookPriceCoupon { broadcastId = "sale", discount = 30, isBought = true }, default);
        game.RunFor(1);
        Assert.DoesNotContain(game.Screen.TappableButtons, button => button.Name.Contains("pass") || button.Name.Contains("coupon"));
    }

    [AvaloniaFact]
    public void The_days_of_a_novel_are_counted_down_where_it_is_sold_but_not_on_its_cover()
    {
        using var game = Show(async facade =>
        {
            await ExclusiveScenes.ExclusiveGroup(facade);
            var novel = facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("ml9")!;
            // The flag is set on the manifest already loaded, before the notification goes out; no
            // coupon is really added.
            novel.bookManifest.isExclusiveNovel = true;
            facade.SendNotification(CouponStorageProxy.CouponStorageCouponAdded);
        });
        Assert.False(IsCountedDown());
        game.Facade.SendNotification(OnLobbyBookPressedCommand.Name, game.Facade.GetBooksListProxy().GetManifestForBook("ml9"));
        game.RunFor(1);
        Assert.True(IsCountedDown());

        // Only the start is compared, since the seconds behind it depend on how long the scene
        // took.
        bool IsCountedDown() => game.Screen.Texts.Any(text => text.StartsWith("13:59", StringComparison.Ordinal));
    }

    /// <summary>
    /// For book a the first event is running, so its offer price holds, unless that is 0, which
    /// falls back to the full price and doesn't make the book free. For b the first event is over,
    /// and the later running one doesn't count. Book c has none.
    /// </summary>
    [Theory]
    [InlineData("a", 20, 30, 20)]
    [InlineData("a", 0, 30, 30)]
    [InlineData("b", 20, 30, 30)]
    [InlineData("c", 20, 30, 30)]
    public void The_first_event_of_a_book_counts_and_gives_nothing_away(string book, int offer, int full, int price)
    {
        using var game = new TestGame().WithEconomy();
        Add(game, "a1", hours: 1);
        Add(game, "b1", hours: -1);
        Add(game, "a1", hours: -1);
        Add(game, "b1", hours: 1);
        // Dates that can't be read must neither throw nor change the price of another book.
        game.Facade.GetExclusiveCollectionEventProxy().Add(new() { startDate = "soon", finishDate = "late", payload = "[]" });
        var manifest = new LocalizedBookManifest
        {
            bookId = book, bookInSeries = 1, isExclusiveCollectionBook = true, diamondsPrice = full, offerDiamondsPrice = offer,
        };
        Assert.Equal(price, game.Facade.GetExclusiveCollectionEventProxy().GetPriceOf(manifest).Now);
    }

    /// <summary>
    /// The start lies at the beginning of Unix time, so the event has always begun; negative hours
    /// make one that is already over.
    /// </summary>
    private static void Add(TestGame game, string book, int hours) => game.Facade.GetExclusiveCollectionEventProxy().Add(new()
    {
        startDate = "0",
        finishDate = $"{game.Clock.GetUtcNow().AddHours(hours).ToUnixTimeMilliseconds()}",
        payload = $$"""[{ "book": "{{book}}" }]""",
    });

    private static bool IsOpen(TestGame game, UIWindowMediator window) =>
        game.Facade.GetCurrentClosableWindowStackProxy().ContainsWindow(window);

    /// <summary>
    /// The scene is loaded through the game's own Run, and another second lets its windows settle.
    /// The caller owns the game and disposes it.
    /// </summary>
    private static TestGame Show(Func<IFacade, Task> scene)
    {
        var game = new TestGame();
        game.Screen.Update();
        game.Run(() => scene(game.Facade));
        game.RunFor(1);
        return game;
    }
}
