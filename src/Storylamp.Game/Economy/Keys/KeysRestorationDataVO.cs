namespace Storylamp.Game.Economy;

public sealed class KeysRestorationDataVO
{
    /// <summary>Whether keys are below the cap and a countdown runs.</summary>
    [SaveStateProperty]
    public bool isRestoring;

    [SaveStateProperty("kr_ticks")]
    private long _ticks;

    /// <summary>When the countdown of the next key began.</summary>
    public DateTime startedRestoringTime
    {
        get => _ticks.ToUtcDate();
        set => _ticks = value.Ticks;
    }
}
