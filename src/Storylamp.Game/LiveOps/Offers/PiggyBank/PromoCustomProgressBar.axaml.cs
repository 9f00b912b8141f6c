/*
 * Draws the amount, the bar and a marker for each checkpoint. SetData rebuilds the markers, and
 * PlaceMarkers also runs on each change of size, since their places depend on the width.
 */
using Avalonia.Controls;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>How full the piggy bank is, with a present at each checkpoint.</summary>
public sealed partial class PromoCustomProgressBar : UserControl
{
    public PromoCustomProgressBar()
    {
        InitializeComponent();
        Markers.SizeChanged += (_, _) => PlaceMarkers();
    }

    public void SetData(int collected, IReadOnlyList<bool> received, PiggyBankConfigVO config)
    {
        Amount.Text = $"{collected}/{config.totalSize}";
        (Bar.Maximum, Bar.Value) = (config.totalSize, collected);
        Markers.Children.Clear();
        for (var i = 0; i < config.checkpoints.Length; i++)
        {
            // A list shorter than the checkpoints counts as not received.
            Markers.Children.Add(new CheckpointMarker(config.checkpointRewards[i], received.ElementAtOrDefault(i))
            {
                Share = (double)config.checkpoints[i] / config.totalSize,
            });
        }
        PlaceMarkers();
    }

    private void PlaceMarkers()
    {
        // Centres the marker on its share: at a width of 600, a share of 0.25 and a marker 40
        // wide, left is 150 - 20 = 130.
        foreach (var marker in Markers.Children.OfType<CheckpointMarker>())
            Canvas.SetLeft(marker, Markers.Bounds.Width * marker.Share - marker.Width / 2);
    }
}
