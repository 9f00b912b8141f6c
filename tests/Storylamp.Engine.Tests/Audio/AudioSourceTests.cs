/*
 * Drives an AudioSource through a mixer and reads both its place and the samples that come out. A
 * source moves on when Hear mixes, by one sample for one frame if the rates agree, so expected
 * places can be counted. Changes of volume or place must glide instead of jump, hence levels are
 * looked at some frames after a change.
 */
using Storylamp.Engine.Audio;

namespace Storylamp.Engine.Tests.Audio;

public sealed class AudioSourceTests
{
    private readonly AudioMixer _mixer = new();

    [Fact]
    public void A_clip_plays_to_its_end_and_can_be_played_again()
    {
        AudioSource source = _mixer.Source(Tone.Level(0.5f, 1000));
        source.Play();
        Assert.Equal(0.5f, _mixer.Hear(999)[^1], 0.001f);
        Assert.True(source.IsPlaying);

        // One frame of the clip is left, so these ten run past its end into silence.
        Assert.Equal(0, _mixer.Hear(10)[^1]);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.TimeSamples);

        source.Play();
        Assert.Equal(0.5f, _mixer.Hear(10)[0], 0.001f);
    }

    [Fact]
    public void A_looping_clip_goes_on_without_a_gap()
    {
        // The clip is one period of a sine, so with a clean seam no step exceeds that of the wave,
        // 0.5 × 2π / 480 ≈ 0.0065. Ten rounds and a quarter end at its crest, 0.5.
        AudioSource source = _mixer.Source(Tone.Clip(480, i => 0.5f * MathF.Sin(MathF.Tau * i / 480)), loop: true);
        source.Play();
        float[] heard = _mixer.Hear(4800 + 120);
        Assert.True(heard.BiggestStep() < 0.01f);
        Assert.Equal(0.5f, heard[^1], 0.001f);
        Assert.Equal(120, source.TimeSamples);
    }

    [Fact]
    public void A_clip_of_another_rate_keeps_its_length_and_pitch()
    {
        // Sample 12000 of this clip is 0.25, and it is due at output frame 24000, half a second
        // in, because the mixer runs at twice the clip's rate.
        AudioSource source = _mixer.Source(Tone.Clip(24000, i => i / 48000f, rate: 24000));
        source.Play();
        Assert.Equal(0.25f, _mixer.Hear(24001)[^1], 0.001f);
        Assert.Equal(0.5, source.Time, 0.001);
        _mixer.Hear(24001);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Seeking_continues_from_the_new_place_playing_or_not()
    {
        AudioSource source = _mixer.Source(Tone.Ramp());
        source.Time = 0.5;
        Assert.False(source.IsPlaying);
        source.Play();
        _mixer.Hear(1000);
        Assert.Equal(25000, source.TimeSamples);

        source.TimeSamples = 40000;
        // Counted from 40000, the last of 2001 frames is sample 42000.
        Assert.Equal(0.5f * 42000 / 48000, _mixer.Hear(2001)[^1], 0.001f);
        // A time beyond the end becomes the last sample.
        source.Time = 99;
        Assert.Equal(47999, source.TimeSamples);
    }

    [Fact]
    public void Pause_keeps_the_place_and_stop_forgets_it()
    {
        AudioSource source = _mixer.Source(Tone.Ramp());
        source.Play();
        _mixer.Hear(5000);
        source.Pause();
        _mixer.Hear(5000);
        Assert.Equal(5000, source.TimeSamples);
        source.Play();
        _mixer.Hear(1000);
        Assert.Equal(6000, source.TimeSamples);
        source.Stop();
        Assert.Equal(0, source.TimeSamples);
    }

    public static TheoryData<string, Action<AudioSource>> Interruptions => new()
    {
        { "pause", source => source.Pause() },
        { "stop", source => source.Stop() },
        { "seek", source => source.TimeSamples = 30000 },
        { "another clip", source => source.Clip = Tone.Level(0.1f) },
        { "silence", source => source.Volume = 0 },
        { "half as loud", source => source.Volume = 0.5f },
    };

    [Theory]
    [MemberData(nameof(Interruptions))]
    public void Nothing_that_is_done_to_a_source_clicks(string name, Action<AudioSource> interrupt)
    {
        AudioSource source = _mixer.Source(Tone.Level(0.7f));
        source.Play();
        float[] before = _mixer.Hear(1000);
        interrupt(source);
        // Joined with what came before, so that the step at the moment of the interruption counts
        // too. A fall from 0.7 to silence by less than 0.002 a frame needs more than 350 frames.
        float[] heard = [.. before, .. _mixer.Hear(2000)];
        Assert.True(heard.BiggestStep() < 0.002f, name);
    }

    [Fact]
    public void Two_sources_cross_fade_at_an_even_level()
    {
        AudioSource old = _mixer.Source(Tone.Level(0.5f)), next = _mixer.Source(Tone.Level(0.5f));
        next.Volume = 0;
        old.Play();
        next.Play();
        // Twenty steps of 800 frames are 16000, well within the clips. The two volumes add up to
        // 1, so the sum stays 0.5 as long as both glide to their new values at the same pace.
        for (int step = 1; step <= 20; step++)
        {
            (old.Volume, next.Volume) = (1 - (step / 20f), step / 20f);
            Assert.All(_mixer.Hear(800), sample => Assert.Equal(0.5f, sample, 0.001f));
        }
    }
}
