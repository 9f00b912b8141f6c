/*
 * Shows the message panel, the question window and the blocker with typical texts. The short forms
 * load their window through MessageWindows and call one method on the mediator it returns; keys
 * beginning with # are looked up as translations, while Long passes its text directly.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class MessageScenes
{
    public static async Task Short(IFacade facade) =>
        (await MessageWindows.LoadPanel(facade)).ShowMessageFromKey("#no_ads", isCloseButtonActive: true);

    public static async Task WithTitle(IFacade facade) =>
        (await MessageWindows.LoadPanel(facade)).ShowMessageWithTitleFromKey("#change_language_available_message", true, "#warning");

    /// <summary>
    /// Repeats one sentence 40 times, to see how the panel copes with more text than a usual
    /// message has.
    /// </summary>
    public static async Task Long(IFacade facade) => (await MessageWindows.LoadPanel(facade)).ShowMessageWithTitle(
        string.Join(' ', Enumerable.Repeat("The ferry has stopped for the winter, and the stories wait with it.", 40)), "A long notice", true);

    public static async Task DiskIsFull(IFacade facade) =>
        (await MessageWindows.LoadPanel(facade)).ShowMessageWithTitleFromKey("#saving_failed", true, "#warning");

    /// <summary>
    /// Has no close button, unlike Short, as a player can't dismiss a wait.
    /// </summary>
    public static async Task Waiting(IFacade facade) =>
        (await MessageWindows.LoadPanel(facade)).ShowMessageFromKey("#loading", isCloseButtonActive: false);

    public static async Task Question(IFacade facade) => (await MessageWindows.LoadWindow(facade)).ShowLocalizedMessage(
        "#change_language_warning_message", "#button_ok", canCloseAsNegative: true);

    /// <summary>
    /// The callback ignores its argument, so answering the error starts nothing.
    /// </summary>
    public static async Task ErrorWithDetails(IFacade facade) => (await MessageWindows.LoadWindow(facade)).ShowLoadingError(
        "#server_connection_issues_message", _ => { });

    public static async Task Blocker(IFacade facade)
    {
        // The question is shown first so that there is something beneath the blocker.
        await Question(facade);
        // The blocker's parent is the canvas itself and not its uiRoot, where other windows are
        // placed. It is loaded inactive and needs the Show below to appear.
        var blocker = await facade.LoadAndRegisterWindowIfNotPresent<UIBlocker>(
            "UIBlocker", UIBlockerMediator.Name, facade.host.Canvas, isActive: false);
        ((UIBlockerMediator)blocker).Show();
    }
}
