using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>An additional picture of a place, which moves without end.</summary>
public sealed class MovingPicture : Control
{
    private readonly BackgroundSprite _sprite;
    private readonly Skeleton _skeleton;

    public MovingPicture(BackgroundSprite sprite)
    {
        _sprite = sprite;
        _skeleton = new Skeleton(sprite.movement);
        _skeleton.Play(sprite.movement.animations[0].name);
        this.EachFrame(Move);
    }

    public override void Render(DrawingContext context)
    {
        if (_sprite.sprite is not { } sprite)
            return;
        // The skeleton moves on the place's whole picture, of which this control is a part.
        var place = _sprite.place;
        using (context.PushTransform(Matrix.CreateTranslation(place.x, place.y)
            * _skeleton.MatrixOf(_sprite.movement.slots[0].name)
            * Matrix.CreateTranslation(-place.x, -place.y)))
        {
            context.DrawImage(sprite, new Rect(Bounds.Size));
        }
    }

    private void Move(FrameLoop loop)
    {
        _skeleton.Update((float)loop.DeltaTime);
        InvalidateVisual();
    }
}
