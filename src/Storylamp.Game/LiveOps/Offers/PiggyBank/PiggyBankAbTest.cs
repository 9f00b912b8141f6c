/*
 * Holds the remote test that replaces the piggy bank's config by payment group. PiggyBankChoice
 * asks IsActive first and then TryGetConfig; while the test is active, a group without a variant
 * gets no bank.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Which piggy bank a player gets, by payment group.</summary>
public sealed class PiggyBankAbTest : ABTest
{
    private AbTestConfig? _config;

    public bool IsActive() => _config != null;

    public bool TryGetConfig(int paymentGroup, out AbTestPiggyBankConfig? config)
    {
        // The first variant that lists the group wins, so a group listed twice gets the earlier
        // one.
        config = _config?.paymentGroups.FirstOrDefault(variant => variant.paymentGroups.Contains(paymentGroup));
        return config != null;
    }

    /// <summary>
    /// Without a remote value the config is null, which makes the test inactive.
    /// </summary>
    protected override void InitializeAbTest() =>
        _config = remoteConfig.GetObjectFromRemoteConfig<AbTestConfig?>("piggy_bank", null);

    [OperatorValue("piggy_bank", "PiggyBank ab test", "Needs the server's broadcast \"piggy_bank\", and one chapter read.")]
    public sealed class AbTestConfig : ICheckedRecord
    {
        public AbTestPiggyBankConfig[] paymentGroups = [];

        public IEnumerable<string?> FindSlips() => [Slip.OfList(paymentGroups)];
    }

    public sealed class AbTestPiggyBankConfig : PiggyBankConfigVO
    {
        public int[] paymentGroups = [];

        public override IEnumerable<string?> FindSlips() => [.. base.FindSlips(), Slip.OfList(paymentGroups)];

        /// <summary>
        /// PiggyBankChoice gives a bank of the test no bonus pack, so the price is checked against
        /// the bank's size alone.
        /// </summary>
        public override string? FindOverprice() => Slip.OfPrice(defaultPurchaseSku, OfferGoods.Of(totalSize, keys: 0));
    }
}
