namespace Storylamp.Game.Operator;

/// <summary>When a broadcast holds, in UTC.</summary>
public sealed record BroadcastDataVO(DateTime startDate, DateTime endDate);
