using Storylamp.Engine.Loop;

namespace Storylamp.Game.Server;

/// <summary>Pauses of 2, 4, 8 and 10 seconds, each a little longer by chance, so that not all games come back at once.</summary>
public sealed class ExponentialRequestDelayManager(FrameLoop loop, Random random, float delayFactor = 2) : IRequestDelayManager
{
    private const int RequestRepeatDelayMaxJitter = 100;
    private const int RequestMinRepeatDelay = 2000;
    private const int RequestMaxRepeatDelay = 10000;

    public int CalculateNextRetryDelayTime(int numberOfAttempts)
    {
        var jitter = random.Next(RequestRepeatDelayMaxJitter);
        var delay = RequestMinRepeatDelay * MathF.Pow(delayFactor, numberOfAttempts - 1);
        return (int)MathF.Round(MathF.Min(delay, RequestMaxRepeatDelay) + jitter);
    }

    public Task Wait(int delay) => loop.RealSeconds(delay / 1000.0);
}
