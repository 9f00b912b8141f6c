using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The long-term offers, by how much the player has paid so far.</summary>
public sealed class LongTermOfferAbTest : ABTest
{
    private Config? _config;

    public bool IsAvailable() => _config != null;

    /// <summary>The first offer that is made to players who have paid this much; null when they have paid more than any allows.</summary>
    public LongTermOfferProxy.Config? GetConfigForMaxPayment(float maxPayment) =>
        _config?.configs.FirstOrDefault(offer => offer.maxPayment >= maxPayment);

    protected override void InitializeAbTest()
    {
        _config = remoteConfig.GetObjectFromRemoteConfig<Config?>("long_term_offer", null);
        if (_config != null)
            _config.configs = [.. _config.configs.OrderBy(offer => offer.maxPayment)];
    }

    [OperatorValue("long_term_offer", "Long Term Offer ab test", "For players who have read 10 chapters.")]
    public sealed class Config : ICheckedRecord
    {
        public string? id;
        public LongTermOfferProxy.Config[] configs = [];

        public IEnumerable<string?> FindSlips() => [Slip.OfList(configs)];
    }
}
