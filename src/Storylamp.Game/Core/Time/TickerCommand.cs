namespace Storylamp.Game.Core;

/// <summary>
/// Sends "OneSecondHasPassed" about once per second of real time, for as long as the game runs. It is a call to look
/// at the clock, not a count of seconds: a long frame gives one tick.
/// </summary>
public sealed class TickerCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string InitializeCoroutineTicker = "InitializeCoroutineTicker";
    public const string OneSecondHasPassed = "OneSecondHasPassed";

    public override string executeOnNotification => InitializeCoroutineTicker;

    public override void Execute(INotification notification) => facade.host.Loop.Start(Tick);

    private async Task Tick()
    {
        var loop = facade.host.Loop;
        var waitedTime = 0.0;
        while (true)
        {
            await loop.NextFrame();
            waitedTime += loop.UnscaledDeltaTime;
            if (waitedTime <= 1)
                continue;
            waitedTime = 0;
            facade.Announce(OneSecondHasPassed);
        }
    }
}
