/*
 * Builds the developer's proxies, canvas, windows and commands at the start and takes them down
 * again at the end. Start goes in a fixed order: proxies first, since the windows look them up,
 * then the launch screen if wanted, then the given values, and last the read-outs, the debug
 * button and the remote log. What is made is noted in the registries and the list of window names,
 * from which End works.
 */
using Avalonia.Controls;
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>All that only developers have.</summary>
public sealed class DeveloperTools(IFacade facade, DeveloperStart start)
{
    private readonly Proxies _proxies = new(facade);
    private readonly Mediators _mediators = new(facade);
    private readonly Commands _commands = new(facade);
    /// <summary>
    /// Names of the mediators that came with loaded windows; End removes these through the facade,
    /// apart from those in _mediators.
    /// </summary>
    private readonly List<string> _windows = [];

    /// <summary>
    /// Start puts another in its place once the top offset can be asked. If End comes before that,
    /// it removes a canvas that was never added, which changes nothing.
    /// </summary>
    private DeveloperCanvas _canvas = new(0);

    /// <summary>Runs before anything of the game asks for the day or for an operator's value.</summary>
    public async Task Start()
    {
        facade.GetEnvironmentProxy().data = false;
        _canvas = new DeveloperCanvas(facade.GetCommonCanvasMediator().topOffset);
        facade.host.Canvas.Children.Add(_canvas);
        RegisterProxies();
        if (start.ShowsLaunchScreen)
            await ShowLaunchScreen();
        // Set after the launch screen has been awaited, so that a given value is written later
        // than a choice made there.
        foreach (var (key, value) in start.Values)
            LaunchParametersScreenConfig.Set(facade, key, value);
        await ShowReadOuts();
        await ShowButton();
        _proxies.AddAndRegister(new RemoteLogProxy(facade));
        _commands.AddAndRegister(new RemoteLogCopyCommand(facade));
        _commands.AddAndRegister(new RemoteLogClearCommand(facade));
    }

    /// <summary>Takes away all that was made.</summary>
    public void End()
    {
        // Proxies go after the commands, mediators and windows, which may still look them up while
        // being removed.
        _commands.RemoveAllAndClear();
        _mediators.UnregisterAllAndClear();
        _windows.ForEach(name => facade.RemoveMediator(name));
        _windows.Clear();
        _proxies.UnregisterAllAndClear();
        facade.host.Canvas.Children.Remove(_canvas);
    }

    private void RegisterProxies()
    {
        var parameters = new DebugParametersProxy(facade);
        _proxies.AddAndRegister(parameters);
        _proxies.AddAndRegister(new AssetBundleEnvironmentProxy(facade));
        // A hash found for this bundle counts as proof that content was shipped; the environment
        // panel offers the local choice only then.
        parameters.SetLocalBundlesExist(
            new ShippedBundles(ShippedBundles.DefaultFolder).FindHash(MinimumVersionCheck.BundleName) != null);
        var time = new TimeOffsetProxy(facade);
        _proxies.AddAndRegister(time);
        // Zero is a value too: it sets the clock to no offset, while null restores the stored one.
        if (start.Later is { } later)
            time.Set(later);
        else
            time.Restore();
    }

    private async Task ShowLaunchScreen()
    {
        // Loaded inactive, so that the parameters are filled in before ShowUIAsync shows it.
        await Load<LaunchParametersScreen>(
            "UILaunchParametersScreen", LaunchParametersScreenMediator.Name, _canvas, isActive: false);
        var screen = facade.GetLaunchParametersScreenMediator();
        screen.SetLaunchParameters(LaunchParametersScreenConfig.GetConfig());
        await screen.ShowUIAsync();
    }

    private async Task ShowReadOuts()
    {
        await Load<EnvironmentRibbon>("UIEnvironmentRibbon", EnvironmentRibbonMediator.Name, _canvas.ribbons, isActive: true);
        await Load<TimeOffsetRibbon>("UITimeOffsetRibbon", TimeOffsetRibbonMediator.Name, _canvas.ribbons, isActive: false);
        var monitor = new PerformanceMonitor();
        _canvas.ribbons.Children.Add(monitor);
        _mediators.AddAndRegister(new UIFpsCounterMediator(monitor, facade));
    }

    private async Task ShowButton()
    {
        _mediators.AddAndRegister(new CheckQeltIntegrationDebugMediator(facade));
        await Load<DebugButtonPanel>("UIDebugButtonPanel", DebugButtonPanelMediator.Name, _canvas, isActive: true);
        await Load<DebugSettingsWindow>("UIDebugSettingsWindow", DebugSettingsWindowMediator.Name, _canvas, isActive: false);
    }

    private Task<IMediator> Load<T>(string template, string mediatorName, Panel parent, bool isActive) where T : UIWindow
    {
        // Noted before loading, so that End also covers a window whose loading has not finished.
        _windows.Add(mediatorName);
        return facade.LoadAndRegisterWindowIfNotPresent<T>(template, mediatorName, parent, isActive);
    }
}
