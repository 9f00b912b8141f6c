using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

public static class Glow
{
    private const string Mark = "glowing";
    private const double FadeTime = 2;

    /// <summary>Lets a light come and go until it is told to stop; at first it cannot be seen.</summary>
    public static void SetGlowing(this Control light, bool isGlowing)
    {
        if (light.Classes.Contains(Mark) == isGlowing)
            return;
        light.Classes.Set(Mark, isGlowing);
        light.Opacity = 0;
        light.Tweens().Kill(light);
        if (isGlowing)
            light.Tweens().FadeTo(light, 1, FadeTime).Yoyo(-1);
    }
}
