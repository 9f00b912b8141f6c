/*
 * Settles a conflict by naming one state; the answer has the same form as InstallRequest's.
 */
using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Tells the server which state goes on.</summary>
public sealed class ResolveStateConflictWithFullStateRequest : ClientRequestWithToken<SyncRestInstallResult>
{
    /// <summary>
    /// A key of SyncRestBindConflict.conflictChoices, not a numeric stateId.
    /// </summary>
    public string? selectedStateId;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/resolveStateConflictWithFullState";
}
