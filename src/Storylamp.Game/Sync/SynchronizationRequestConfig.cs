namespace Storylamp.Game.Sync;

/// <summary>The body of "SynchronizeGameStateCommand": how soon the changed state goes to the server, and which book with it.</summary>
public sealed class SynchronizationRequestConfig
{
    /// <summary>The notification that asks for an upload.</summary>
    public const string SynchronizeGameState = "SynchronizeGameStateCommand";

    public bool important;
    public string? bookIdToSynchronize;

    public static SynchronizationRequestConfig Important(string? bookToSynchronize = null) =>
        new() { important = true, bookIdToSynchronize = bookToSynchronize };

    public static SynchronizationRequestConfig NotImportant(string? bookToSynchronize = null) =>
        new() { important = false, bookIdToSynchronize = bookToSynchronize };
}
