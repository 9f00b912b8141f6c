using Avalonia.Controls;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The autumn night in which the quiz takes place.</summary>
public sealed partial class HalloweenScene : UserControl
{
    public HalloweenScene() => InitializeComponent();
}
