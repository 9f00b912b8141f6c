namespace Storylamp.Game.Server;

/// <summary>How long a client waits before it tries again.</summary>
public interface IRequestDelayManager
{
    /// <summary>Milliseconds before the attempt that follows so many others.</summary>
    int CalculateNextRetryDelayTime(int numberOfAttempts);

    /// <summary>Waits for milliseconds of real time.</summary>
    Task Wait(int delay);
}
