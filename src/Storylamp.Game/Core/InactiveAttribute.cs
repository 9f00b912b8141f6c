namespace Storylamp.Game.Core;

/// <summary>
/// Marks a class that keeps its record and answers "nothing active", because its feature is not built yet.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InactiveAttribute : Attribute;
