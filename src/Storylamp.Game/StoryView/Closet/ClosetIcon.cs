/*
 * Paints a look from up to seven sprites laid over one another, cropped to the part being changed.
 * Show picks the layers and the crop and asks for a repaint; Render scales the crop to the
 * control's width and mirrors it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>The heroine in a look, seen from near: her face, her hair or her clothes.</summary>
public sealed class ClosetIcon : Control
{
    private IReadOnlyList<(Sprite? Picture, Placement Place)> _layers = [];
    private Rect _seen;

    public void Show(ClosetOption option, CurrentlyChanging part)
    {
        var (face, haircut, outfit) = (option.Phenotype, option.Haircut, option.Outfit);
        // Painted in this order, so later ones cover earlier ones: back hair lies behind the body,
        // front hair over everything. A missing haircut or outfit leaves null pictures, which
        // Render skips.
        _layers =
        [
            (haircut?.closetIconBackSprite, haircut?.backPosition ?? default),
            (face.bodyClosetIconSprite, face.bodyPosition),
            (outfit?.closetIconSprite, outfit?.fullbodyPosition ?? default),
            (face.headClosetIconSprite, face.headPosition),
            (face.neutralFaceClosetIconSprite, face.facePosition),
            (outfit?.closetIconOverlaySprite, outfit?.specialOverlayPosition ?? default),
            (haircut?.closetIconSprite, haircut?.fullbodyPosition ?? default),
        ];
        // All three crops are 4 wide to 5 high. Render scales by width alone, so a control of
        // another shape cuts off the bottom or shows more below.
        _seen = part switch
        {
            CurrentlyChanging.Phenotype => new Rect(290, 150, 320, 400),
            CurrentlyChanging.Haircut => new Rect(210, 70, 480, 600),
            _ => new Rect(30, 440, 840, 1050),
        };
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        // For the face the crop runs from x 290 to 610: 610 moves to 0 and lands on the left edge,
        // 290 moves to -320 and the negative scale puts it on the right edge.
        var scale = Bounds.Width / _seen.Width;
        using var clip = context.PushClip(new Rect(Bounds.Size));
        // As in the story, she looks to the right.
        using var transform = context.PushTransform(
            Matrix.CreateTranslation(-_seen.Right, -_seen.Y) * Matrix.CreateScale(-scale, scale));
        foreach (var (picture, place) in _layers)
        {
            if (picture != null)
                context.DrawImage(picture, new Rect(place.x, place.y, place.width, place.height));
        }
    }
}
