namespace Storylamp.Game.Economy;

/// <summary>An offer of passes.</summary>
/// <param name="BroadcastId">Each player gets one hour pass and one day pass of an offer.</param>
/// <param name="Config">What is sold.</param>
/// <param name="EndDate">Until when.</param>
public sealed record BookPassOffer(string BroadcastId, BookPassConfig Config, DateTime EndDate);
