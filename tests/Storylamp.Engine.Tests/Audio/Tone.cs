using Storylamp.Engine.Audio;

namespace Storylamp.Engine.Tests.Audio;

/// <summary>Clips with samples that are easy to recognise, and what the mixer makes of them.</summary>
internal static class Tone
{
    public const int Rate = AudioMixer.SampleRate;

    public static AudioClip Level(float level, int samples = Rate) => Clip(samples, _ => level);

    /// <summary>Rises evenly from 0 to 0.5, so that a sample tells its place.</summary>
    public static AudioClip Ramp(int samples = Rate) => Clip(samples, i => 0.5f * i / samples);

    public static AudioClip Clip(int samples, Func<int, float> at, int rate = Rate) =>
        new("tone", rate, 1, [.. Enumerable.Range(0, samples).Select(i => (short)(at(i) * short.MaxValue))]);

    public static AudioSource Source(this AudioMixer mixer, AudioClip clip, bool loop = false) =>
        new(mixer.Music) { Clip = clip, Loop = loop };

    /// <summary>The left channel of the next stretch.</summary>
    public static float[] Hear(this AudioMixer mixer, int frames)
    {
        var stereo = new float[frames * 2];
        mixer.Mix(stereo);
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    public static float BiggestStep(this float[] samples) => samples.Zip(samples.Skip(1), (a, b) => Math.Abs(b - a)).Max();
}
