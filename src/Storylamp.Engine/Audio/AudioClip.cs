using NVorbis;

namespace Storylamp.Engine.Audio;

/// <summary>A sound that is ready to play, held as 16 bit samples. It never changes, so any number of players may share it.</summary>
public sealed class AudioClip
{
    private const int ChunkFrames = 4096;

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
        try
        {
            using var reader = new VorbisReader(new MemoryStream(ogg, writable: false)) { ClipSamples = true };
            var samples = new short[checked(reader.TotalSamples * reader.Channels)];
            var chunk = new float[ChunkFrames * reader.Channels];
            int done = 0;
            while (done < samples.Length && reader.ReadSamples(chunk, 0, Math.Min(chunk.Length, samples.Length - done)) is > 0 and var got)
                foreach (float sample in chunk.AsSpan(0, got))
                    samples[done++] = (short)MathF.Round(sample * short.MaxValue);
            if (done == 0 || done < samples.Length) throw new InvalidDataException($"The sound \"{name}\" is cut short");
            return new AudioClip(name, reader.SampleRate, reader.Channels, samples);
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            throw new InvalidDataException($"The sound \"{name}\" cannot be read", error);
        }
    }
}
