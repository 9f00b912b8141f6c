/*
 * Shows the wheel of fortune in its own window, before and after a spin, and in the shop. Prepare
 * lays the common ground in a fixed order: a scripted server, the shop economy with the wheel's
 * configuration, the activated wheel, and last the windows. The scenes then change the wheel's
 * state or press its button.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Engine.Records;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class WheelScenes
{
    public static async Task Wheel(IFacade facade)
    {
        await Prepare(facade);
        facade.SendNotification(WheelOfFortuneProxy.ShowWheelOfFortuneWindow);
    }

    /// <summary>The free spin was made, and more can be bought.</summary>
    public static async Task PaidWheel(IFacade facade)
    {
        await Prepare(facade);
        // Spun through the proxy before the window opens, so the window starts with the free spin
        // already used.
        facade.GetWheelOfFortuneProxy().SpinTheFreeWheelOfFortune();
        facade.SendNotification(WheelOfFortuneProxy.ShowWheelOfFortuneWindow);
    }

    public static async Task WheelPrize(IFacade facade)
    {
        await Wheel(facade);
        await facade.host.Loop.Seconds(0.5);
        var wheel = facade.GetUIWheelOfFortuneWindowMediator().Window.FreeWheel;
        wheel.GetVisualDescendants().OfType<Button>().Single().RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        // Leaves time for the wheel to turn and the prize to appear. At 60 frames a second the two
        // waits take 690 frames, more than the 240 that Shooter always steps but within its limit
        // of 900.
        await facade.host.Loop.Seconds(11);
    }

    public static async Task WheelInShop(IFacade facade)
    {
        await Prepare(facade);
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
    }

    private static async Task Prepare(IFacade facade)
    {
        ConnectServer(facade);
        await PreparedEconomy.RegisterShop(
            facade, (WheelOfFortuneProxy.ConfigKey, LaunchParametersScreenConfig.GetValue(WheelOfFortuneProxy.ConfigKey, "Enabled")));
        // Set before TryActivate, so that activation meets a player whose first session is already
        // noted.
        facade.GetWheelOfFortuneProxy().proxyData.firstSession = "earlier";
        facade.GetWheelOfFortuneProxy().TryActivate();
        await new WheelInLobby(facade).LoadWindows();
    }

    /// <summary>Nothing is spun without a server that answers.</summary>
    private static void ConnectServer(IFacade facade)
    {
        // Every request gets this same record with status 200, whatever its address.
        var answer = RecordJson.Write(new ConfigServerData
        {
            timestamp = 1, bundleApiServer = "-", bundleCloudRoot = "-", promoApiServer = "-", syncApiServer = "-", broApiServer = "-", pmtApiServer = "-",
        });
        var servers = new VelvetineNetworkConfiguration(new Uri("http://gallery"));
        facade.RegisterProxy(new NetworkClientWrapper(facade, servers, new ScriptedNetwork(facade.host.Loop) { Answer = _ => (200, answer) }));
        facade.RegisterProxy(new ConfigServerDataProxy(facade, servers));
    }
}
