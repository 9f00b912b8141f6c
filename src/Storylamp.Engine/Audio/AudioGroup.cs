namespace Storylamp.Engine.Audio;

/// <summary>Sounds that are turned up and down together, such as all music.</summary>
public sealed class AudioGroup
{
    private const float SilentDecibels = -80;
    private volatile float _decibels;

    internal AudioGroup(AudioMixer mixer) => Mixer = mixer;

    /// <summary>The gain of the whole group; 0 leaves it as it is, -80 and less is silence.</summary>
    public float Decibels
    {
        get => _decibels;
        set => _decibels = value;
    }

    internal AudioMixer Mixer { get; }

    internal float Gain => _decibels <= SilentDecibels ? 0 : MathF.Pow(10, _decibels / 20);

    /// <summary>Plays a short effect to its end; any number may sound at once.</summary>
    public void PlayOnce(AudioClip clip, float volume = 1) => Mixer.Start(new Voice(clip, this, 0, false, volume));
}
