using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>The foot of a loading window: a tip, the bar and its percentage.</summary>
public sealed partial class LoadingBar : UserControl
{
    public LoadingBar() => InitializeComponent();
}
