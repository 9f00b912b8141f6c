namespace Storylamp.Game.Ui;

/// <summary>A window that opens without being told anything.</summary>
public interface IOpenableWindow
{
    /// <param name="onShown">Called when the window has fully appeared.</param>
    void Show(Action? onShown = null);
}
