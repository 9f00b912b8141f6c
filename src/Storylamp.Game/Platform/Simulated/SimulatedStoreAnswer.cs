namespace Storylamp.Game.Platform;

public enum SimulatedStoreAnswer
{
    Buy,
    Cancel,
    Fail,

    /// <summary>Paid, but the store tells so only when purchases are restored, as at the next start.</summary>
    LeavePending,
}
