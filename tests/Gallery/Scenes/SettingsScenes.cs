/*
 * Opens the settings over a filled lobby and goes on from there to their pages. Settings does the
 * groundwork and the other scenes call it first, then press buttons by id through Tap. Tap passes
 * silently over a button that is not there, so a scene has to wait until its page is laid out. For
 * the player's data, RegisterRecords also fills the facade with the records that are still
 * missing.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Storylamp.Game.Core;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class SettingsScenes
{
    public static async Task Settings(IFacade facade)
    {
        // The navigation bar and the metadata proxy used below are not registered in this method,
        // so the shelf has to come first.
        await LobbyScenes.Shelf(facade);
        facade.RegisterProxy(new ConsentController(facade, SimulatedPlatform.Create(facade.host).Consent));
        if (!facade.HasProxy(CurrentGameStateProxy.Name))
            facade.RegisterProxy(new CurrentGameStateProxy(facade));
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        // A fixed id keeps whatever is derived from it the same from run to run.
        facade.GetGameStateMetadataProxy().proxyData.userId = "4f6c2f1e-8a52-4d0b-9c57-2b9f3a1d7e60";
        await facade.LoadAndRegisterWindowIfNotPresent<SettingsWindow>(
            "UISettings", SettingsWindowMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        // The window is registered inactive, and it is the change of tab that brings it up.
        facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Settings);
        // The rows are there after the first layout.
        await facade.host.Loop.Frames(2);
    }

    public static async Task SettingsLanguage(IFacade facade)
    {
        await Settings(facade);
        Tap(facade, "settings/language");
    }

    public static async Task SettingsHelp(IFacade facade)
    {
        await Settings(facade);
        Tap(facade, "settings/help");
    }

    public static async Task SettingsSupportCode(IFacade facade)
    {
        await Settings(facade);
        Tap(facade, "settings/help");
        // The code button belongs to the help page. Pressed too early it would not be found, and
        // the scene would stop at the help page without an error.
        await facade.host.Loop.Seconds(1);
        Tap(facade, "settings/helpPage/code");
    }

    public static async Task SettingsMyData(IFacade facade)
    {
        await Settings(facade);
        // The records must be there before the page that lists them is opened.
        RegisterRecords(facade);
        Tap(facade, "settings/myData");
    }

    public static async Task SettingsGoodbye(IFacade facade)
    {
        await Settings(facade);
        facade.GetSettingsWindowMediator().ShowProfileDeletedQuitWindow();
    }

    /// <summary>Nothing happens where there is no such button, as in a language that cannot be changed.</summary>
    internal static void Tap(IFacade facade, string button) =>
        facade.host.Buttons.GetButtonById(button)?.control.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));

    /// <summary>The records that the scene has not needed so far, so that the player can see all of theirs.</summary>
    private static void RegisterRecords(IFacade facade)
    {
        var records = typeof(GameStateProxy).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(IStorageFileProxy)));
        // Only a record with a public constructor that takes just a facade can be made here;
        // others are passed over.
        foreach (var type in records.Where(type => type.GetConstructor([typeof(IFacade)]) != null))
        {
            // The name can be read only from an instance, so one is made first. If the name is
            // taken, the new one is dropped and the registered record keeps its data.
            var proxy = (IProxy)Activator.CreateInstance(type, facade)!;
            if (!facade.HasProxy(proxy.proxyName))
                facade.RegisterProxy(proxy);
        }
        // Comes after the loop, so that the records are in the facade when it is made.
        facade.RegisterProxy(new GameStateProxy(facade));
    }
}
