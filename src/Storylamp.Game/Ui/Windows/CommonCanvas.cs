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
    public CommonCanvas(Tweener tweens)
    {
        Motion.SetTweens(this, tweens);
        ClipToBounds = true;
        Children.Add(uiRoot);
        _ = new WindowKeyboard(this);
    }

    public Panel uiRoot { get; } = new();
}
