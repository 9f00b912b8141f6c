namespace Storylamp.Game.DevTools;

/// <summary>
/// A line of the launch screen with more to choose from than off and on. Every class derived from this one stands there by
/// itself; it has its place beside the feature.
/// </summary>
/// <param name="name">Its label.</param>
/// <param name="key">The operator's value in whose place a choice is put.</param>
/// <param name="info">What a developer needs to know to see anything of it.</param>
/// <param name="choices">What there is to choose: a record, or a text as it stands.</param>
public abstract class LaunchRow(string name, string key, string? info, params (string Name, object Value)[] choices)
    : LaunchParametersScreenConfig.RemoteConfigEntry(name, key, info, choices);
