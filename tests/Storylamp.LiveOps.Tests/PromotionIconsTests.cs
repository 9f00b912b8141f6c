/*
 * Checks which promotion icons the lobby panel shows, in what order and over which windows. The
 * constructor registers the operator's priorities and then loads the main panel, without launching
 * the whole game. Add, Open and Send drive the panel only by notifications and let half a second
 * pass after each, and Shown reads back the visible icons from top to bottom as one string.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Controls;
using Storylamp.Gallery;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class PromotionIconsTests : IDisposable
{
    private const string Starter = "UIStarterPackButtonMediator";
    private const string Piggy = "UIPiggyBankButtonMediator";
    private const string Lucky = "UILuckyOfferIconMediator";

    private readonly TestGame _game = new();

    public PromotionIconsTests()
    {
        _game.Screen.Update();
        // Lucky is put at -1 and Starter at 2. Promotions missing from this list fall between the
        // two.
        _game.Run(() => PreparedGame.Register(_game.Facade, (
            "promotional_events_priorities", $$"""[{"priority":-1,"promotions":["{{Lucky}}"]},{"priority":2,"promotions":["{{Starter}}"]}]""")));
        _game.Run(() => _game.Facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            "UIActivePromotionsPanel", ActivePromotionsPanelMediator.NameOf(PromoPanelLayout.Main), _game.Host.Canvas.uiRoot, isActive: false));
    }

    private ActivePromotionsPanel Panel => _game.Host.Canvas.uiRoot.Children.OfType<ActivePromotionsPanel>().Single();

    /// <summary>
    /// Sorted by the position on screen, not by the order in the list, so the string proves where
    /// the icons really stand. With none visible it is empty.
    /// </summary>
    private string Shown => string.Join(" ", Panel.ActivePromotions
        .Where(promotion => promotion.icon!.IsVisible).OrderBy(promotion => Pose.Of(promotion.icon!).Y).Select(promotion => promotion.promotionId));

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Icons_stand_by_the_operators_order_and_then_by_age()
    {
        Add(Starter, day: 1);
        Add(Piggy, day: 3);
        Add("UINesButtonMediator", day: 2);
        Add(Lucky, day: 4);
        Open(LobbyWindowMediator.Name);
        // Lucky leads although it is the youngest, and Starter comes last although it is the
        // oldest. The two without a priority stand between them, the older first.
        Assert.Equal($"{Lucky} UINesButtonMediator {Piggy} {Starter}", Shown);
        Send(ActivePromotionsPanelMediator.HideActivePromotionIcon, Piggy);
        Assert.Equal($"{Lucky} UINesButtonMediator {Starter}", Shown);
    }

    [AvaloniaFact]
    public void However_many_there_are_they_end_above_the_title_of_the_book()
    {
        for (var day = 1; day <= 12; day++)
            Add("Coupon" + day, day, over: LobbyWindowMediator.Name);
        Open(LobbyWindowMediator.Name);
        // Takes the bottom edge of each icon in canvas coordinates, because Bounds alone is
        // relative to the parent.
        Assert.All(Panel.ActivePromotions.Select(promotion => promotion.icon!), icon => Assert.InRange(
            icon.TranslatePoint(new Point(0, icon.Bounds.Height), _game.Host.Canvas)!.Value.Y, 200, 720));
    }

    [AvaloniaFact]
    public void They_leave_with_the_head_of_the_lobby_and_are_back_over_another_window()
    {
        Add("Coupon", day: 1, over: LobbyWindowMediator.Name);
        Add(Starter, day: 2);
        Open(LobbyWindowMediator.Name);
        var icon = Panel.ActivePromotions.Single(promotion => promotion.promotionId == Starter).icon!;
        // IsEffectivelyVisible also takes in the parents, so the check holds whether the icon or
        // something around it is hidden.
        Assert.True(icon.IsEffectivelyVisible);
        _game.Facade.SendNotification(LobbyWindowMediator.Scrolled, 900.0);
        Assert.False(icon.IsEffectivelyVisible);
        // No scrolling back happens here: the change of window alone has to bring the icon back.
        Open(StoryMenuHidingMediator.Name);
        Assert.True(icon.IsEffectivelyVisible);
    }

    /// <summary>
    /// By the filters that Add sets, Piggy belongs to the lobby alone, Starter to lobby and
    /// chapter, and this Coupon only to "Preview". No filter accepts the window for a group of
    /// books.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(LobbyWindowMediator.Name, $"{Piggy} {Starter}")]
    [InlineData(StoryMenuHidingMediator.Name, Starter)]
    [InlineData(UILobbyBooksGroupWindowMediator.Name, "")]
    [InlineData("Preview", "Coupon")]
    public void Each_window_has_its_icons_over_it(string window, string shown)
    {
        Add(Starter, day: 1);
        Add(Piggy, day: 2);
        Add("Coupon", day: 3, over: "Preview");
        // Each case starts from the lobby, so icons shown there must also disappear; the first
        // case opens the same window twice.
        Open(LobbyWindowMediator.Name);
        Open(window);
        Assert.Equal(shown, Shown);
    }

    [AvaloniaFact]
    public void An_icon_may_glow_beyond_its_edges()
    {
        // A UserControl clips to its bounds by default, unlike the plain Border used elsewhere, so
        // here the panel has to switch clipping off.
        Add(Starter, day: 1, icon: new UserControl { Content = new Border { Height = 100 } });
        Assert.False(Panel.ActivePromotions.Single().icon!.ClipToBounds);
    }

    [AvaloniaFact]
    public void Behind_a_loading_screen_the_icons_wait_for_the_next_window()
    {
        Add(Starter, day: 1);
        Open(LobbyWindowMediator.Name);
        // The locked promotion has no icon of its own, so the lock leaves nothing visible.
        _game.Facade.SendNotification(ActivePromotionsPanelMediator.ShowLockedSequence, new ActivePromotionDataVO { promotionId = "Loading" });
        Assert.Equal("", Shown);
        // Sent directly because Open would first send the end of the loading screen. The layout is
        // taken in under the lock but shown only when the lock is reset.
        Send(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, StoryMenuHidingMediator.Name);
        Assert.Equal("", Shown);
        Send(ActivePromotionsPanelMediator.ResetLockStatus, true);
        Assert.Equal(Starter, Shown);
        // Resetting once more, now without a lock, must not take the icon away.
        Send(ActivePromotionsPanelMediator.ResetLockStatus, false);
        Assert.Equal(Starter, Shown);
    }

    /// <summary>
    /// The day becomes the start time, by which icons of equal priority are ordered. An explicit
    /// window in "over" wins over the default filters; otherwise Starter gets lobby and chapter and
    /// the rest the lobby only.
    /// </summary>
    private void Add(string id, int day, string? over = null, Control? icon = null) => Send(ActivePromotionsPanelMediator.ShowActivePromotionIcon, new ActivePromotionDataVO
    {
        promotionId = id, startTime = new DateTime(2026, 1, day), icon = icon ?? new Border { Height = 100 },
        windowFilterPredicate = over != null ? window => window == over
            : id == Starter ? ActivePromotionDataVO.IsLobbyOrChapter : window => window == LobbyWindowMediator.Name,
    });

    /// <summary>
    /// The end of the loading screen goes out before the layout, so that the layout is not held
    /// back by it.
    /// </summary>
    private void Open(string window)
    {
        Send(SplashLoadingWindowMediator.HideSplashEvent, null);
        Send(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, window);
    }

    private void Send(string notification, object? body)
    {
        _game.Facade.SendNotification(notification, body);
        _game.RunFor(0.5);
    }
}
