namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Marks the proxy of an offer. The game makes it after the player's records, and before they are uploaded for the first time.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OfferAttribute : Attribute;
