using Avalonia.Controls;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What the piggy bank gives on the way.</summary>
public sealed partial class CheckpointMarker : UserControl
{
    public CheckpointMarker()
        : this(0, false)
    {
    }

    public CheckpointMarker(int diamonds, bool isReceived)
    {
        InitializeComponent();
        Reward.Text = $"+{diamonds}";
        Waiting.IsVisible = !isReceived;
        Received.IsVisible = isReceived;
    }

    /// <summary>Where it stands on the way to the full bank, from 0 to 1.</summary>
    public double Share { get; init; }
}
