namespace Storylamp.Game.Ui;

/// <summary>What stands in a text, such as "${version}", and what is shown in its place.</summary>
public sealed record FormatKeyConfig(string key, string value);
