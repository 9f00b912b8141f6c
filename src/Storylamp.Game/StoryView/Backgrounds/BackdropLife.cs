using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>
/// What moves in a place: additional pictures and particles. It lies over the backdrop, is seen by the same camera, and
/// goes dark with it.
/// </summary>
public sealed class BackdropLife : Canvas
{
    private readonly BackdropView _backdrop;
    private readonly Canvas _scene = new() { RenderTransformOrigin = RelativePoint.TopLeft };

    public BackdropLife(BackdropView backdrop)
    {
        _backdrop = backdrop;
        IsHitTestVisible = false;
        ClipToBounds = true;
        Children.Add(_scene);
        this.EachFrame(Follow);
    }

    public void Show(BackgroundView view)
    {
        _scene.Children.Clear();
        _scene.Children.AddRange(view.additionalSprites.Select(sprite => Put(new MovingPicture(sprite), sprite.place)));
        _scene.Children.AddRange(view.particles.Select(some => Put(new Particles { Classes = { some.kind } }, some.place)));
    }

    public void StartParticles()
    {
        foreach (var particles in _scene.Children.OfType<Particles>().Where(particles => !particles.IsPlaying))
        {
            particles.Play();
            // Dust and smoke take their time, and would otherwise first be seen when the line has been read.
            particles.Burst((int)Math.Round(particles.PerSecond * particles.Lifetime / 2));
        }
    }

    public void StopParticles() => _scene.Children.OfType<Particles>().ToList().ForEach(particles => particles.Stop());

    private static Control Put(Control control, Placement place)
    {
        SetLeft(control, place.x);
        SetTop(control, place.y);
        (control.Width, control.Height) = (place.width, place.height);
        return control;
    }

    private void Follow(FrameLoop loop)
    {
        if (_scene.Children.Count == 0 || _backdrop.Picture is not { } picture)
            return;
        Opacity = (1 - _backdrop.SeenDarkness) * _backdrop.Arrived;
        var camera = _backdrop.CameraOn(picture.Size);
        if (_scene.RenderTransform?.Value != camera)
            _scene.RenderTransform = new MatrixTransform(camera);
    }
}
