namespace Storylamp.Game.Core;

/// <summary>
/// Marks what waits for a feature that is not built yet: a class that keeps its record and answers "nothing active", or a
/// step that nobody has joined.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class InactiveAttribute : Attribute;
