namespace Storylamp.Engine.Audio;

public static class AudioOutput
{
    /// <summary>Opens the system's own sound device, or, where there is none, an output that plays unheard.</summary>
    public static IAudioOutput Open(AudioMixer mixer, TimeProvider time) =>
        SdlAudioOutput.TryOpen(mixer) as IAudioOutput ?? new SilentAudioOutput(mixer, time);
}
