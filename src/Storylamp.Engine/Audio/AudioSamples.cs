namespace Storylamp.Engine.Audio;

/// <summary>The samples of a clip, of which the later ones may still be on their way.</summary>
/// <param name="values">The channels' samples in turn.</param>
/// <param name="readyCount">How many samples of each channel are there.</param>
internal sealed class AudioSamples(short[] values, int readyCount)
{
    private int _readyCount = readyCount;

    public short[] Values => values;

    /// <summary>How many samples of each channel can be heard already.</summary>
    public int ReadyCount
    {
        get => Volatile.Read(ref _readyCount);
        set => Volatile.Write(ref _readyCount, value);
    }
}
