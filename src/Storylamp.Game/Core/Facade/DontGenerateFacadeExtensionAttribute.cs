namespace Storylamp.Game.Core;

/// <summary>Marks a proxy or mediator that gets no typed accessor.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DontGenerateFacadeExtensionAttribute : Attribute;
