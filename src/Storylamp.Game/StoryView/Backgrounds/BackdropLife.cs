using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>What moves in a place by itself: parts of its picture, and particles. The camera of the place sees them.</summary>
public sealed class BackdropLife : Canvas
{
    private readonly BackdropView _backdrop;
    private readonly Canvas _scene = new() { RenderTransformOrigin = RelativePoint.TopLeft };

    public BackdropLife(BackdropView backdrop)
    {
        _backdrop = backdrop;
        Children.Add(_scene);
        this.EachFrame(Follow);
    }

    /// <summary>Gets pictures ready that are to be seen soon.</summary>
    public static void Prepare(IEnumerable<BackgroundSprite> parts, FrameLoop loop)
    {
        foreach (var picture in parts.Select(part => part.sprite!).Where(picture => !picture.IsDecoded))
        {
            loop.Start(() => loop.Outside(() =>
            {
                picture.Decode();
                return Task.CompletedTask;
            }));
        }
    }

    public void Show(IReadOnlyList<BackgroundSprite> parts, IEnumerable<BackgroundParticles> particles)
    {
        foreach (var last in _scene.Children.OfType<MovingPicture>().Select(part => part.Picture).Except(parts.Select(part => part.sprite)))
            last?.Pack();
        _scene.Children.Clear();
        _scene.Children.AddRange(parts.Select(sprite => Put(new MovingPicture(sprite), sprite.place, 1)));
        _scene.Children.AddRange(particles.Select(some => Put(new Particles { Classes = { some.kind, some.isBehind ? "far" : "near" } }, some.place, some.scale)));
    }

    private static Control Put(Control control, Placement place, double scale)
    {
        SetLeft(control, place.x);
        SetTop(control, place.y);
        (control.Width, control.Height) = (place.width / scale, place.height / scale);
        (control.RenderTransformOrigin, control.RenderTransform) = (RelativePoint.TopLeft, new ScaleTransform(scale, scale));
        return control;
    }

    private void Follow(FrameLoop loop)
    {
        if (_scene.Children.Count == 0 || _backdrop.Picture is not { } picture)
            return;
        foreach (var particles in _scene.Children.OfType<Particles>().Where(particles => !particles.IsPlaying && particles.Bounds.Width > 0))
        {
            particles.Play();
            // Dust and smoke take their time, and would otherwise first be seen when the line has been read.
            particles.Burst((int)Math.Round(particles.PerSecond * particles.Lifetime / 2));
        }
        var camera = _backdrop.CameraOn(picture.Size);
        if (_scene.RenderTransform?.Value != camera)
            _scene.RenderTransform = new MatrixTransform(camera);
    }
}
