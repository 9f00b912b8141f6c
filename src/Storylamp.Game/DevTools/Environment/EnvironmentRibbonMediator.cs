/*
 * Fills the ribbon once, on construction, from the stored environment, so a later choice does not
 * alter the text shown.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

public sealed class EnvironmentRibbonMediator : UIWindowMediator
{
    public const string Name = "EnvironmentRibbonMediator";

    private readonly EnvironmentRibbon _window;

    public EnvironmentRibbonMediator(EnvironmentRibbon window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        RefreshText();
    }

    public override void Close(Action? onComplete = null) => _window.IsVisible = false;

    private void RefreshText()
    {
        var proxy = facade.GetAssetBundleEnvironmentProxy();
        var environment = proxy.GetEnvironment();
        // Production shows its bare name; others get the configuration source in front, such as
        // "CODE-" when isCode is set.
        _window.SetText(environment == AssetBundleEnvironment.Prod
            ? environment
            : $"{AssetBundleEnvironmentProxy.GetNameForIsCode(proxy.isCode)}-{environment}");
    }
}
