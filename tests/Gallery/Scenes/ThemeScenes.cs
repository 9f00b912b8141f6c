/*
 * Shows the theme's pages, each as a new control for the caller to place. Focus does more than
 * create its page: once that is attached, it adds the focus ring of every button by hand.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.VisualTree;
using Storylamp.Game.Core;

namespace Storylamp.Gallery.Scenes;

public static class ThemeScenes
{
    public static Control Buttons(IFacade facade) => new ButtonsPage();

    /// <summary>The ring around what has the keyboard, on every kind of ground.</summary>
    public static Control Focus(IFacade facade)
    {
        var page = new ButtonsPage();
        page.AttachedToVisualTree += (_, _) => facade.host.Loop.Start(async () =>
        {
            // Gives the page time to apply its templates, so that the buttons are in the visual
            // tree when they are looked up.
            await facade.host.Loop.Seconds(0.2);
            var layer = AdornerLayer.GetAdornerLayer(page)!;
            foreach (var button in page.GetVisualDescendants().OfType<Button>())
            {
                var ring = button.FocusAdorner!.Build();
                // Tied to its button, the ring is placed over it without keyboard focus, which
                // just one button could have at a time.
                AdornerLayer.SetAdornedElement(ring, button);
                layer.Children.Add(ring);
            }
        });
        return page;
    }

    public static Control Type(IFacade facade) => new TypePage();

    public static Control Surfaces(IFacade facade) => new SurfacesPage();

    public static Control Inputs(IFacade facade) => new InputsPage();
}
