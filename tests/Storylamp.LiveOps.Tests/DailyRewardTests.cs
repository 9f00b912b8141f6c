/*
 * Checks the daily reward: claiming it from the lobby and the shop, the wait for the next one,
 * what a screen reader is told, and the end after the seventh. Tests share a game started in the
 * lobby and either tap buttons or send the claim command directly. To reach a late day they set
 * claimDay in the proxy's data before claiming.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class DailyRewardTests : IDisposable
{
    private readonly TestGame _game = new TestGame().StartInLobby();

    private DailyRewardProxy Reward => _game.Facade.GetDailyRewardProxy();

    private int Diamonds => _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void It_is_claimed_from_the_lobby_and_the_next_is_due_after_more_than_a_day()
    {
        Tap("lobby/daily_reward_icon/open");
        Tap("daily_reward/claim");
        Assert.Equal((103, 1), (Diamonds, Reward.claimDay));
        // Claiming again at once must change neither the diamonds nor the day.
        _game.Facade.SendNotification(ClaimDailyRewardCommand.Name);
        Assert.Equal((103, 1), (Diamonds, Reward.claimDay));

        // Exactly 24 hours after a claim one second is still missing; the next reward is due only
        // when more than a day has passed.
        Reward.proxyData.claimDateTime = _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(-1);
        Assert.Equal((false, TimeSpan.FromSeconds(1)), (Reward.HasRewardCurrentDay(), Reward.GetTimeLeft()));
        _game.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(Reward.HasRewardCurrentDay());
    }

    [AvaloniaFact]
    public void Who_hears_the_screen_is_called_to_it_only_when_there_is_one()
    {
        var icon = _game.Host.Buttons.GetButtonById("lobby/daily_reward_icon/open")!.control;
        Assert.Equal("Collect your gift", AutomationProperties.GetName(icon));
        _game.Facade.SendNotification(ClaimDailyRewardCommand.Name);
        // These seconds take the time left below 24 hours, so it reads as 23 hours and 59 minutes
        // in whole minutes.
        _game.RunFor(5);
        Tap("lobby/daily_reward_icon/open");
        // With the window open, two parts carry this name, so the time must be told in both
        // places.
        Assert.Equal(2, SpokenParts.Of(_game.Host.Canvas).Count(part => AutomationProperties.GetName(part) == "Next gift: 23 hours, 59 minutes"));
    }

    [AvaloniaFact]
    public void Its_icon_can_be_seen_while_a_key_is_on_its_way()
    {
        // Spending a key starts the countdown whose panel might cover the icon.
        _game.Facade.GetPlayerMonetaryDataProxy().ConsumeOneKey(ConsumeCurrencyObjectId.Chapter, out _);
        _game.RunFor(2);
        var countdown = _game.Host.Canvas.GetVisualDescendants().OfType<KeyRestorationTimerPanel>().Single();
        var icon = _game.Host.Buttons.GetButtonById("lobby/daily_reward_icon/open")!.control;
        // A panel without width would never intersect the icon, and the next check would pass
        // without proving anything.
        Assert.True(countdown.Bounds.Width > 0);
        Assert.False(PlaceOf(countdown).Intersects(PlaceOf(icon)));

        // Bounds are relative to each control's own parent, so both rectangles are moved into
        // canvas coordinates before they are compared.
        Rect PlaceOf(Control control) => new Rect(control.Bounds.Size).TransformToAABB(control.TransformToVisual(_game.Host.Canvas)!.Value);
    }

    [AvaloniaFact]
    public void The_shop_leads_to_it_as_long_as_there_is_one_left()
    {
        // Six rewards count as claimed, so the one taken here is the seventh and last, worth 60
        // diamonds.
        Reward.proxyData.claimDay = 6;
        _game.Facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        _game.RunFor(1);
        _game.Screen.Press(PhysicalKey.F1);   // looks at the shop before scrolling
        // The button may lie outside the visible part of the shop; the game runs on after
        // scrolling so that the tap meets it in its new place.
        _game.Host.Buttons.GetButtonById("shop/daily_reward/open")!.control.BringIntoView();
        _game.RunFor(1);
        Tap("shop/daily_reward/open");
        Tap("daily_reward/claim");
        _game.RunFor(5);
        Assert.Equal(160, Diamonds);
        Assert.DoesNotContain(_game.Screen.TappableButtons, button => button.Name == "shop/daily_reward/open");
    }

    [AvaloniaFact]
    public void After_the_seventh_it_is_over_and_its_button_gone()
    {
        Reward.proxyData.claimDay = 6;
        _game.Facade.SendNotification(ClaimDailyRewardCommand.Name);
        _game.RunFor(6);
        Assert.Equal((160, true), (Diamonds, Reward.isCompleted));
        Assert.DoesNotContain("lobby/daily_reward_icon/open", _game.Host.Buttons.AllButtons.Keys);
        // A late request to open the window is answered with a logged error that names day 7.
        _game.Facade.SendNotification(OpenDailyRewardWindowCommand.Name);
        Assert.Contains("Error [Ovrix] [OpenDailyRewardWindowCommand] currentDay not correct : 7", _game.Log);
    }

    private void Tap(string button)
    {
        _game.Screen.Tap(button);
        _game.RunFor(1);
    }
}
