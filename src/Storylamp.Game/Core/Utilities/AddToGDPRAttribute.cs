namespace Storylamp.Game.Core;

/// <summary>Marks a field that belongs to what the player can see of their personal data.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AddToGDPRAttribute : Attribute;
