/*
 * Shows the description of one rewarded action, set by its localization key, and keeps the reward
 * type so that the owner can tell which action the view stands for.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What one action puts into the piggy bank.</summary>
public sealed partial class InfoWindowRewardView : UserControl
{
    public InfoWindowRewardView()
        : this(default, "")
    {
    }

    public InfoWindowRewardView(PiggyBankProxy.RewardType rewardType, string descriptionKey)
    {
        InitializeComponent();
        RewardType = rewardType;
        Localized.SetKey(Description, descriptionKey);
    }

    public PiggyBankProxy.RewardType RewardType { get; }
}
