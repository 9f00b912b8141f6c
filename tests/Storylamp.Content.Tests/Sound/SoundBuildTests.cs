/*
 * Renders small scores and measures what a listener would get: length, pitch, loudness, silence
 * and jumps between neighbouring samples. The usual way leads from score text through
 * SoundBuild.RenderScore to file bytes, then through AudioClip and an AudioMixer back to samples.
 * Hear does the playing for decoded clips, while the tests of AudioClip.Open mix by themselves,
 * because decoding may lag behind the mixer there.
 */
using Storylamp.Content.Sound;
using Storylamp.Content.Sound.Instruments;
using Storylamp.Engine.Audio;

namespace Storylamp.Content.Tests.Sound;

public sealed class SoundBuildTests
{
    /// <summary>
    /// One beat of a4 and half a beat of rest at tempo 60 make 1.5 seconds, which is 72000 frames
    /// at 48000 a second.
    /// </summary>
    private const string Loop = "tempo 60\nloop\nloudness -18\npart tone beep room 0\ntone a4:1 _:0.5";

    [Fact]
    public void A_loop_comes_back_from_its_file_to_the_sample_and_in_tune()
    {
        AudioClip clip = AudioClip.Decode("tone", SoundBuild.RenderScore(Loop));
        Assert.Equal((48000, 2, 72000), (clip.SampleRate, clip.Channels, clip.SampleCount));

        float[] heard = Hear(clip, 48000);
        // A pure tone rises through zero once a period, so a second of a4 at 440 Hz has about 440
        // rises.
        int rises = heard.Zip(heard.Skip(1)).Count(pair => pair is { First: < 0, Second: >= 0 });
        Assert.InRange(rises, 438, 442);
    }

    [Fact]
    public void The_end_of_a_loop_rings_on_into_its_beginning()
    {
        AudioClip clip = AudioClip.Decode("harp", SoundBuild.RenderScore("tempo 60\nloop\npart harp harp room 50\nharp -:1 c3:1"));
        // Two rounds are heard, and the step is taken from 100 places around the seam between
        // them. The score opens with a rest, so sound in the first 2000 frames has to come from
        // the tail of c3.
        float[] heard = Hear(clip, clip.SampleCount * 2);
        float step = heard.Zip(heard.Skip(1), (a, b) => Math.Abs(b - a)).Skip(clip.SampleCount - 50).Take(100).Max();
        Assert.True(heard[..2000].Max() > 0.005f, "The tail is missing");
        Assert.True(step < 0.01f, $"The seam jumps by {step}");
    }

    [Theory]
    [InlineData(-18)]
    [InlineData(-28)]
    public void A_piece_is_as_loud_as_its_score_says_and_never_touches_the_limit(double loudness)
    {
        string score = $"tempo 60\nloudness {loudness}\npart a felt\npart b drum\na c4+e4+g4:1 f4 g4 c5\nb ff c2:1 c2 c2 c2";
        Stereo sound = new Performance(ScoreReader.Read(score), null).Play();
        Assert.Equal(loudness, Loudness.Of(sound), 0.5);
        Assert.True(sound.Left.Concat(sound.Right).Max(Math.Abs) < 0.9f);
    }

    [Fact]
    public void The_same_score_gives_the_same_bytes()
    {
        const string score = "tempo 60\npart a harp\npart b brush\npart c pad\na c4:0.2 e4\nb c7:0.4\nc c4:0.4";
        Assert.Equal(SoundBuild.RenderScore(score), SoundBuild.RenderScore(score));
    }

    [Fact]
    public void A_call_plays_the_recording_that_lies_beside_it()
    {
        byte[] voice = SoundBuild.RenderScore(Loop);
        // The rest fills the first second, so the voice is due at frame 48000. The checks below
        // stay clear of that frame on both sides.
        byte[] call = SoundBuild.RenderScore("tempo 60\npart voice jonah.ogg room 0\nvoice -:1 c4:1", name => name == "jonah.ogg" ? voice : []);
        float[] heard = Hear(AudioClip.Decode("call", call), 96000);
        Assert.True(heard[..45000].Max() < 0.01f);
        Assert.True(heard[50000..].Max() > 0.1f);
    }

