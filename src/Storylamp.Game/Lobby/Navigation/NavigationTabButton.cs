using Avalonia.Controls;

namespace Storylamp.Game.Lobby;

/// <summary>One of the ways through the game; checked while the player is there.</summary>
public sealed class NavigationTabButton : RadioButton
{
    protected override Type StyleKeyOverride => typeof(Button);
}
