namespace Storylamp.Game.Core;

/// <summary>What must be ready before the lobby may appear, and the book that opens then.</summary>
public sealed class CurrentSplashLoadingProgressVO
{
    public bool isQeltInitialized;
    public bool isQeltLoggedIn;
    public bool isStoreDataLoaded;
    public bool areLobbyBooksLoaded;

    /// <summary>The full id of a book.</summary>
    public string? pendingBookId;

    public bool isComplete => isQeltInitialized && isQeltLoggedIn && isStoreDataLoaded && areLobbyBooksLoaded;

    public override string ToString() => $"""
        Init QELT: {Status(isQeltInitialized)}
        Login QELT: {Status(isQeltLoggedIn)}
        Store QELT: {Status(isStoreDataLoaded)}
        Lobby books: {Status(areLobbyBooksLoaded)}
        """;

    private static string Status(bool isReady) => isReady ? "initialized" : "NOT INITIALIZED";
}
