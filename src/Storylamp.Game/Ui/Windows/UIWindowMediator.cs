namespace Storylamp.Game.Ui;

/// <summary>The behaviour of a window.</summary>
public abstract class UIWindowMediator(string name, IFacade facade) : Mediator(name, facade)
{
    /// <summary>Sent with the mediator as body when a window that fills the screen is shown.</summary>
    public const string OnFullScreenUIWindowShown = "OnFullScreenUIWindowShown";

    /// <summary>Sent with the mediator as body when a window that fills the screen is closed.</summary>
    public const string OnFullScreenUIWindowHidden = "OnFullScreenUIWindowHidden";

    public abstract void Close(Action? onComplete = null);

    /// <summary>Closes a window because the lobby or the chapter under it goes; nothing may follow it.</summary>
    public virtual void Abandon() => Close();

    /// <summary>Hides a window that stays open while another covers it, so that it need not be drawn.</summary>
    public virtual void SetWindowActive(bool active) => Ovrix.LogWarning(
        $"Window {this} doesn't implement SetWindowActive function and cannot be hidden for overlay reduction");

    /// <summary>Whether the back button may close the window at this moment.</summary>
    public virtual bool CanCloseNow() => true;

    /// <summary>Whether the window shows a close button of its own, so that the shared back button is not needed.</summary>
    public virtual bool HasAnotherCloseButton() => false;
}
