namespace Storylamp.Game.LiveOps.Offers;

/// <param name="milestoneNumber">The checkpoint, counted from 1; the full bank comes after the last one.</param>
/// <param name="completionTimeDays">Whole days since the bank started.</param>
public sealed record AnalyticsPiggyBankMilestoneVO(int milestoneNumber, int completionTimeDays);
