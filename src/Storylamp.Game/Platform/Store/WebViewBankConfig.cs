using Storylamp.Game.Operator;

namespace Storylamp.Game.Platform;

/// <summary>Whether players who pay in roubles are sent to the store in the browser.</summary>
[OperatorValue("web_view_bank_config")]
public sealed class WebViewBankConfig
{
    public const string Key = "web_view_bank_config";

    public bool enabled;
    public bool allowAllCurrenciesInTestBuilds;
}
