using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Pictures;

namespace Storylamp.Game.StoryView;

/// <summary>
/// What stands nearer than the people of a place, such as the side of their boat. It lies over them, is seen by the camera of
/// the place, and goes dark with it.
/// </summary>
public sealed class BackdropFront : Control
{
    private readonly BackdropView _backdrop;
    private readonly PictureGroup _group = new();
    private (PlacedPicture? Picture, double Darkness) _seen;

    public BackdropFront(BackdropView backdrop)
    {
        _backdrop = backdrop;
        ClipToBounds = true;
        IsHitTestVisible = false;
        this.EachFrame(Follow);
    }

    public override void Render(DrawingContext context)
    {
        var light = (byte)Math.Round(255 * (1 - _seen.Darkness));
        if (_seen.Picture is { } picture && light > 0)
            _group.Draw(context, [picture], Color.FromRgb(light, light, light));
    }

    private void Follow(FrameLoop loop)
    {
        if (_backdrop.IsHeld)
            return;
        var seen = (_backdrop.PlaceFront(() => { }), _backdrop.SeenDarkness);
        if (seen == _seen)
            return;
        _seen = seen;
        InvalidateVisual();
    }
}
