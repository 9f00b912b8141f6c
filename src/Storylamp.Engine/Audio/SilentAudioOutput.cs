namespace Storylamp.Engine.Audio;

/// <summary>Plays unheard, in step with a clock: for tests and for machines without sound. Clips still move on and end.</summary>
public sealed class SilentAudioOutput(AudioMixer mixer, TimeProvider time) : IAudioOutput
{
    private readonly long _start = time.GetTimestamp();
    private long _framesDone;

    public void Update()
    {
        long frames = (long)(time.GetElapsedTime(_start).TotalSeconds * AudioMixer.SampleRate);
        mixer.Skip(frames - _framesDone);
        _framesDone = frames;
    }

    public void Dispose()
    {
    }
}
