/*
 * Copies log lines and button clicks into the crash reporter's log between Begin and End, and
 * passes clicks on as notifications.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>Lets crash reports tell what went before: the lines of the log, and the buttons that were pressed.</summary>
internal sealed class SupportTrail(IFacade facade)
{
    public void Begin()
    {
        Ovrix.logMessageReceived += OnOvrixLogMessageReceived;
        facade.host.Buttons.onButtonClick += OnButtonClick;
    }

    /// <summary>
    /// May run without Begin, as when making the parts fails early: removing a handler that was not
    /// added does nothing.
    /// </summary>
    public void End()
    {
        Ovrix.logMessageReceived -= OnOvrixLogMessageReceived;
        facade.host.Buttons.onButtonClick -= OnButtonClick;
    }

    private void OnOvrixLogMessageReceived(LogType type, object? message, string channel) =>
        facade.host.Crash.Log($"[{type}] ({channel}) {message}");

    private void OnButtonClick(ButtonId button)
    {
        var id = button.GetButtonId();
        facade.host.Crash.Log("Button click: " + id);
        // The flag holds back only the notification; the click is in the crash log either way.
        if (!button.ignoreAnalytics)
            facade.SendNotification(ApplicationEvents.ButtonClick, id);
    }
}
