using Avalonia.Controls;
using Avalonia.Input;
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
        Tapped += OnTapped;
    }

    private void OnTapped(object? sender, TappedEventArgs e)
    {
        if (GameView.GetFacade(this) is not { } facade)
            return;
        var y = e.GetPosition(facade.host.Canvas).Y;
        var isInBand = y < Band * Stage.Units.Height || y > (1 - Band) * Stage.Units.Height;
        facade.SendNotification(OnActuallyTappedOnScreen, isInBand);
        if (!isInBand)
            facade.SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory);
    }
}
