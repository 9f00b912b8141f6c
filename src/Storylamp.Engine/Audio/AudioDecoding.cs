using NVorbis;

namespace Storylamp.Engine.Audio;

/// <summary>Turns the bytes of an Ogg Vorbis file into samples, from the first to the last.</summary>
internal sealed class AudioDecoding : IDisposable
{
    private const int ChunkFrames = 4096;

    private readonly string _name;
    private readonly VorbisReader _reader;

    /// <exception cref="InvalidDataException">The bytes do not begin and end as an Ogg Vorbis file.</exception>
    public AudioDecoding(string name, byte[] ogg)
    {
        _name = name;
        (_reader, SampleCount) = Guard(() =>
        {
            var reader = new VorbisReader(new MemoryStream(ogg, writable: false)) { ClipSamples = true };
            return (reader, checked((int)reader.TotalSamples));
        });
        if (SampleCount == 0)
            throw CutShort();
    }

    public int SampleRate => _reader.SampleRate;

    public int Channels => _reader.Channels;

    /// <summary>How many samples each channel has.</summary>
    public int SampleCount { get; }

    /// <param name="samples">Filled with the channels' samples in turn.</param>
    /// <param name="onProgress">Told how many samples of each channel are there.</param>
    /// <param name="isEnough">Asked now and then whether to stop before the end.</param>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public void Fill(short[] samples, Action<int> onProgress, Func<bool>? isEnough = null)
    {
        var chunk = new float[ChunkFrames * Channels];
        for (var done = 0; done < samples.Length && isEnough?.Invoke() != true; onProgress(done / Channels))
        {
            var count = Guard(() => _reader.ReadSamples(chunk, 0, Math.Min(chunk.Length, samples.Length - done)));
            if (count == 0)
                throw CutShort();
            foreach (float sample in chunk.AsSpan(0, count))
                samples[done++] = (short)MathF.Round(sample * short.MaxValue);
        }
    }

    public void Dispose() => _reader.Dispose();

    private InvalidDataException CutShort() => new($"The sound \"{_name}\" is cut short");

    private T Guard<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            throw new InvalidDataException($"The sound \"{_name}\" cannot be read", error);
        }
    }
}
