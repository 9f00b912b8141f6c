using Avalonia.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The way from the shop to the daily reward: how much there is to claim, or how long until then.</summary>
public sealed partial class DailyRewardShopPanel : UserControl
{
    public DailyRewardShopPanel() => InitializeComponent();

    public void Show(DailyRewardProxy reward)
    {
        Due.IsVisible = reward.HasRewardCurrentDay();
        Timer.IsVisible = !Due.IsVisible;
        Diamonds.Text = $"+{reward.GetCurrentDayRewardDiamonds()}";
        Timer.Text = reward.GetTimeLeft().ConvertToShortTimerText();
        Day.SetText(reward.GetDayText());
    }
}
