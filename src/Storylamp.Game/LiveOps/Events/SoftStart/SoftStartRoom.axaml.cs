/*
 * Only loads its markup and adds no behaviour of its own.
 */
using Avalonia.Controls;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Where Glim lives.</summary>
public sealed partial class SoftStartRoom : UserControl
{
    public SoftStartRoom() => InitializeComponent();
}
