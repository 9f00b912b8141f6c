using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Lies behind everything else that can be tapped. A tap lets the story go on, except in the outer tenths of the stage: there
/// it only brings the menus.
/// </summary>
public sealed class EmptyTapZone : Border
{
    /// <summary>Sent for each tap; the body tells whether it fell on an outer tenth.</summary>
    public const string OnActuallyTappedOnScreen = "OnActuallyTappedOnScreen";

    private const double Band = 0.1;

    public EmptyTapZone()
    {
        Background = Brushes.Transparent;
        this.WhenTapped(e => Tap(this, e.GetPosition(GameView.GetFacade(this)!.host.Canvas).Y));
    }

    /// <summary>Reads on, as a tap in the middle does.</summary>
    public static void ReadOn(Control view) => Tap(view, Stage.Units.Height / 2);

    /// <summary>As a tap at the upper edge does.</summary>
    public static void BringMenus(Control view) => Tap(view, 0);

    private static void Tap(Control view, double y)
    {
        if (GameView.GetFacade(view) is not { } facade)
            return;
        var isInBand = y < Band * Stage.Units.Height || y > (1 - Band) * Stage.Units.Height;
        facade.SendNotification(OnActuallyTappedOnScreen, isInBand);
        if (!isInBand)
            facade.SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory);
    }
}
