namespace Storylamp.Game.Sync;

/// <summary>States of which one can go on.</summary>
public sealed class SyncRestBindConflict
{
    /// <summary>By the text with which the choice is told to the server.</summary>
    public Dictionary<string, SyncRestLongUserState> conflictChoices = [];

    /// <summary>The one that is this device's own.</summary>
    public string clientStateId = "";
}
