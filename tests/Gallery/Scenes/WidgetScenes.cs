/*
 * Shows single widgets outside the windows they normally serve. Small and Carousel return a
 * control for the caller to place; the other scenes add theirs to the canvas's uiRoot and then
 * drive it by drags, fades or a notification. Where they wait on the frame loop, it is to let
 * layout happen or to time the effect for the picture. Both tooltip scenes run through Explain and
 * differ in the tooltip's side and the button's place.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class WidgetScenes
{
    public static Control Small(IFacade facade) => new WidgetsPage();

    public static Control Carousel(IFacade facade)
    {
        var carousel = new Engine.Controls.Carousel { Height = 640, Margin = new Thickness(48) };
        foreach (var (title, color) in new[] { ("First", "#7450E8"), ("Second", "#C0567A"), ("Third", "#3D7F8C") })
        {
            var caption = new TextBlock { Text = title, Classes = { "display", "center" }, VerticalAlignment = VerticalAlignment.Center };
            var panel = new Border { Classes = { "card" }, Background = new SolidColorBrush(Color.Parse(color)), Child = caption };
            // The current count as index appends the panel, so the carousel keeps the order of the
            // array.
            carousel.Add(panel, carousel.PanelsCount);
        }
        // The middle one of three panels, which has a neighbour on either side; instant leaves no
        // slide for the picture to catch.
        carousel.MoveToPanel(1, instant: true);
        return carousel;
    }

    /// <summary>A card above its reward, with a first scratch across it.</summary>
    public static async Task Scratch(IFacade facade)
    {
        var reward = new TextBlock { Text = "+50", Classes = { "display", "amber", "center" }, VerticalAlignment = VerticalAlignment.Center };
        var card = new ScratchSurface { Cover = new LinearGradientBrush
        {
            EndPoint = RelativePoint.BottomRight,
            GradientStops = { new GradientStop(Color.Parse("#FFDB8F"), 0), new GradientStop(Color.Parse("#C98A35"), 1) },
        } };
        // The card comes after the reward among the children and is therefore drawn over it.
        facade.host.Canvas.uiRoot.Children.Add(new Panel { Width = 600, Height = 450, Children = { reward, card } });
        // The card needs a layout pass before it can be scratched. The points that follow,
        // (120,160), (420,260) and (260,330), all lie within 600 by 450 and make one stroke with a
        // bend.
        await facade.host.Loop.Frames(3);
        IDraggable finger = card;
        finger.BeginDrag(new Point(120, 160));
        finger.Drag(default, new Point(420, 260));
        finger.Drag(default, new Point(260, 330));
        finger.EndDrag(default);
    }

    public static async Task TooltipBelow(IFacade facade) => await Explain(facade, TooltipLayout.Down, HorizontalAlignment.Left);

    public static async Task TooltipAbove(IFacade facade) => await Explain(facade, TooltipLayout.Up, HorizontalAlignment.Center);

    public static async Task Notification(IFacade facade)
    {
        // It is gone again after three seconds, and the picture is taken later.
        await facade.host.Loop.Seconds(2);
        // Shooter's 240 frames are 4 seconds at 60 a second: a panel shown at once would be gone
        // after 3, while one shown after 2 stays until 5.
        var panel = new AnimatedNotificationPanel();
        facade.host.Canvas.uiRoot.Children.Add(panel);
        panel.FadeIn("Your progress is saved.");
    }

    public static void Error(IFacade facade)
    {
        var panel = new ErrorPanel { VerticalAlignment = VerticalAlignment.Center, Margin = new Thickness(48) };
        facade.host.Canvas.uiRoot.Children.Add(panel);
        panel.FadeIn("No connection", "The purchase was not made. Nothing was charged.");
    }

    /// <summary>
    /// The order matters: the button is on the canvas before it becomes the tooltip's target, and
    /// the tooltip's mediator is registered before the notification that it has to receive.
    /// </summary>
    private static async Task Explain(IFacade facade, TooltipLayout layout, HorizontalAlignment place)
    {
        var button = new Button
        {
            Classes = { "round" },
            Content = new PathIcon { Data = (Geometry)Application.Current!.FindResource("InfoIcon")! },
            HorizontalAlignment = place,
            Margin = new Thickness(48),
        };
        facade.host.Canvas.uiRoot.Children.Add(button);
        await facade.LoadAndRegisterWindowIfNotPresent<TextTooltipPanel>(
            "UITooltipText", TextTooltipPanelMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        facade.SendNotification(TextTooltipPanelMediator.ShowTextPopupTooltip,
            new TextTooltipVO("Book pass", "Read this book for an hour without spending keys.") { target = button, layout = layout });
    }
}
