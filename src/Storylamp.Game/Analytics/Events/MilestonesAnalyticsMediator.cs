using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Analytics;

/// <summary>Notes when the player has spent or read so and so much.</summary>
public sealed class MilestonesAnalyticsMediator : Mediator
{
    public const string Name = "MilestonesAnalyticsMediator";

    /// <summary>Sent with what was reached, as a dictionary of one pair; the type is the event's name.</summary>
    public const string SendMilestoneAnalyticsEvent = "SendMilestoneAnalyticsEvent";

    private static readonly MilestonesMap DefaultConfig = new() { diamonds = [50, 75], chapters = [1, 2, 3] };

    private MilestonesMap? _config;

    public MilestonesAnalyticsMediator(IFacade facade)
        : base(Name, facade)
    {
        On<DiamondsSpentChangedVO>(PlayerPlaythroughProgressProxy.DiamondsSpentChanged, change => Announce(
            "total_diamonds_spent_milestone", "Diamonds",
            Config.diamonds.Where(total => change.diamondsSpentBefore < total && total <= change.diamondsSpentAfter)));
        On<int>(WriteCompletedChapterProgressCommand.ChaptersPlayedChanged, read => Announce(
            "total_chapters_read_milestone", "Chapters", Config.chapters.Where(total => total == read)));
    }

    /// <summary>Reading and paying go on, whatever happens here.</summary>
    public override void HandleNotification(INotification notification)
    {
        try
        {
            base.HandleNotification(notification);
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Exception in milestone analytics:\n{exception}");
        }
    }

    /// <summary>Read once in a run.</summary>
    private MilestonesMap Config => _config ??=
        facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig("special_analytics_config", DefaultConfig);

    private void Announce(string eventName, string counter, IEnumerable<int> reached)
    {
        foreach (var total in reached)
            SendNotification(SendMilestoneAnalyticsEvent, new Dictionary<string, object?> { [counter] = total }, eventName + total);
    }
}
