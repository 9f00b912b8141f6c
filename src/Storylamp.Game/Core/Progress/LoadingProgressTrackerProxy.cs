namespace Storylamp.Game.Core;

/// <summary>Makes one bar of many loading jobs. A bundle's download is the job with the bundle's name.</summary>
public sealed class LoadingProgressTrackerProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "LoadingProgressTrackerProxy";
    public const string ChangeLoadingProgress = "ChangeLoadingProgress";
    public const string ChangeLoadingProgressImmediately = "ChangeLoadingProgressImmediately";

    private readonly Dictionary<string, ProgressState> _trackingList = [];

    /// <summary>Adds jobs, which share the bar between what is given away already and the new maximum.</summary>
    public void StartLoadingTracking(float newMax, params IReadOnlyList<string> ids)
    {
        var currentMax = GetMaxLoadingProgress();
        if (newMax < currentMax)
        {
            Ovrix.LogWarning($"New max progress value is less than the value that is already there!\nCurrent: {currentMax} Requested: {newMax}");
            return;
        }
        var share = (newMax - currentMax) / ids.Count;
        foreach (var id in ids)
        {
            if (!_trackingList.TryAdd(id, new ProgressState { max = share }))
                Ovrix.LogError($"Loading of the `{id}` already tracked by LoadingProgressTrackerProxy");
        }
    }

    /// <summary>Notes how far a job is, from 0 to 1, and moves the bar. A job that nobody announced is passed over.</summary>
    public void SetLoadingProgress(string id, float progress)
    {
        if (!_trackingList.TryGetValue(id, out var job))
            return;
        job.current = job.max * progress;
        OnLoadingProgressChanged();
    }

    public void CompleteLoading(string id) => SetLoadingProgress(id, 1);

    /// <summary>Fills the bar at once.</summary>
    public void FinishLoading() => SendNotification(ChangeLoadingProgressImmediately, 1f);

    public void Reset() => _trackingList.Clear();

    public float GetMaxLoadingProgress() => _trackingList.Values.Sum(job => job.max);

    public float GetCurrentLoadingProgress() => _trackingList.Values.Sum(job => job.current);

    public void OnLoadingProgressChanged() => SendNotification(ChangeLoadingProgress, GetCurrentLoadingProgress());
}
