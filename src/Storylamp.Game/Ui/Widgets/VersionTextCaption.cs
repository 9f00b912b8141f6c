/*
 * Reads the version in a callback from Presence, because in the constructor the caption has no
 * parent to inherit a facade from.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Shows the game's version.</summary>
public sealed class VersionTextCaption : TextBlock
{
    public VersionTextCaption() =>
        Presence.Watch(this, () => Text = GameView.GetFacade(this)?.host.Device.ApplicationVersion, () => { });

    protected override Type StyleKeyOverride => typeof(TextBlock);
}
