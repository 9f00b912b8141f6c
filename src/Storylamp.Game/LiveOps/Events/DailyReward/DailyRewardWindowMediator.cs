/*
 * Fills the reward window at each opening and then updates only the timer part every second. The
 * claim button hands the payment to ClaimDailyRewardCommand, which checks again whether a reward
 * is due.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the seven rewards, and the button for today's or the time until the next.</summary>
public sealed class DailyRewardWindowMediator : ClosableWindowMediator<DailyRewardWindow>
{
    public const string Name = "DailyRewardWindowMediator";

    private readonly DailyRewardProxy _reward;

    public DailyRewardWindowMediator(DailyRewardWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        _reward = facade.GetDailyRewardProxy();
        window.ClaimButton.Click += (_, _) =>
        {
            // Days and caption are filled only in Show, so the window closes before the claim
            // changes them.
            Close();
            SendNotification(ClaimDailyRewardCommand.Name);
        };
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // The mediator stays registered while its window is closed, and ticks are ignored
            // then.
            if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
                UpdateCheckTimer();
        });
    }

    public override void Show(Action? onShown = null)
    {
        UpdateWindow();
        base.Show(onShown);
    }

    private void UpdateWindow()
    {
        var (current, day) = (_reward.claimDay, "#daily_reward_day".ToLocalized(facade));
        window.Caption.SetText(
            $"<size=36>{_reward.GetDayText()}</size>\n"
            + $"<size=48>{"#daily_reward_caption_v2".ToLocalized(facade).Replace("${diamonds}", $"{_reward.GetCurrentDayRewardDiamonds()}", StringComparison.Ordinal)}</size>");
        // The strip has one element per entry of DailyRewards, so the index fits. With claimDay 2,
        // the first two are marked claimed and the third, day 3 with 7 diamonds, is current.
        foreach (var (index, element) in window.Days.elements.Index())
            element.Show($"{day} {index + 1}", DailyRewardProxy.DailyRewards[index], index < current, index == current);
        window.Days.SetToElement(current);
        UpdateCheckTimer();
    }

    /// <summary>A reward that becomes due is offered at once.</summary>
    private void UpdateCheckTimer()
    {
        window.ShowRewardAvailable(_reward.HasRewardCurrentDay());
        window.ClaimTimer.Text = _reward.GetTimeLeft().ConvertToShortTimerText();
        // Six hours after a claim the timer stands at 18 hours and a second, and the fill just
        // under 0.75.
        window.ClaimTimerFill.FillAmount = _reward.GetTimeLeftNormalized();
    }
}
