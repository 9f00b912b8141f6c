using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Startup;

/// <summary>Keeps a game that is too old for the published content from loading it.</summary>
internal sealed class MinimumVersionCheck(IFacade facade)
{
    public const string BundleName = "critically_minimum_client_version";

    private Version _required;

    public async Task Load()
    {
        var bundle = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle(BundleName);
        using var reader = new AssetBundleReader(bundle ?? throw new BundleNotFoundException(BundleName));
        _required = reader.ReadText<CriticallyMinimumClientVersion>()!.version;
        facade.GetLoadingProgressTrackerProxy().CompleteLoading(BundleName);
    }

    /// <summary>Whether this version of the game will do; if not, the player is told to update.</summary>
    public bool IsSatisfiedOrTold()
    {
        var own = Version.FromString(facade.host.Device.ApplicationVersion);
        if (own == null || own >= _required)
            return true;
        var text = "#new_version_content".ToLocalized(facade).Replace("${version}", _required.ToString());
        facade.GetCommonMessagePanelMediator().ShowMessageWithTitle(text, "#warning".ToLocalized(facade), isCloseButtonActive: false);
        return false;
    }
}
