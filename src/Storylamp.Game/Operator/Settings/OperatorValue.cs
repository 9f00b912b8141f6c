namespace Storylamp.Game.Operator;

/// <summary>A value that an operator can tune.</summary>
/// <param name="Key">Its name in the settings.</param>
/// <param name="Form">What it is read as: its record, a switch, a number, or the hours of a time.</param>
/// <param name="Default">What it is until the operator writes another. An empty text means off, or the reader's own default.</param>
/// <param name="Row">Its line on the launch screen, if the settings file's example is all that there is to choose.</param>
/// <param name="Info">An explanation on the launch screen.</param>
public sealed record OperatorValue(string Key, Type Form, string Default = "", string? Row = null, string? Info = null);
