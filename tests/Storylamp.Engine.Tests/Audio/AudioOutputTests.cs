/*
 * Covers the outputs that drive a mixer: a silent one on a fake clock, where sources move on
 * Update by the time that has passed, and the one that AudioOutput.Open picks for this machine.
 */
using Microsoft.Extensions.Time.Testing;
using Storylamp.Engine.Audio;

namespace Storylamp.Engine.Tests.Audio;

public sealed class AudioOutputTests
{
    [Fact]
    public void Without_a_device_clips_move_with_the_clock_and_end()
    {
        var time = new FakeTimeProvider();
        var mixer = new AudioMixer();
        using var output = new SilentAudioOutput(mixer, time);
        AudioSource call = mixer.Source(Tone.Level(0.5f, 3 * Tone.Rate)), music = mixer.Source(Tone.Level(0.5f, 2 * Tone.Rate), loop: true);
        call.Play();
        music.Play();

        time.Advance(TimeSpan.FromSeconds(2.5));
        output.Update();
        // The call has 3 seconds and stands at 2.5; the music has 2, so it is 0.5 into its second
        // round.
        Assert.Equal((2.5, 0.5), (call.Time, music.Time));

        time.Advance(TimeSpan.FromHours(1));
        output.Update();
        Assert.Equal((false, true), (call.IsPlaying, music.IsPlaying));
    }

    [Fact]
    public void Whatever_this_machine_has_an_output_opens_and_closes()
    {
        var mixer = new AudioMixer();
        using IAudioOutput output = AudioOutput.Open(mixer, TimeProvider.System);
        // Level 0 keeps the machine's speakers quiet.
        mixer.Source(Tone.Level(0)).Play();
        output.Update();
    }
}
