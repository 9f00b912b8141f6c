using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>An additional picture of a place, which moves without end.</summary>
public sealed class MovingPicture : Control
{
    /// <summary>Soft light and small waves look the same at half the frames, and cost half as much.</summary>
    private const double SecondsBetweenSteps = 1 / 31.0;

    private readonly BackgroundSprite _sprite;
    private readonly Skeleton _skeleton;
    private Matrix _drawn;
    private double _sinceStep;

    /// <param name="sprite">The picture.</param>
    /// <param name="seconds">How long it has been moving already.</param>
    public MovingPicture(BackgroundSprite sprite, double seconds = 0)
    {
        _sprite = sprite;
        _skeleton = new Skeleton(sprite.movement);
        _skeleton.Play(sprite.movement.animations[0].name);
        _sinceStep = seconds;
        this.EachFrame(Move);
    }

    public Sprite? Picture => _sprite.sprite;

    private string Slot => _sprite.movement.slots[0].name;

    public override void Render(DrawingContext context)
    {
        _drawn = _skeleton.MatrixOf(Slot);
        // The skeleton moves on the place's whole picture, of which this control is a part.
        using (context.PushTransform(Matrix.CreateTranslation(-_sprite.place.x, -_sprite.place.y)))
            Draw(context, _drawn, 1);
    }

    /// <summary>Draws it on the place's whole picture from now on as it is at this moment.</summary>
    public Action<DrawingContext> Stop()
    {
        var (moved, opacity) = (_drawn, Opacity);
        return context => Draw(context, moved, opacity);
    }

    private void Draw(DrawingContext context, Matrix moved, double opacity)
    {
        if (_sprite.sprite is not { } sprite)
            return;
        var place = _sprite.place;
        using (context.PushTransform(moved))
        using (context.PushOpacity(opacity))
            context.DrawImage(sprite, new Rect(place.x, place.y, place.width, place.height));
    }

    private void Move(FrameLoop loop)
    {
        _sinceStep += loop.DeltaTime;
        if (_sinceStep < SecondsBetweenSteps)
            return;
        _skeleton.Update((float)_sinceStep);
        _sinceStep = 0;
        Opacity = _skeleton.AlphaOf(Slot);
        var place = _sprite.place;
        if (_skeleton.HasMoved(Slot, new Rect(place.x, place.y, place.width, place.height), _drawn, 0.25 / Stage.PixelsPerUnit(this)))
            InvalidateVisual();
    }
}
