using Avalonia.Controls;
using State = Storylamp.Game.LiveOps.Offers.ProgressOfferProxy.CheckpointState;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>So many chapters, so many diamonds.</summary>
public sealed partial class UIProgressOfferCheckpoint : UserControl
{
    public UIProgressOfferCheckpoint() => InitializeComponent();

    /// <param name="checkpoint">What is to be read, and what it brings.</param>
    /// <param name="state">How far the player is.</param>
    /// <param name="chaptersRead">The chapters since the purchase.</param>
    public void Initialize(ProgressOfferProxy.CheckpointConfig checkpoint, State state, int chaptersRead)
    {
        Chapters.Text = $"{checkpoint.chaptersRequired}";
        Diamonds.Text = $"+{checkpoint.diamondsReward}";
        CollectButton.Content = $"+{checkpoint.diamondsReward}";
        Opacity = state == State.Inactive ? 0.6 : 1;
        CollectButton.IsVisible = state == State.CanBeCollected;
        Reward.IsVisible = !CollectButton.IsVisible;
        Progress.Maximum = checkpoint.chaptersRequired;
        Progress.Value = state == State.Inactive ? 0 : chaptersRead;
    }
}
