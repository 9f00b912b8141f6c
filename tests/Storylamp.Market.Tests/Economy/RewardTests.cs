/*
 * Plays rewards in a headless game and checks how they are counted, how they end and when the
 * screen is free again. The two animation tests load the top menu and the reward window first,
 * then send ShowRewardAnimationCommand and let game time run, while a counter raised by onFinished
 * tells how often the animation ended. The last test loads the result window instead and sends it
 * lists that it must refuse.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Gallery;

namespace Storylamp.Game.Tests.Economy;

public sealed class RewardTests
{
    /// <summary>
    /// A gain of 15 goes up by twos as far as 10 and then jumps to 15: the last step may be larger
    /// than the others, but the row still starts at 0 and ends on the gain itself.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(3, "0 1 2 3")]
    [InlineData(15, "0 2 4 6 8 10 15")]
    public void A_gain_is_counted_in_a_few_steps(int gain, string counted) =>
        Assert.Equal(counted, string.Join(' ', CountingSteps.Of(gain)));

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_reward_ends_once_also_when_the_player_goes_back_in_the_middle(bool goesBack)
    {
        using var game = new TestGame().WithEconomy();
        game.Screen.Update();
        game.Run(() => PreparedEconomy.ShowTopMenu(game.Facade));
        game.Run(() => PreparedEconomy.LoadRewardWindow(game.Facade, RewardType.Diamonds));
        var ends = 0;
        game.Facade.SendNotification(ShowRewardAnimationCommand.Name, new ShowRewardAnimationCommand.Config
        {
            type = RewardType.Diamonds, from = 85, to = 100, onFinished = () => ends++,
        });
        game.RunFor(1);
        // One second in, the plus sign is not registered, so the reward is still playing when the
        // back press arrives.
        Assert.Null(game.Host.Buttons.GetButtonById("topMenu/plus"));
        if (goesBack)
            game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);
        game.RunFor(5);
        Assert.Equal(1, ends);
        Assert.NotNull(game.Host.Buttons.GetButtonById("topMenu/plus"));
    }

    [AvaloniaFact]
    public void A_tap_reaches_what_lies_behind_as_soon_as_that_is_seen_again()
    {
        using var game = new TestGame().WithEconomy();
        var (below, taps, ends) = (new Button { Width = 400, Height = 400 }, 0, 0);
        below.Click += (_, _) => taps++;
        game.Screen.Update();
        game.Host.Canvas.uiRoot.Children.Add(below);
        game.Run(() => PreparedEconomy.ShowTopMenu(game.Facade));
        game.Run(() => PreparedEconomy.LoadRewardWindow(game.Facade, RewardType.Diamonds));
        for (var time = 1; time <= 2; time++)
        {
            game.Facade.SendNotification(ShowRewardAnimationCommand.Name, new ShowRewardAnimationCommand.Config
            {
                type = RewardType.Diamonds, from = 85, to = 100, onFinished = () => ends++,
            });
            // After 2.95 seconds the tap already gets through although onFinished is still to
            // come: (1, 0) in the first round, (2, 1) in the second.
            game.RunFor(2.95);
            game.Screen.TapAtOnce(below);
            Assert.Equal((time, time - 1), (taps, ends));
            game.RunFor(2);
            Assert.Equal(time, ends);
        }
    }

    [AvaloniaTheory]
    [InlineData(0)]
    [InlineData(7)]
    public void A_result_without_items_or_with_too_many_is_not_shown(int count)
    {
        using var game = new TestGame().WithEconomy();
        game.Screen.Update();
        game.Run(() => PreparedEconomy.LoadResultWindow(game.Facade));
        IReadOnlyList<PurchaseItemVO> items = [.. Enumerable.Repeat(new PurchaseItemVO(PurchaseItemVO.Type.Keys, 1), count)];
        game.Facade.SendNotification(UIPurchaseCompletedWindowDefaultMediator.FreeItemsAdded, items);
        // Both counts are refused as a whole: seven items are not cut down to a number that fits,
        // and the log names the count.
        Assert.False(game.Facade.GetUIPurchaseCompletedWindowDefaultMediator().window.IsVisible);
        Assert.Contains(game.Log, line => line.Contains($"Incorrect displayed items ({count})"));
    }
}
