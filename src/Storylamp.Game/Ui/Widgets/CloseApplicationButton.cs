/*
 * Turns a click into the CloseApplication notification, sent through the facade inherited from the
 * canvas; without one, nothing happens.
 */
using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Ends the game.</summary>
public sealed class CloseApplicationButton : Button
{
    public CloseApplicationButton() =>
        Click += (_, _) => GameView.GetFacade(this)?.SendNotification(ApplicationEvents.CloseApplication);

    protected override Type StyleKeyOverride => typeof(Button);
}
