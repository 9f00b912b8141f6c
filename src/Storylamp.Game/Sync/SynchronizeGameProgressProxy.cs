namespace Storylamp.Game.Sync;

/// <summary>Brings this device and the server to the same progress before the lobby is built. There is nothing to fetch yet.</summary>
[Inactive]
public sealed class SynchronizeGameProgressProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "SynchronizeGameProgressProxy";

    /// <summary>The parts of the loading bar that belong to this step.</summary>
    public static readonly string[] LoadingIds = ["all_presented_books", "game_progress_synchronization"];

    /// <summary>Whether it was done in this run; it is done once.</summary>
    public bool progressSynchronized { get; private set; }

    public async Task SynchronizeIfNeeded()
    {
        if (!progressSynchronized)
        {
            await facade.GetSynchronizationWrapperMediator().InstallIfNeeded();
            await facade.GetRecommendedBooksProxy().LoadRecommendedBooksIfNeeded();
        }
        progressSynchronized = true;
        foreach (var id in LoadingIds)
            facade.GetLoadingProgressTrackerProxy().CompleteLoading(id);
    }
}
