using Avalonia;

namespace Storylamp.Engine.Controls;

/// <summary>Something on the stage that follows a finger. All ways and speeds are in stage units.</summary>
public interface IDraggable
{
    /// <summary>Whether there is anything to drag in this direction now.</summary>
    bool CanDrag(bool horizontally);

    /// <param name="at">Where the finger is, from the control's corner.</param>
    void BeginDrag(Point at);

    void Drag(Vector way, Point at);

    /// <param name="velocity">How fast the finger was when it let go, per second.</param>
    void EndDrag(Vector velocity);
}
