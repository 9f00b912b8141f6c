using Storylamp.Game.Platform;

namespace Storylamp.Game.Operator;

/// <summary>
/// A game that was started without its server goes on with the broadcasts of the last time. As soon as the server answers, what
/// it tells counts, and what was made ready with the old ones is made ready anew.
/// </summary>
public sealed class AskForBroadcastsCommand(IFacade facade) : PerSecondCommand(facade)
{
    private const double SecondsToNextTry = 30;

    private bool _wasWithout;
    private bool _isAsking;

    public override void Execute(INotification notification)
    {
        var isKnown = facade.GetBroadcastsProxy().AreKnown;
        if (isKnown && _wasWithout)
            facade.host.Loop.Start(facade.GetServicesStepsProxy().RunAfterPublisher);
        else if (!isKnown && !_isAsking)
            facade.host.Loop.Start(Ask);
        _wasWithout = !isKnown;
    }

    private async Task Ask()
    {
        _isAsking = true;
        await facade.GetBroadcastsProxy().Initialize();
        if (!facade.GetBroadcastsProxy().AreKnown)
            await facade.host.Loop.RealSeconds(SecondsToNextTry);
        _isAsking = false;
    }
}
