namespace Storylamp.Game.Server;

/// <summary>Marks a field of a request that may be absent.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionalAttribute : Attribute;
