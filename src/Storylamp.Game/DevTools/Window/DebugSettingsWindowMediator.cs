/*
 * Opens and closes the developer's window, setting the loop's time scale to 0 and back to 1.
 * Panels are made at the first opening and kept for later ones.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>Shows the developer's window. The game stands still meanwhile.</summary>
public sealed class DebugSettingsWindowMediator : UIWindowMediator
{
    public const string Name = "DebugSettingsWindowMediator";

    private readonly DebugSettingsWindow _window;

    public DebugSettingsWindowMediator(DebugSettingsWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.closeButton!.Click += (_, _) => Close();
    }

    public void Open()
    {
        if (!_window.hasPanels)
            MakePanels();
        facade.host.Loop.TimeScale = 0;
        _window.IsVisible = true;
        facade.FindCurrentClosableWindowStackProxy()?.AddWindowToStack(this);
    }

    /// <summary>
    /// Callers such as DebugPanel.InGame act right after this, so time must already run and the
    /// window be hidden when it returns.
    /// </summary>
    public override void Close(Action? onComplete = null)
    {
        facade.FindCurrentClosableWindowStackProxy()?.RemoveWindowFromStack(this);
        facade.host.Loop.TimeScale = 1;
        _window.IsVisible = false;
        onComplete?.Invoke();
    }

    public override bool HasAnotherCloseButton() => true;

    /// <summary>
    /// Changes visibility alone; the time scale and the window stack stay as they are.
    /// </summary>
    public override void SetWindowActive(bool active) => _window.IsVisible = active;

    private void MakePanels()
    {
        // Ordinal order compares character codes, so "Store" stands before "Subscription" in any
        // culture.
        foreach (var panel in FoundParts.MakeDebugPanels(facade).OrderBy(panel => panel.title, StringComparer.Ordinal))
            _window.Add(panel);
    }
}
