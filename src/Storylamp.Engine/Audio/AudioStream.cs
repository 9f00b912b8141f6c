namespace Storylamp.Engine.Audio;

/// <summary>
/// The next seconds of a long clip for one player. They are decoded on another thread, much faster than they sound, over and
/// over: after the clip's end comes its beginning again. Where the file turns out to be damaged, it falls silent.
/// </summary>
internal sealed class AudioStream(AudioClip clip, Func<AudioDecoding> open) : AudioSamples(new short[Ahead * clip.Channels], 0)
{
    /// <summary>How many samples of each channel are held.</summary>
    public const int Ahead = 6 * AudioMixer.SampleRate;

    private const int Chunk = 4096;

    private readonly short[] _chunk = new short[Chunk * clip.Channels];
    private AudioDecoding? _decoding;
    private int _decoded;
    private bool _isDamaged;
    private long _place;
    private int _isFilling;

    public override void Follow(long place)
    {
        Volatile.Write(ref _place, place);
        if (ReadyCount - place < Ahead / 2 && Interlocked.Exchange(ref _isFilling, 1) == 0)
            ThreadPool.QueueUserWorkItem(_ => Fill());
    }

    private void Fill()
    {
        // A player that went on unheard may be whole turns ahead.
        ReadyCount += Math.Max(0, Volatile.Read(ref _place) - ReadyCount) / clip.SampleCount * clip.SampleCount;
        while (ReadyCount - Volatile.Read(ref _place) < Ahead - Chunk)
        {
            var count = Decode();
            var at = ReadyCount * clip.Channels;
            for (var i = 0; i < count * clip.Channels; i++)
                Values[(at + i) % Values.Length] = _chunk[i];
            ReadyCount += count;
        }
        Volatile.Write(ref _isFilling, 0);
    }

    private int Decode()
    {
        var count = Math.Min(Chunk, clip.SampleCount - _decoded);
        try
        {
            if (!_isDamaged)
                (_decoding ??= open()).Fill(_chunk.AsSpan(0, count * clip.Channels));
        }
        catch (InvalidDataException)
        {
            _isDamaged = true;
        }
        if (_isDamaged)
            Array.Clear(_chunk);
        _decoded += count;
        if (_decoded == clip.SampleCount)
        {
            _decoding?.Dispose();
            (_decoding, _decoded) = (null, 0);
        }
        return count;
    }
}
