namespace Storylamp.Game.Operator;

/// <summary>
/// All that an operator can write, and what each is read as. The features say so by <see cref="OperatorValueAttribute"/> and
/// <see cref="BroadcastAttribute"/>; here stands what has no details, or no reader.
/// </summary>
public static class SettingsForms
{
    public static readonly IReadOnlyDictionary<string, OperatorValue> RemoteConfig = new OperatorValue[]
    {
        new("high_priced_purchases_are_allowed", typeof(bool), "false"),
        new("didomi_enabled", typeof(bool), "true", "Didomi", "On by default."),
    }.Concat(MarkedSettings.RemoteConfig).ToDictionary(value => value.Key);

    /// <summary>What is told to all players. An object is a payload that says nothing.</summary>
    public static readonly IReadOnlyDictionary<string, Type> Broadcasts = new Dictionary<string, Type>(MarkedSettings.Broadcasts)
    {
        ["clear_bundles_cache"] = typeof(object),
    };

    /// <summary>What is told to each player by themselves.</summary>
    public static readonly IReadOnlyDictionary<string, Type> Messages = new Dictionary<string, Type>(MarkedSettings.Messages)
    {
        ["ad_interstitial_config"] = typeof(object),
    };
}
