namespace Storylamp.Game.Sync;

/// <summary>Keeps the player's state on the server.</summary>
[Inactive]
public sealed class SynchronizationWrapperMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "SynchronizationWrapperMediator";

    /// <summary>Uploads what has changed, now; tells whether it arrived.</summary>
    public Task<bool> SendPartialStateImmediatelyAsync() => Task.FromResult(false);
}
