namespace Storylamp.Engine.Audio;

/// <summary>A sound that is ready to play, held as 16 bit samples. Any number of players may share it.</summary>
public sealed class AudioClip
{
    /// <param name="samples">The channels' samples in turn, as many of each.</param>
    public AudioClip(string name, int sampleRate, int channels, short[] samples)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(sampleRate);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(channels);
        if (samples.Length % channels != 0) throw new ArgumentException("The last frame is not whole", nameof(samples));
        (Name, SampleRate, Channels, Samples) = (name, sampleRate, channels, samples);
    }

    public string Name { get; }

    public int SampleRate { get; }

    public int Channels { get; }

    /// <summary>How many samples each channel has.</summary>
    public int SampleCount => Samples.Length / Channels;

    /// <summary>The length in seconds.</summary>
    public double Length => (double)SampleCount / SampleRate;

    internal short[] Samples { get; }

    /// <summary>
    /// Decodes an Ogg Vorbis file. A minute of music takes a few tenths of a second: call it away from the main thread.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes are not a whole Ogg Vorbis file.</exception>
    public static AudioClip Decode(string name, byte[] ogg)
    {
        var decoding = new AudioDecoding(name, ogg);
        decoding.Finish();
        return decoding.Clip;
    }

    /// <summary>
    /// A clip that can play at once, while the rest of it is still being decoded on another thread, much faster than it
    /// sounds. Should that fail, the rest is silence.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes do not begin as an Ogg Vorbis file.</exception>
    public static AudioClip DecodeAhead(string name, byte[] ogg)
    {
        var decoding = new AudioDecoding(name, ogg);
        ThreadPool.QueueUserWorkItem(_ => decoding.TryFinish());
        return decoding.Clip;
    }
}
