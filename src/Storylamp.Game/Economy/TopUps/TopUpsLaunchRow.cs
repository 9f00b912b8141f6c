/*
 * Offers launch choices for the web shop's config: an empty value, or the example config without
 * or with the button in the settings.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Economy;

internal sealed class TopUpsLaunchRow() : LaunchRow(
    "Topups", "top_ups_config", null, ("Disabled", ""), ("Without button", MakeShop(hasButton: false)), ("Enabled", MakeShop(hasButton: true)))
{
    /// <param name="hasButton">Whether the settings lead there.</param>
    private static TopUpsConfig MakeShop(bool hasButton)
    {
        var shop = SettingsExamples.ReadRemoteConfig<TopUpsConfig>("top_ups_config");
        // Only this flag is replaced; the other values stay as the example has them.
        shop.isProfileButtonEnabled = hasButton;
        return shop;
    }
}
