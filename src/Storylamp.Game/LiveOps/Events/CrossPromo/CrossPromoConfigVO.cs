using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Where another app is to be found, and whom to tell of it how often.</summary>
[OperatorValue("quorvane_cross_promo")]
[OperatorValue("pelliwink_cross_promo")]
public sealed class CrossPromoConfigVO : ICheckedRecord
{
    public string storeLink = "";

    /// <summary>The languages of the players who are told.</summary>
    public List<string> languages = [];

    public float windowShowDelayDays;

    public IEnumerable<string?> FindSlips() => [Slip.If(storeLink.Length == 0, "it leads nowhere (storeLink)"), Slip.OfList(languages)];

    public IEnumerable<string?> FindDoubts() => [Slip.OfPage(storeLink), Slip.OfLanguages(languages)];
}
