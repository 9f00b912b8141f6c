/*
 * Wraps one text button, hidden at first, whose visibility and label follow the privacy
 * preference. Refresh reads the preference when the control appears and after each click.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Lets players in California forbid and allow the sale of their data. Stands only where the platform wants it.</summary>
public sealed class CcpaButton : Panel
{
    private readonly Button _button = new() { Classes = { "text", "small" }, IsVisible = false };

    public CcpaButton()
    {
        Children.Add(_button);
        ButtonId.SetId(_button, "ccpa");
        _button.Click += (_, _) => Turn();
        Presence.Watch(this, Refresh, () => { });
    }

    /// <summary>
    /// Looked up at each use; null while there is no facade or no mediator, and then the button
    /// stays hidden.
    /// </summary>
    private ICaliforniaPrivacy? privacy =>
        GameView.GetFacade(this)?.FindQeltControllerMediator()?.californiaPrivacy;

    private void Turn()
    {
        // The label names what a click will do: at Share it offers to forbid the sale, and a click
        // sets NotSharing.
        if (privacy is { } rights)
            rights.Preference = rights.Preference == QeltCCPAPreference.Share ? QeltCCPAPreference.NotSharing : QeltCCPAPreference.Share;
        Refresh();
    }

    private void Refresh()
    {
        _button.IsVisible = privacy?.ShouldShowButton == true;
        _button.Content = privacy?.Preference == QeltCCPAPreference.NotSharing
            ? "Share my information with third-party"
            : "Do not sell my personal information";
    }
}
