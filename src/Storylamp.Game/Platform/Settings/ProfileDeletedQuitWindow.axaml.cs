using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The last word after the player's data was deleted: from here the game can only be closed.</summary>
public sealed partial class ProfileDeletedQuitWindow : UserControl
{
    public ProfileDeletedQuitWindow() => InitializeComponent();

    public CommonClosableWindow uiPanel => UiPanel;
}
