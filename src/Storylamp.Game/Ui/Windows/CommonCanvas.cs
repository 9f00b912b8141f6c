using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

/// <summary>
/// All that the player sees. Windows stand under <see cref="uiRoot"/>, which keeps to the safe area; the few that must
/// lie above every window stand directly on the canvas.
/// </summary>
public sealed class CommonCanvas : Panel
{
    private readonly WindowKeyboard _keyboard;

    public CommonCanvas(Tweener tweens)
    {
        Motion.SetTweens(this, tweens);
        ClipToBounds = true;
        Children.Add(uiRoot);
        _keyboard = new WindowKeyboard(this);
    }

    /// <summary>Whether a tap is for what lies in front now, and not for what lay there a moment ago.</summary>
    public bool TakesTaps => _keyboard.TakesTaps;

    public Panel uiRoot { get; } = new();

    /// <summary>A window has opened. Only after it was drawn would a tap reach it.</summary>
    internal void OnOpened(Control window) => _keyboard.OnOpened(window);
}
