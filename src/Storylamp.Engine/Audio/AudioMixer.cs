namespace Storylamp.Engine.Audio;

/// <summary>
/// Adds up everything that sounds. An output asks it for samples on a thread of its own; the game may use the groups and
/// sources from any thread.
/// </summary>
public sealed class AudioMixer
{
    public const int SampleRate = 48000;
    public const int Channels = 2;

    private const float Knee = 0.8f;

    private readonly List<Voice> _voices = [];

    public AudioMixer() => (Music, Effects) = (new AudioGroup(this), new AudioGroup(this));

    public AudioGroup Music { get; }

    /// <summary>Everything that the music switch leaves on: interface sounds and recorded calls.</summary>
    public AudioGroup Effects { get; }

    /// <summary>Guards every voice and source of this mixer.</summary>
    internal Lock Gate { get; } = new();

    /// <summary>Fills the buffer with the next stretch of sound, left and right in turn.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        lock (Gate)
            for (int i = _voices.Count - 1; i >= 0; i--)
                if (!_voices[i].AddTo(stereo))
                    _voices.RemoveAt(i);
        foreach (ref float sample in stereo)
            if (MathF.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + ((1 - Knee) * MathF.Tanh((MathF.Abs(sample) - Knee) / (1 - Knee))), sample);
    }

    /// <summary>Lets that much time pass for everything that plays, unheard.</summary>
    public void Skip(long frames)
    {
        lock (Gate)
            for (int i = _voices.Count - 1; i >= 0; i--)
                if (!_voices[i].Skip(frames))
                    _voices.RemoveAt(i);
    }

    internal void Start(Voice voice)
    {
        lock (Gate) _voices.Add(voice);
    }
}
