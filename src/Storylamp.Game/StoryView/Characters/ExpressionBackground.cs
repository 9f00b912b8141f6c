/*
 * Lights a soft glow in the colour of a feeling, with one ellipse for each, made when first needed
 * and then found again by its tag. A change fades the old light out while the new one fades in, so
 * several can be seen at once though only one is current. Cut brings running fades to their end.
 */
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Media;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.StoryView;

/// <summary>A light behind somebody's head in the colour of what they feel.</summary>
public sealed class ExpressionBackground : Panel
{
    private static readonly Dictionary<string, Color> Colors = new()
    {
        ["happy"] = Color.Parse("#FFC966"),
        ["sad"] = Color.Parse("#5E8BFF"),
        ["angry"] = Color.Parse("#FF5A4D"),
        ["surprised"] = Color.Parse("#7FE0E8"),
        ["shy"] = Color.Parse("#FF7FA8"),
    };

    private Ellipse? _current;

    public void SetExpression(string expression, bool isTweened)
    {
        // Comes before the lookup, so a feeling without a colour leaves nothing lit. When the same
        // feeling is set again, the second fade replaces this one.
        Fade(_current, 0, isTweened);
        _current = null;
        if (!Colors.TryGetValue(expression, out var color))
            return;
        _current = Children.OfType<Ellipse>().FirstOrDefault(light => Equals(light.Tag, expression)) ?? Add(expression, color);
        Fade(_current, 1, isTweened);
    }

    /// <summary>Is at once as it is about to be.</summary>
    public void Cut()
    {
        foreach (var light in Children)
            this.Tweens().Complete(light);
    }

    private Ellipse Add(string expression, Color color)
    {
        // Begins at opacity 0 for the first fade to rise from. Even at full opacity the centre is
        // faint: 0x44 is 68 of 255, about 27%.
        var light = new Ellipse
        {
            Tag = expression,
            Opacity = 0,
            Fill = new RadialGradientBrush
            {
                GradientStops =
                {
                    new GradientStop(new Color(0x44, color.R, color.G, color.B), 0),
                    new GradientStop(new Color(0x0C, color.R, color.G, color.B), 0.4),
                    new GradientStop(new Color(0, color.R, color.G, color.B), 1),
                },
            },
        };
        KeptPicture.SetIsKept(light, true);
        Children.Add(light);
        return light;
    }

    private void Fade(Ellipse? light, double opacity, bool isTweened)
    {
        if (light == null || Motion.GetTweens(this) is not { } tweens)
            return;
        tweens.Kill(light);
        // A light that fades out must stay visible until its tween completes and hides it.
        light.IsVisible = isTweened || opacity > 0;
        if (!isTweened)
        {
            light.Opacity = opacity;
            return;
        }
        tweens.To(() => light.Opacity, Show, opacity, AnimationSettings.Story.expressionFadeDuration)
            .OnComplete(() => light.IsVisible = opacity > 0).On(light);

        void Show(double value)
        {
            // Steps between may be left out, but the target value is written regardless, so the
            // fade ends exactly there.
            if (value == opacity || SharedFrames.Include(tweens.Loop))
                light.Opacity = value;
        }
    }
}
