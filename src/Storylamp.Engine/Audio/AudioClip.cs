namespace Storylamp.Engine.Audio;

/// <summary>
/// A sound, as 16 bit samples or as the file that they come from. Any number of players may share it. Of a long one from a
/// file, no more than the next seconds are ever decoded.
/// </summary>
public sealed class AudioClip
{
    private readonly byte[] _file = [];
    private readonly Lock _gate = new();
    private AudioSamples? _samples;

    /// <param name="samples">The channels' samples in turn, as many of each.</param>
    public AudioClip(string name, int sampleRate, int channels, short[] samples)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(sampleRate);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(channels);
        if (samples.Length % channels != 0) throw new ArgumentException("The last frame is not whole", nameof(samples));
        (Name, SampleRate, Channels, SampleCount) = (name, sampleRate, channels, samples.Length / channels);
        _samples = new AudioSamples(samples, AudioSamples.All);
    }

    private AudioClip(string name, byte[] file)
    {
        using var decoding = new AudioDecoding(name, file);
        (Name, SampleRate, Channels, SampleCount) = (name, decoding.SampleRate, decoding.Channels, decoding.SampleCount);
        _file = file;
    }

    public string Name { get; }

    public int SampleRate { get; }

    public int Channels { get; }

    /// <summary>How many samples each channel has.</summary>
    public int SampleCount { get; }

    /// <summary>The length in seconds.</summary>
    public double Length => (double)SampleCount / SampleRate;

    /// <summary>
    /// Decodes an Ogg Vorbis file. A minute of music takes a few tenths of a second: call it away from the main thread.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes are not a whole Ogg Vorbis file.</exception>
    public static AudioClip Decode(string name, byte[] ogg)
    {
        using var decoding = new AudioDecoding(name, ogg);
        var samples = new short[decoding.SampleCount * decoding.Channels];
        decoding.Fill(samples);
        return new AudioClip(name, decoding.SampleRate, decoding.Channels, samples);
    }

    /// <summary>
    /// A clip that is decoded when it plays, on another thread and much faster than it sounds. Where the file turns out to be
    /// damaged, it falls silent.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes do not begin and end as an Ogg Vorbis file.</exception>
    public static AudioClip Open(string name, byte[] ogg) => new(name, ogg);

    /// <summary>The samples for one player. A short sound has them ready from the second time on.</summary>
    internal AudioSamples Lend()
    {
        if (SampleCount > AudioStream.Ahead && _samples == null)
            return new AudioStream(this, () => new AudioDecoding(Name, _file));
        lock (_gate)
        {
            if (_samples == null)
            {
                var samples = _samples = new AudioSamples(new short[SampleCount * Channels], 0);
                ThreadPool.QueueUserWorkItem(_ => Decode(samples));
            }
            return _samples;
        }
    }

    private void Decode(AudioSamples samples)
    {
        try
        {
            using var decoding = new AudioDecoding(Name, _file);
            decoding.Fill(samples.Values);
        }
        catch (InvalidDataException)
        {
            // What is missing stays silent.
        }
        samples.ReadyCount = AudioSamples.All;
    }
}
