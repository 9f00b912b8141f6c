using Avalonia.Controls;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What lies behind the card in the envelope.</summary>
public sealed partial class NesEnvelopeBack : UserControl
{
    public NesEnvelopeBack() => InitializeComponent();
}
