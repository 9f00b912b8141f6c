using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Diamonds for coming back: seven times, each more than a day after the last, and then no more.</summary>
public sealed class DailyRewardProxy : StorageFileProxy<DailyRewardDataVO>
{
    public const string Name = "DailyRewardProxy";

    public static readonly IReadOnlyList<int> DailyRewards = [3, 5, 7, 12, 15, 20, 60];
    public static readonly TimeSpan TimeToRestore = TimeSpan.FromDays(1);

    public DailyRewardProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.DailyReward, _ => new DailyRewardInLobby(facade).Load());
    }

    /// <summary>How many rewards were claimed; also the index of the next.</summary>
    public int claimDay => proxyData.claimDay;

    public bool isCompleted => claimDay >= DailyRewards.Count;

    protected override string _savePath => GetPath("daily_reward", "dreward");

    private TimeSpan SinceClaim => facade.GetTimeServerProxy().GetUtcDateNow() - proxyData.claimDateTime;

    public bool HasRewardCurrentDay() => SinceClaim > TimeToRestore && !isCompleted;

    public int GetCurrentDayRewardDiamonds() => isCompleted ? 0 : DailyRewards[claimDay];

    /// <summary>The countdown to the next reward; at its last second there is none yet.</summary>
    public TimeSpan GetTimeLeft() => TimeToRestore - SinceClaim + TimeSpan.FromSeconds(1);

    /// <summary>From 1 after a claim to 0. Clocks that were changed may lead out of that.</summary>
    public double GetTimeLeftNormalized() => 1 - (SinceClaim + TimeSpan.FromSeconds(1)) / TimeToRestore;

    /// <summary>Says which reward is the next.</summary>
    public string GetDayText() =>
        "#daly_reward_day_v2".ToLocalized(facade).Replace("${dayNumber}", $"{claimDay + 1}", StringComparison.Ordinal);

    /// <summary>Notes that today's reward was given.</summary>
    public void SetClaimed()
    {
        proxyData.claimDateTime = facade.GetTimeServerProxy().GetUtcDateNow();
        proxyData.claimDay++;
        Save();
    }

    protected override DailyRewardDataVO GetDefault() => new();

    protected override void FitTimes(DailyRewardDataVO record, ClockChange change) =>
        record.claimDateTime = change.LastTaken(record.claimDateTime, TimeToRestore.TotalHours);

    protected override void Mend(DailyRewardDataVO record) => record.claimDay = Math.Clamp(record.claimDay, 0, DailyRewards.Count);
}
