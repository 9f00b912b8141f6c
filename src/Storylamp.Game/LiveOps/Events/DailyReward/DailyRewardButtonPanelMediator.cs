/*
 * Drives the lobby button: a click asks for the reward window, and a refresh each second keeps
 * countdown and spoken name current.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

public sealed class DailyRewardButtonPanelMediator : Mediator
{
    public const string Name = "DailyRewardButtonPanelMediator";

    private readonly DailyRewardButtonPanel _panel;

    public DailyRewardButtonPanelMediator(DailyRewardButtonPanel panel, IFacade facade)
        : base(Name, facade)
    {
        _panel = panel;
        panel.Button.Click += (_, _) => SendNotification(OpenDailyRewardWindowCommand.Name);
        On(TickerCommand.OneSecondHasPassed, Refresh);
    }

    /// <summary>
    /// Without this the button would show no state until the first tick.
    /// </summary>
    public override void OnRegister() => Refresh();

    public override void OnRemove() => _panel.Destroy();

    /// <summary>Takes the button away for good.</summary>
    public void Leave() => _panel.SlideOut();

    private void Refresh()
    {
        var reward = facade.GetDailyRewardProxy();
        // Zero stands for a reward that is due. Exactly 24 hours after a claim none is due yet,
        // and GetTimeLeft still gives one second, so the countdown does not reach zero early.
        var left = reward.HasRewardCurrentDay() ? TimeSpan.Zero : reward.GetTimeLeft();
        _panel.ShowNextGift(left);
        _panel.Button.SetSpokenName(left > TimeSpan.Zero
            ? "#spoken_next_gift_format".ToLocalized(facade).Replace("${text}", SpokenName.OfTime(left, facade))
            : "#achievement_daily_reward".ToLocalized(facade));
    }
}
