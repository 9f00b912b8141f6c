namespace Storylamp.Game.LiveOps.Events;

/// <summary>Where another app is to be found, and whom to tell of it how often.</summary>
public sealed class CrossPromoConfigVO
{
    public string storeLink = "";

    /// <summary>The languages of the players who are told.</summary>
    public List<string> languages = [];

    public float windowShowDelayDays;
}
