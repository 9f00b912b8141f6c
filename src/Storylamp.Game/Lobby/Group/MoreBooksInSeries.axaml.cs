using Avalonia.Controls;

namespace Storylamp.Game.Lobby;

/// <summary>The books of one series side by side.</summary>
public sealed partial class MoreBooksInSeries : UserControl
{
    public MoreBooksInSeries() => InitializeComponent();
}
