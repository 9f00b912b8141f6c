namespace Storylamp.Engine.Audio;

/// <summary>
/// The samples of a clip as its players hear them, counted from the clip's start on. The later ones may still be on their way.
/// </summary>
/// <param name="values">The channels' samples in turn. What is heard after the last one stands at the beginning.</param>
/// <param name="readyCount">How many samples of each channel are there.</param>
internal class AudioSamples(short[] values, long readyCount)
{
    /// <summary>Nothing more is to come.</summary>
    public const long All = long.MaxValue;

    private long _readyCount = readyCount;

    public short[] Values => values;

    /// <summary>How many samples of each channel could be heard until now.</summary>
    public long ReadyCount
    {
        get => Volatile.Read(ref _readyCount);
        set => Volatile.Write(ref _readyCount, value);
    }

    /// <summary>Told by the player where it is.</summary>
    public virtual void Follow(long place)
    {
    }
}
