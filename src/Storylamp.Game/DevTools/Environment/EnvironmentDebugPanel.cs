/*
 * Lets the developer pick the environment and whether configuration comes from code or bundles.
 * Choices are stored at once through AssetBundleEnvironmentProxy.
 */
using Storylamp.Game.Content;

namespace Storylamp.Game.DevTools;

/// <summary>Chooses where content and configuration come from.</summary>
public sealed class EnvironmentDebugPanel : DebugPanel
{
    public EnvironmentDebugPanel(IFacade facade)
        : base("Environment", facade)
    {
        var environment = facade.GetAssetBundleEnvironmentProxy();
        // Read once while the panel is built; the text below compares the stored choice with it.
        var atStart = environment.GetEnvironment();
        var hasLocal = facade.GetDebugParametersProxy().AreLocalBundlesExist();
        // The local environment is left out when no content was shipped.
        AddChoices(
            AssetBundleEnvironment.AvailableEnvironments.Where(name => name != AssetBundleEnvironment.Local || hasLocal),
            atStart, environment.SetEnvironment);
        // The choices are texts, so the flag is turned into its name and back.
        AddChoices(
            [AssetBundleEnvironmentProxy.GetNameForIsCode(false), AssetBundleEnvironmentProxy.GetNameForIsCode(true)],
            AssetBundleEnvironmentProxy.GetNameForIsCode(environment.isCode),
            name => environment.isCode = name == AssetBundleEnvironmentProxy.GetNameForIsCode(true));
        AddText(() => environment.GetEnvironment() == atStart
            ? $"The game runs in {atStart}."
            : $"The game runs in {atStart} until it is started again.");
        AddButtons(("Quit", () => facade.SendNotification(ApplicationEvents.CloseApplication)));
    }
}
