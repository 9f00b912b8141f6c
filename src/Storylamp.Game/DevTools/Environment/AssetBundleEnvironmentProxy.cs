using Storylamp.Engine.Records;
using Storylamp.Game.Content;

namespace Storylamp.Game.DevTools;

/// <summary>Which servers and which content a developer's start uses. A change counts from the next start on.</summary>
public sealed class AssetBundleEnvironmentProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "AssetBundleEnvironmentProxy";

    private const string PrefsTag = "asset_bundles_environment";
    private const string IsCodePrefsTag = "config_server_is_code";
    private const string DefaultEnvironment = AssetBundleEnvironment.Test;

    /// <summary>Whether the server's configuration is the one of the code, not of the bundles.</summary>
    public bool isCode
    {
        get => preferences.GetInt(IsCodePrefsTag) != 0;
        set => preferences.Set(IsCodePrefsTag, value ? 1 : 0);
    }

    /// <summary>Whose servers are asked. The bundles that came with the program have none of their own.</summary>
    public string serverEnvironment =>
        GetEnvironment() is not AssetBundleEnvironment.Local and var chosen ? chosen : DefaultEnvironment;

    private Preferences preferences => facade.host.Preferences;

    public static string GetNameForIsCode(bool isCode) => isCode ? "CODE" : "BUNDLE";

    public string GetEnvironment()
    {
        var stored = preferences.GetText(PrefsTag, DefaultEnvironment).ToUpperInvariant();
        return AssetBundleEnvironment.AvailableEnvironments.Contains(stored) ? stored : DefaultEnvironment;
    }

    public void SetEnvironment(string environment) => preferences.Set(PrefsTag, environment);
}
