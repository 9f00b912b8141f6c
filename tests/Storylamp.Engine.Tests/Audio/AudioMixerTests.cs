/*
 * Plays mostly clips of constant level through an AudioMixer, so that the expected output is plain
 * arithmetic on levels. Each test gets a mixer of its own, since xUnit creates the class anew for
 * each one.
 */
using Storylamp.Engine.Audio;

namespace Storylamp.Engine.Tests.Audio;

public sealed class AudioMixerTests
{
    private readonly AudioMixer _mixer = new();

    [Fact]
    public void Many_effects_sound_together_over_the_music()
    {
        // At frame 50 everything sounds: 0.25 + 40 × 0.01 = 0.65. The effects end after 100
        // frames, so frame 150 has the music alone.
        _mixer.Source(Tone.Level(0.25f)).Play();
        for (int i = 0; i < 40; i++) _mixer.Effects.PlayOnce(Tone.Level(0.01f, 100));
        float[] heard = _mixer.Hear(200);
        Assert.Equal(0.65f, heard[50], 0.01f);
        Assert.Equal(0.25f, heard[150], 0.001f);
    }

    /// <summary>
    /// The factor is 10^(dB / 20): -6.0206 halves 0.5 to 0.25, and -80 leaves 0.00005, which passes
    /// as 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0.5f)]
    [InlineData(-6.0206f, 0.25f)]
    [InlineData(-80, 0)]
    public void A_group_is_turned_down_by_decibels_and_leaves_the_other_alone(float decibels, float expected)
    {
        _mixer.Source(Tone.Level(0.5f)).Play();
        _mixer.Hear(100);
        _mixer.Music.Decibels = decibels;
        float[] heard = _mixer.Hear(2000);
        Assert.True(heard.BiggestStep() < 0.001f);
        Assert.Equal(expected, heard[^1], 0.001f);

        _mixer.Effects.PlayOnce(Tone.Level(0.2f));
        Assert.Equal(expected + 0.2f, _mixer.Hear(10)[^1], 0.001f);
    }

    [Fact]
    public void Too_loud_a_sum_stays_within_the_range()
    {
        for (int i = 0; i < 10; i++) _mixer.Effects.PlayOnce(Tone.Level(0.9f));
        Assert.All(_mixer.Hear(100), sample => Assert.InRange(sample, 0.9f, 1f));
    }

    [Fact]
    public void Mixing_leaves_no_garbage()
    {
        var buffer = new float[960];
        _mixer.Source(Tone.Level(0.1f, 100), loop: true).Play();
        // A first round before the count keeps one-time allocations out of it.
        _mixer.Mix(buffer);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) _mixer.Mix(buffer);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