    [Fact]
    public void A_clip_that_is_decoded_while_it_plays_loses_nothing_of_its_beginning()
    {
        byte[] file = SoundBuild.RenderScore(Loop);
        float[] whole = Hear(AudioClip.Decode("tone", file), 1000);
        AudioClip clip = AudioClip.Open("tone", file);
        var mixer = new AudioMixer();
        new AudioSource(mixer.Music) { Clip = clip }.Play();
        var stereo = new float[2000];
        // Mixes into the same buffer until something sounds. That first audible block must equal
        // the beginning of the clip, so the silent rounds before it may not use up any samples.
        SpinWait.SpinUntil(() =>
        {
            mixer.Mix(stereo);
            return stereo.Any(sample => sample != 0);
        }, TimeSpan.FromSeconds(20));
        Assert.Equal(whole, stereo.Where((_, i) => i % 2 == 0));
    }

    [Fact]
    public void A_long_clip_that_is_decoded_bit_by_bit_goes_round_as_if_it_were_whole()
    {
        byte[] file = SoundBuild.RenderScore("tempo 60\nloop\npart harp harp\nharp c4:1 e4 g4 c5 e5 c5 g4 e4");
        AudioClip clip = AudioClip.Open("harp", file);
        const int frames = 18 * Stereo.Rate;
        float[] whole = Hear(AudioClip.Decode("harp", file), frames);
        var mixer = new AudioMixer();
        var source = new AudioSource(mixer.Music) { Clip = clip, Loop = true };
        source.Play();
        var heard = new List<float>();
        var part = new float[2 * 480];
        Assert.True(SpinWait.SpinUntil(() =>
        {
            int from = source.TimeSamples;
            mixer.Mix(part);
            // Counts how far the source really moved, since frames beyond that hold no part of the
            // clip when decoding lags. Adding SampleCount keeps the number positive over the seam:
            // from 100 before the end to place 380 is 480.
            int count = (source.TimeSamples - from + clip.SampleCount) % clip.SampleCount;
            heard.AddRange(part.Where((_, i) => i % 2 == 0).Take(count));
            return heard.Count >= frames;
        }, TimeSpan.FromSeconds(60)));
        Assert.Equal(whole, heard.Take(frames));
    }

    [Theory]
    [InlineData("strings")]
    [InlineData("cello")]
    [InlineData("flute")]
    [InlineData("clarinet")]
    [InlineData("trumpet")]
    [InlineData("accordion")]
    public void A_held_instrument_sounds_longer_than_its_recording_and_without_a_gap(string instrument)
    {
        Stereo sound = Orchestra.ByName[instrument].Play(new Note(0, 12, 64, 1), new Dice(1));
        // Seconds 2 to 10 are cut into 80 pieces of a tenth of a second, with the root mean square
        // of each. A gap would pull a piece below a third of the average.
        double[] levels = [.. sound.Left.Skip(2 * Stereo.Rate).Take(8 * Stereo.Rate).Chunk(Stereo.Rate / 10)
            .Select(part => Math.Sqrt(part.Average(sample => sample * sample)))];
        Assert.True(levels.Min() > levels.Average() / 3, $"{levels.Min()} of {levels.Average()}");
    }

    [Fact]
    public void Half_a_file_is_no_sound()
    {
        byte[] whole = SoundBuild.RenderScore(Loop);
        Assert.Throws<InvalidDataException>(() => AudioClip.Decode("tone", whole[..(whole.Length / 2)]));
    }

    private static float[] Hear(AudioClip clip, int frames)
    {
        var mixer = new AudioMixer();
        // Looping lets a caller ask for more frames than the clip has. Left and right samples
        // alternate in the buffer, so the even places are the left channel.
        new AudioSource(mixer.Music) { Clip = clip, Loop = true }.Play();
        var stereo = new float[frames * 2];
        mixer.Mix(stereo);
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }
}
