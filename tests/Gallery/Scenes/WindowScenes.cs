/*
 * Loads UITomorrowWindow inactive and then shows it through its mediator, which must be a
 * PlaceholderWindowMediator or the cast throws.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class WindowScenes
{
    public static async Task Placeholder(IFacade facade)
    {
        var mediator = await facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            "UITomorrowWindow", "TomorrowWindowMediator", facade.host.Canvas.uiRoot, isActive: false);
        ((PlaceholderWindowMediator)mediator).Show();
    }
}
