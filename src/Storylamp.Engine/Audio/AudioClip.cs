namespace Storylamp.Engine.Audio;

/// <summary>A sound, held as 16 bit samples. Any number of players may share it.</summary>
public sealed class AudioClip : IDisposable
{
    private AudioDecoding? _waiting;
    private int _readyCount;
    private volatile bool _isUnwanted;

    /// <param name="samples">The channels' samples in turn, as many of each.</param>
    public AudioClip(string name, int sampleRate, int channels, short[] samples)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(sampleRate);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(channels);
        if (samples.Length % channels != 0) throw new ArgumentException("The last frame is not whole", nameof(samples));
        (Name, SampleRate, Channels, Samples) = (name, sampleRate, channels, samples);
        SampleCount = _readyCount = samples.Length / channels;
    }

    private AudioClip(string name, AudioDecoding decoding)
    {
        (Name, SampleRate, Channels, SampleCount) = (name, decoding.SampleRate, decoding.Channels, decoding.SampleCount);
        _waiting = decoding;
    }

    public string Name { get; }

    public int SampleRate { get; }

    public int Channels { get; }

    /// <summary>How many samples each channel has.</summary>
    public int SampleCount { get; }

    /// <summary>The length in seconds.</summary>
    public double Length => (double)SampleCount / SampleRate;

    internal short[] Samples { get; private set; } = [];

    /// <summary>How many samples of each channel can be heard already.</summary>
    internal int ReadyCount => Volatile.Read(ref _readyCount);

    /// <summary>
    /// Decodes an Ogg Vorbis file. A minute of music takes a few tenths of a second: call it away from the main thread.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes are not a whole Ogg Vorbis file.</exception>
    public static AudioClip Decode(string name, byte[] ogg)
    {
        using var decoding = new AudioDecoding(name, ogg);
        var samples = new short[decoding.SampleCount * decoding.Channels];
        decoding.Fill(samples, _ => { });
        return new AudioClip(name, decoding.SampleRate, decoding.Channels, samples);
    }

    /// <summary>
    /// A clip that is decoded when it first plays, on another thread and much faster than it sounds. Where the file turns
    /// out to be damaged, it falls silent.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes do not begin and end as an Ogg Vorbis file.</exception>
    public static AudioClip Open(string name, byte[] ogg) => new(name, new AudioDecoding(name, ogg));

    /// <summary>Ends the decoding, if it is still going on: the rest stays silent.</summary>
    public void Dispose() => _isUnwanted = true;

    /// <summary>Called before the clip plays.</summary>
    internal void Prepare()
    {
        if (Interlocked.Exchange(ref _waiting, null) is not { } decoding)
            return;
        Samples = new short[SampleCount * Channels];
        ThreadPool.QueueUserWorkItem(_ => Finish(decoding));
    }

    private void Finish(AudioDecoding decoding)
    {
        using (decoding)
        {
            try
            {
                decoding.Fill(Samples, count => Volatile.Write(ref _readyCount, count), () => _isUnwanted);
            }
            catch (InvalidDataException)
            {
                // What is missing stays silent.
            }
            Volatile.Write(ref _readyCount, SampleCount);
        }
    }
}
