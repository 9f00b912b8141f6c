namespace Storylamp.Game.Operator;

/// <summary>
/// Marks a record that stands under "remoteConfig" in the operator's settings, or who reads a switch or a number there. What it
/// is about is off, or as it is by itself, until an operator writes one.
/// </summary>
/// <param name="key">The name under which it stands there.</param>
/// <param name="row">Its line on the launch screen, where a developer can try the example of the settings file.</param>
/// <param name="info">What a developer needs to know to see anything of it.</param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class OperatorValueAttribute(string key, string? row = null, string? info = null) : Attribute
{
    public string Key { get; } = key;

    public string? Row { get; } = row;

    public string? Info { get; } = info;

    /// <summary>What it is read as, if not as the marked record: bool, int, TimeSpan for hours, a list.</summary>
    public Type? Form { get; init; }

    /// <summary>What it is until the operator writes another.</summary>
    public string Default { get; init; } = "";
}
