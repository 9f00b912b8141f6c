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

    public MovingPicture(BackgroundSprite sprite)
    {
        _sprite = sprite;
        _skeleton = new Skeleton(sprite.movement);
        _skeleton.Play(sprite.movement.animations[0].name);
        this.EachFrame(Move);
    }

    public Sprite? Picture => _sprite.sprite;

    private string Slot => _sprite.movement.slots[0].name;

    public override void Render(DrawingContext context)
    {
        if (_sprite.sprite is not { } sprite)
            return;
        _drawn = _skeleton.MatrixOf(Slot);
        // The skeleton moves on the place's whole picture, of which this control is a part.
        var place = _sprite.place;
        using (context.PushTransform(Matrix.CreateTranslation(place.x, place.y)
            * _drawn
            * Matrix.CreateTranslation(-place.x, -place.y)))
        {
            context.DrawImage(sprite, new Rect(Bounds.Size));
        }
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
