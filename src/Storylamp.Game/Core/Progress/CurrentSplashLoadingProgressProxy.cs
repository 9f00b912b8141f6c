/*
 * Collects the four readiness flags of the splash, and the book to open, in one record that other
 * code fills through the setters. Each flag change sends LoadingProgressChanged, on which
 * OnSplashLoadingProgressChangedCommand checks isComplete and announces the end of the loading.
 */
namespace Storylamp.Game.Core;

/// <summary>Keeps what the splash waits for. Every setter announces the change, even when there is none.</summary>
public sealed class CurrentSplashLoadingProgressProxy : Proxy
{
    public const string Name = "CurrentSplashLoadingProgressProxy";
    public const string LoadingProgressChanged = "LoadingProgressChanged";

    public CurrentSplashLoadingProgressProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new CurrentSplashLoadingProgressVO();
    }

    public CurrentSplashLoadingProgressVO progress => (CurrentSplashLoadingProgressVO)data!;

    public void Reset()
    {
        // A fresh record drops the pending book along with the flags, so SetPendingBook has to
        // come after Reset, as StartupCommand does it.
        data = new CurrentSplashLoadingProgressVO();
        SendNotification(LoadingProgressChanged);
    }

    public void SetQeltInitialzed(bool isInitialized) => Change(progress => progress.isQeltInitialized = isInitialized);

    public void SetQeltLoggedIn(bool isLoggedIn) => Change(progress => progress.isQeltLoggedIn = isLoggedIn);

    public void SetStoreDataLoaded(bool isLoaded) => Change(progress => progress.isStoreDataLoaded = isLoaded);

    public void SetLobbyBookArtsLoaded(bool areLoaded) => Change(progress => progress.areLobbyBooksLoaded = areLoaded);

    /// <summary>
    /// Sends nothing, as the book does not count for isComplete.
    /// </summary>
    public void SetPendingBook(string? fullBookId) => progress.pendingBookId = fullBookId;

    public string? GetPendingBook() => progress.pendingBookId;

    /// <summary>
    /// Changes first, then sends, so listeners read the new state. Setting a flag again on a
    /// complete record announces the completion again.
    /// </summary>
    private void Change(Action<CurrentSplashLoadingProgressVO> change)
    {
        change(progress);
        SendNotification(LoadingProgressChanged);
    }
}
