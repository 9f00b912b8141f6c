/*
 * Shows the windows around saved progress: the choice between two conflicting states, and the
 * panel for saving progress, signed out, signed in or with a login under way. The scenes build on
 * one another. Conflict and the save-progress scenes start from SettingsScenes.Settings,
 * ConflictAsksBack goes on from Conflict, and the two sign-in scenes go on from SaveProgress.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.LogicalTree;
using Storylamp.Game.Core;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class SyncScenes
{
    public static async Task Conflict(IFacade facade)
    {
        await SettingsScenes.Settings(facade);
        var window = (UIStateConflictMediator)await facade.LoadAndRegisterWindowIfNotPresent<UIStateConflict>(
            "UIStateConflict", UIStateConflictMediator.Name, facade.host.Canvas, isActive: false);
        // Not awaited: the scene returns with the window open, which lets ConflictAsksBack press a
        // button in it afterwards.
        _ = window.ShowConflictResolutionUIAsync(
            State("2026-03-01T18:40:00Z", "Nora", chapter: 3, diamonds: 312, keys: 2, chapters: 23, tickets: "[1,0,2]", passes: "[]", line: "The rope stops moving through his hands."),
            State("2026-02-26T07:05:00Z", "Wilhelmina", chapter: 10, diamonds: 1540, keys: 1, chapters: 17, tickets: "[]", passes: """[{"type":1,"state":2},{"type":3,"state":3},{"type":3,"state":1}]""", otherBook: """{ "chapterNumber": "1", "name": "Berta" }""", line: "At the word Pell the pencil stops. Then he writes it very small, as if to save paper, and looks past you at the sheep for as long as it takes them to look back."),
            isBindConflict: true);
    }

    public static async Task ConflictAsksBack(IFacade facade)
    {
        // Loaded ahead of the conflict, so that the message window is there when the click asks
        // back.
        await MessageWindows.LoadWindow(facade);
        await Conflict(facade);
        facade.host.Canvas.GetLogicalDescendants().OfType<StateUIHolder>().Last().chooseButton.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
    }

    public static async Task SaveProgress(IFacade facade)
    {
        await SettingsScenes.Settings(facade);
        facade.GetSettingsWindowMediator().ShowSaveProgressWindow();
    }

    public static async Task SaveProgressSignedIn(IFacade facade)
    {
        await SettingsScenes.Settings(facade);
        facade.GetGameStateMetadataProxy().proxyData.syncSocialNetworkInfo = new SyncSnInfo { type = SyncSNType.G, id = "wilhelmina.von.der.lampe@harbour.example" };
        // The panel is refreshed after the account was written to the metadata and before the
        // window is shown, so that it appears signed in.
        facade.GetSaveProgressPanelMediator().Refresh();
        facade.GetSettingsWindowMediator().ShowSaveProgressWindow();
    }

    public static async Task SignIn(IFacade facade)
    {
        await SaveProgress(facade);
        // Started on the loop and not awaited, so the scene does not wait for the login to end.
        facade.host.Loop.Start(() => SimulatedPlatform.Create(facade.host).SocialLogins[SyncSNType.G].Login());
    }

    public static async Task SignInAgain(IFacade facade)
    {
        await SaveProgress(facade);
        facade.host.Loop.Start(() => SimulatedPlatform.Create(facade.host).SocialLogins[SyncSNType.G].Login(new() { userId = "ada" }));
    }

    /// <summary>
    /// All values are strings, some of them holding JSON: chapter 3 and heroine Nora give an ml1
    /// that begins { "chapterNumber": "3", "name": "Nora". Its stateJson is JSON inside a JSON
    /// string, hence the escaped quotes. The line is pasted in as it is, so it must hold no quotes
    /// or backslashes.
    /// </summary>
    private static SyncRestLongUserState State(string read, string heroine, int chapter, int diamonds, int keys, int chapters, string tickets, string passes, string line, string otherBook = "{}") => new()
    {
        playerState = new SyncPublicPlayerState
        {
            ["last_read"] = read,
            ["diamonds"] = $"{diamonds}",
            ["keys"] = $"{keys}",
            ["totalChaptersPlayed"] = $"{chapters}",
            ["_ticketsAmount"] = tickets,
            ["bookPasses"] = passes,
            ["ml1"] = $$"""{ "chapterNumber": "{{chapter}}", "name": "{{heroine}}", "stateJson": "{ \"text\": \"Narrator: {{line}}\" }" }""",
            ["ml2"] = otherBook,
        },
    };
}
