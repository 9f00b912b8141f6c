using Avalonia.Controls;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What lies before the card in the envelope.</summary>
public sealed partial class NesEnvelopeFront : UserControl
{
    public NesEnvelopeFront() => InitializeComponent();
}
