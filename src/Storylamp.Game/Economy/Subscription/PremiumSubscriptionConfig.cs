namespace Storylamp.Game.Economy;

/// <summary>The subscription's benefits as an operator sets them.</summary>
public sealed class PremiumSubscriptionConfig
{
    public const string Key = "premium_subscription";

    public Modifier[] modifiers = [];

    public sealed class Modifier
    {
        public PremiumSubscriptionProxy.ModifierType type;

        /// <summary>Only more than 0 counts: a benefit can be changed, not taken away.</summary>
        public float value;
    }
}
