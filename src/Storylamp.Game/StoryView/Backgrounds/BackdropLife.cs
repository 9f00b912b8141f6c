using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>What moves in a place by itself: parts of its picture, and particles. The camera of the place sees them.</summary>
public sealed class BackdropLife : Canvas
{
    /// <summary>The last place is still seen for as long, as it goes.</summary>
    private const double SecondsKept = 2;

    private readonly BackdropView _backdrop;

    /// <summary>When each part of a place was first seen: its lights go on turning while one looks elsewhere.</summary>
    private readonly Dictionary<BackgroundSprite, double> _begun = [];

    private readonly Canvas _scene = new() { RenderTransformOrigin = RelativePoint.TopLeft };

    private IEnumerable<MovingPicture> Moving => _scene.Children.OfType<MovingPicture>();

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
        List<Sprite?> last = [.. Moving.Select(part => part.Picture)];
        if (last.Count > 0)
            _backdrop.Tweens().Call(SecondsKept, () => last.Except(Moving.Select(part => part.Picture)).ToList().ForEach(picture => picture?.Pack()));
        _scene.Children.Clear();
        var now = _backdrop.Tweens().Loop.Time;
        foreach (var sprite in parts)
        {
            _begun.TryAdd(sprite, now);
            _scene.Children.Add(Put(new MovingPicture(sprite, now - _begun[sprite]), sprite.place, 1));
        }
        _scene.Children.AddRange(particles.Select(some => Put(new Particles { Classes = { some.kind, some.isBehind ? "far" : "near" } }, some.place, some.scale)));
    }

    /// <summary>Draws what moves in the place from now on as it is at this moment.</summary>
    public Action<DrawingContext> Stop()
    {
        var camera = _scene.RenderTransform?.Value ?? Matrix.Identity;
        List<Action<DrawingContext>> parts = [.. Moving.Select(part => part.Stop())];
        return context =>
        {
            using (context.PushTransform(camera))
                parts.ForEach(part => part(context));
        };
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
