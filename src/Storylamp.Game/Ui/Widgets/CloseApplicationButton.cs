using Avalonia.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Ends the game.</summary>
public sealed class CloseApplicationButton : Button
{
    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnClick()
    {
        base.OnClick();
        GameView.GetFacade(this)?.SendNotification(ApplicationEvents.CloseApplication);
    }
}
