namespace Storylamp.Game.Operator;

/// <summary>Does what broadcasts of one kind ask for.</summary>
public interface IBroadcastHandler
{
    string broadcastType { get; }

    /// <summary>False when nothing that was to follow may go on.</summary>
    Task<bool> HandleBroadcastAsync(BackendDtoClientSideBroadcast broadcast);
}
