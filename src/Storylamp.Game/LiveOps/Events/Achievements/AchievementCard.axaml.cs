/*
 * Ties one achievement to the controls of its card. The constructor keeps the achievement and lets
 * the button claim it, while UpdateCard copies its present state into the controls. The code here
 * listens to no notification, so UpdateCard has to be called again after a step or a claim.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>An achievement in the list: how far it has come, or its reward to collect.</summary>
public sealed partial class AchievementCard : UserControl
{
    /// <summary>Even the first step of a long way is seen.</summary>
    private const double MinSliderValue = 0.15;

    public AchievementCard()
        : this(null)
    {
    }

    public AchievementCard(IAchievement? achievement)
    {
        InitializeComponent();
        this.achievement = achievement;
        ButtonId.SetId(this, achievement?.name);
        ClaimButton.Click += (_, _) => this.achievement?.Claim();
    }

    public IAchievement? achievement { get; }

    /// <summary>
    /// Squeezes progress into the range from min to 1: with 0.15, none gives 0.15, half gives 0.575
    /// and all gives 1.
    /// </summary>
    public static double SliderValueOf(double progress, double min = MinSliderValue) => min + (1 - min) * Math.Clamp(progress, 0, 1);

    public void UpdateCard(IFacade facade)
    {
        if (achievement == null)
            return;
        Icon.Source = AchievementPictures.Of(achievement.name, this);
        Title.SetText(achievement.GetLocalizedName());
        Reward.Text = $"+{achievement.diamondsReward}";
        SubscriptionBadge.IsVisible = !achievement.isClaimed && facade.GetPremiumSubscriptionProxy().HasActiveSubscription();
        Progress.Value = SliderValueOf(achievement.GetProgress());
        ProgressText.Text = $"{achievement.currentStage}/{achievement.maxStage}";
        // The three conditions exclude each other and cover all cases, so one of progress row,
        // claim button and claimed row shows at a time.
        ProgressRow.IsVisible = achievement is { isCompleted: false, isClaimed: false };
        ClaimButton.IsVisible = achievement is { isCompleted: true, isClaimed: false };
        ClaimedRow.IsVisible = achievement.isClaimed;
        Card.Classes.Set("claimed", achievement.isClaimed);
    }
}
