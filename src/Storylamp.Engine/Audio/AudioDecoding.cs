using NVorbis;

namespace Storylamp.Engine.Audio;

/// <summary>Turns the bytes of an Ogg Vorbis file into samples, from the first to the last.</summary>
internal sealed class AudioDecoding : IDisposable
{
    private const int ChunkFrames = 4096;

    private readonly string _name;
    private readonly VorbisReader _reader;
    private readonly float[] _chunk;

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
        _chunk = new float[ChunkFrames * Channels];
    }

    public int SampleRate => _reader.SampleRate;

    public int Channels => _reader.Channels;

    /// <summary>How many samples each channel has.</summary>
    public int SampleCount { get; }

    /// <param name="samples">Filled with the next samples, those of the channels in turn.</param>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public void Fill(Span<short> samples)
    {
        while (samples.Length > 0)
        {
            var wanted = Math.Min(_chunk.Length, samples.Length);
            var count = Guard(() => _reader.ReadSamples(_chunk, 0, wanted));
            if (count == 0)
                throw CutShort();
            for (var i = 0; i < count; i++)
                samples[i] = (short)MathF.Round(_chunk[i] * short.MaxValue);
            samples = samples[count..];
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
