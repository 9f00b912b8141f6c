/*
 * Carries the remote values that PremiumSubscriptionProxy lays over its built-in benefits, with
 * checks of their ranges.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Economy;

/// <summary>The subscription's benefits as an operator sets them.</summary>
[OperatorValue("premium_subscription", "Subscription override")]
public sealed class PremiumSubscriptionConfig
{
    public const string Key = "premium_subscription";

    /// <summary>
    /// An empty list changes nothing, and of two entries for one type the later counts.
    /// </summary>
    public Modifier[] modifiers = [];

    public sealed class Modifier : ICheckedRecord
    {
        public PremiumSubscriptionProxy.ModifierType type;

        /// <summary>Only more than 0 counts: a benefit can be changed, not taken away.</summary>
        public float value;

        /// <summary>
        /// The range test is negated so that NaN is caught as well. A discount of 0.2 passes, one
        /// of 1.5 does not.
        /// </summary>
        public IEnumerable<string?> FindSlips() =>
            [Slip.If(!(value >= 0 && value <= FindMost()), $"this benefit cannot be {value} (value)")];

        public IEnumerable<string?> FindDoubts() => [Slip.OfFactor(value)];

        /// <summary>
        /// An unlisted type allows 0 alone, so a positive value for it is reported.
        /// </summary>
        private float FindMost() => type switch
        {
            PremiumSubscriptionProxy.ModifierType.PremiumDiscount or PremiumSubscriptionProxy.ModifierType.RestorationTime => 1,
            PremiumSubscriptionProxy.ModifierType.RewardMultiplier => 100,
            PremiumSubscriptionProxy.ModifierType.DailyDiamonds => Slip.MaxAmount,
            _ => 0,
        };
    }
}
