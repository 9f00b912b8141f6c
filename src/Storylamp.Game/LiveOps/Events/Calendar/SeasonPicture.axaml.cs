using Avalonia.Controls;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Hills under an evening sky, as they are in a season; snow, petals, fireflies or leaves are in the air.</summary>
public sealed partial class SeasonPicture : UserControl
{
    public SeasonPicture()
    {
        InitializeComponent();
        Presence.Watch(this, Falling.Play, Falling.Stop);
    }

    /// <param name="look">One of the looks of the calendar.</param>
    public void Show(CalendarLook look)
    {
        Scenery.Classes.Add(look.Name);
        Falling.Classes.Add(look.Name);
    }
}
