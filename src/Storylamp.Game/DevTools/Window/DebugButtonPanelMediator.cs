/*
 * Links the floating button to the developer's window. It overrides Close to do nothing, so a call
 * to close leaves the button in place and does not run onComplete.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

public sealed class DebugButtonPanelMediator : UIWindowMediator
{
    public const string Name = "DebugButtonPanelMediator";

    public DebugButtonPanelMediator(DebugButtonPanel window, IFacade facade)
        : base(Name, facade)
    {
        window.DebugButton.Click += (_, _) => Open();
    }

    public void Open() => facade.GetDebugSettingsWindowMediator().Open();

    /// <summary>The button is always there.</summary>
    public override void Close(Action? onComplete = null)
    {
    }
}
