/*
 * Lists the offers of each payment group in the order in which SpecialOffersProxy runs them, with
 * a built-in table for when the operator has set none.
 */
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The shop's own offers by payment group, in their order.</summary>
[OperatorValue("shop_v2_offers", "Special offers for Bank 2.0", "Disabled leaves the built-in ones.")]
public sealed class SpecialOffersConfig
{
    public PaymentGroupConfig[] paymentGroups = [];

    /// <summary>What holds where an operator has set nothing.</summary>
    public static SpecialOffersConfig Default { get; } = new()
    {
        paymentGroups =
        [
            Group(0, "1_99", (25, 1, 0, 0, 0), (30, 1, 0, 0, 0), (30, 2, 0, 0, 0)),
            Group(1, "2_99", (40, 1, 0, 0, 0), (40, 2, 0, 0, 0), (45, 2, 0, 0, 0)),
            Group(2, "5_99", (90, 2, 1, 1, 1), (100, 2, 1, 1, 1), (110, 3, 1, 1, 1)),
            Group(3, "10_99", (170, 2, 1, 2, 2), (180, 2, 1, 2, 2), (195, 3, 1, 2, 2)),
            Group(4, "15_99", (220, 2, 1, 2, 3), (240, 2, 1, 2, 3), (255, 3, 1, 2, 3)),
            Group(5, "24_99", (495, 3, 1, 3, 3), (530, 3, 1, 3, 3), (570, 4, 1, 3, 3)),
            Group(6, "54_99", (885, 5, 4, 4, 4), (950, 5, 4, 4, 4), (1020, 5, 4, 4, 4)),
            Group(7, "99_99", (1950, 5, 5, 5, 5), (2100, 5, 5, 5, 5), (2250, 5, 5, 5, 5)),
        ],
    };

    /// <summary>
    /// The offers of a group share one price and last 24 hours each, so three unsold ones take
    /// about 72 hours. In the first row, (25, 1, 0, 0, 0) is 25 diamonds and 1 key for "1_99".
    /// </summary>
    private static PaymentGroupConfig Group(
        int group, string price, params (int Diamonds, int Keys, int Choices, int Outfits, int Haircuts)[] offers) => new()
    {
        paymentGroup = group,
        offers = [.. offers.Select(goods => SpecialOfferConfig.Of(price, hours: 24, goods))],
    };

    public sealed class PaymentGroupConfig
    {
        /// <summary>
        /// SpecialOffersProxy looks a group up by this number and takes the first match, so the
        /// position in the array doesn't matter.
        /// </summary>
        public int paymentGroup;
        public SpecialOfferConfig[] offers = [];
    }
}
