using NVorbis;

namespace Storylamp.Engine.Audio;

/// <summary>Fills a clip with the sound of an Ogg Vorbis file. Its first moments are there from the start.</summary>
internal sealed class AudioDecoding
{
    private const int ChunkFrames = 4096;

    private readonly string _name;
    private readonly VorbisReader _reader;
    private readonly float[] _chunk;
    private int _done;

    public AudioDecoding(string name, byte[] ogg)
    {
        _name = name;
        (_reader, Clip) = Guard(() =>
        {
            var reader = new VorbisReader(new MemoryStream(ogg, writable: false)) { ClipSamples = true };
            var samples = new short[checked(reader.TotalSamples * reader.Channels)];
            return (reader, new AudioClip(name, reader.SampleRate, reader.Channels, samples));
        });
        _chunk = new float[ChunkFrames * Clip.Channels];
        if (!Guard(ReadChunk))
            throw CutShort();
    }

    public AudioClip Clip { get; }

    public void Finish()
    {
        using (_reader)
        {
            while (_done < Clip.Samples.Length)
            {
                if (!Guard(ReadChunk))
                    throw CutShort();
            }
        }
    }

    public void TryFinish()
    {
        try
        {
            Finish();
        }
        catch (InvalidDataException)
        {
        }
    }

    private bool ReadChunk()
    {
        var count = _reader.ReadSamples(_chunk, 0, Math.Min(_chunk.Length, Clip.Samples.Length - _done));
        foreach (float sample in _chunk.AsSpan(0, count))
            Clip.Samples[_done++] = (short)MathF.Round(sample * short.MaxValue);
        return count > 0;
    }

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
