using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Gives controls the tweens that move them. Set once at the root, inherited by everything below; so all that moves
/// follows the frame loop, and a test can step it.
/// </summary>
public static class Motion
{
    public static readonly AttachedProperty<Tweener?> TweensProperty =
        AvaloniaProperty.RegisterAttached<StyledElement, Tweener?>("Tweens", typeof(Motion), inherits: true);

    public static void SetTweens(StyledElement element, Tweener? value) => element.SetValue(TweensProperty, value);

    public static Tweener? GetTweens(StyledElement element) => element.GetValue(TweensProperty);

    /// <summary>The tweens of an element that is on a stage.</summary>
    public static Tweener Tweens(this StyledElement element) => GetTweens(element)
        ?? throw new InvalidOperationException($"{element.GetType().Name} is on no stage, so nothing moves it yet.");

    /// <summary>Calls back in every frame in which the control is shown.</summary>
    public static void EachFrame(this Control control, Action<FrameLoop> update)
    {
        FrameLoop? loop = null;
        Presence.Watch(control, Begin, End);

        void Begin()
        {
            loop = GetTweens(control)?.Loop;
            if (loop != null)
                loop.Updating += Update;
        }

        void End()
        {
            if (loop != null)
                loop.Updating -= Update;
        }

        void Update() => update(loop!);
    }
}
