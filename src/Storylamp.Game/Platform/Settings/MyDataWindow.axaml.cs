using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The page with what the game keeps about the player, and the way to have it deleted.</summary>
public sealed partial class MyDataWindow : UserControl
{
    public MyDataWindow() => InitializeComponent();

    public CommonClosableWindow uiPanel => UiPanel;

    public Button deleteButton => DeleteRow;
}
