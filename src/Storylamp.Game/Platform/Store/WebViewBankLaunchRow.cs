/*
 * Lists the launch options for WebViewBankConfig under that config's own key, the same one
 * StoreBridge looks up.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Platform;

internal sealed class WebViewBankLaunchRow() : LaunchRow(
    "Web view bank", WebViewBankConfig.Key, "Off by default, and only for players who pay in roubles.",
    ("Disabled", ""),
    ("RUB", new WebViewBankConfig { enabled = true }),
    ("All currencies", new WebViewBankConfig { enabled = true, allowAllCurrenciesInTestBuilds = true }));
