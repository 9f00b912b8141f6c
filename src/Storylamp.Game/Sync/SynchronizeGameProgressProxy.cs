namespace Storylamp.Game.Sync;

/// <summary>Brings this device and the server to the same progress before the lobby is built.</summary>
public sealed class SynchronizeGameProgressProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "SynchronizeGameProgressProxy";

    /// <summary>The parts of the loading bar that belong to this step.</summary>
    public static readonly string[] LoadingIds = ["all_presented_books", "game_progress_synchronization"];

    /// <summary>Whether it was done in this run; it is done once.</summary>
    public bool progressSynchronized { get; private set; }

    /// <summary>Has it done again with the next loading of the lobby.</summary>
    public void MarkProgressAsNotSynchronized() => progressSynchronized = false;

    /// <exception cref="InvalidOperationException">The player must not begin yet.</exception>
    public async Task SynchronizeIfNeeded()
    {
        if (!progressSynchronized)
        {
            await facade.GetGameStateProxy().UpdateBooksToSynchronizeProgressAsync();
            if (!await facade.GetSynchronizationWrapperMediator().SynchronizeAsync())
                throw new InvalidOperationException("Progress is not synchronized correctly!");
            progressSynchronized = true;
            await facade.GetRecommendedBooksProxy().LoadRecommendedBooksIfNeeded();
        }
        foreach (var id in LoadingIds)
            facade.GetLoadingProgressTrackerProxy().CompleteLoading(id);
    }
}
