/*
 * Loads two shared message windows under the canvas, inactive, and hands their mediators back
 * typed, so a scene can have them ready before something asks for a message.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

/// <summary>Loads the shared message windows as the game does at its start.</summary>
public static class MessageWindows
{
    public static async Task<CommonMessagePanelMediator> LoadPanel(IFacade facade) =>
        (CommonMessagePanelMediator)await facade.LoadAndRegisterWindowIfNotPresent<CommonMessagePanel>(
            "UICommonMessagePanel", CommonMessagePanelMediator.Name, facade.host.Canvas, isActive: false);

    /// <summary>
    /// The registered mediator comes back under a general type, so the cast throws if another kind
    /// of mediator holds this name.
    /// </summary>
    public static async Task<CustomMessageWindowMediator> LoadWindow(IFacade facade) =>
        (CustomMessageWindowMediator)await facade.LoadAndRegisterWindowIfNotPresent<CustomMessageWindow>(
            "UICustomMessagePanel", CustomMessageWindowMediator.Name, facade.host.Canvas, isActive: false);
}
