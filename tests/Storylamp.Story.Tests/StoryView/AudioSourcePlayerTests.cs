/*
 * Checks how a player changes, fades, stops and repeats clips on a single audio source. The player
 * moves on with the game loop, so each test asks for something, runs the game for some seconds and
 * then reads the clip, the volume or the number of ends. Clips must be added before they are asked
 * for, and are found whatever the case of their names. Several tests ask for a second thing while
 * a fade still runs, because that is where an older request could win over a newer one.
 */
using Storylamp.Engine.Audio;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Tests.StoryView;

public sealed class AudioSourcePlayerTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly AudioSource _source;
    private readonly AudioSourcePlayer _player;
    private int _ends;

    public AudioSourcePlayerTests()
    {
        _source = new AudioSource(_game.Host.Sound.Music);
        _player = new AudioSourcePlayer(_source, _game.Host.Loop);
        _player.audioHasReachedTheEndEvent += () => _ends++;
        // 4000 samples on one channel at 1000 a second last 4 seconds, which the tests about the
        // end of a clip rely on.
        foreach (var name in (string[])["Calm", "Storm"])
            _player.AddAudioClip(new AudioClip(name, 1000, 1, new short[4000]));
    }

    [Fact]
    public void One_clip_goes_softly_before_the_next_one_comes()
    {
        _player.ChangeClip("calm", null, null, loop: true);
        _game.RunFor(1);
        Assert.Equal(1, _source.Volume);
        _player.ChangeClip("storm", 1, 1, loop: true);
        // Halfway through the one-second fade out Calm is still the clip, at about half its
        // volume. The two seconds that follow cover the other half second and the full second in
        // which Storm rises.
        _game.RunFor(0.5);
        Assert.Equal("Calm", _source.Clip!.Name);
        Assert.Equal(0.5, _source.Volume, 1);
        _game.RunFor(2);
        Assert.Equal(("Storm", 1f, true), (_source.Clip!.Name, _source.Volume, _source.IsPlaying));
    }

    [Fact]
    public void Silence_that_is_asked_for_between_two_clips_holds_for_the_next()
    {
        _player.ChangeClip("calm", 0, 0, loop: true);
        _player.ChangeClip("storm", null, null, loop: true);
        // Storm is still waiting for Calm to fade, so the silence has to be kept as the volume
        // Storm will rise to.
        _player.FadeToTargetVolume(0);
        _game.RunFor(2);
        Assert.Equal(("Storm", 0f), (_source.Clip!.Name, _source.Volume));
    }

    [Fact]
    public void A_clip_that_was_asked_for_before_a_stop_does_not_play_after_it()
    {
        _player.ChangeClip("calm", 0, 0, loop: true);
        _player.ChangeClip("storm", null, null, loop: true);
        // Stopping must also forget Storm, which waits for its turn. Otherwise it would begin
        // during the next two seconds.
        _player.StopAndClear(fadeOut: false);
        _game.RunFor(2);
        Assert.Null(_source.Clip);
    }

    [Fact]
    public void A_clip_that_comes_while_the_last_one_fades_away_stays_known()
    {
        _player.ChangeClip("calm", 0, 0, loop: true);
        _player.StopAndClear(fadeOut: true);
        // Rain arrives during the fade, before the clearing is done, and must not be swept away
        // with the older clips.
        _player.AddAudioClip(new AudioClip("Rain", 1000, 1, new short[4000]));
        _game.RunFor(2);
        Assert.Null(_source.Clip);
        _player.ChangeClip("rain", 0, 0, loop: true);
        Assert.Equal("Rain", _source.Clip!.Name);
    }

    [Fact]
    public void Where_no_clip_is_left_none_comes_to_its_end()
    {
        _player.ChangeClip("calm", 0, 0, loop: false);
        _player.Stop();
        _player.Resume();
        _game.RunFor(0.1);
        Assert.Equal(0, _ends);
    }

    [Fact]
    public void The_end_of_a_clip_is_told_each_time_and_going_back_does_not_play()
    {
        _player.ChangeClip("calm", 0, 0, loop: false);
        _game.RunFor(4.1);
        Assert.Equal((1, true), (_ends, _player.IsCompleted));
        // Half of the clip leaves 2 seconds, so 3 seconds would reach the end a second time if the
        // jump had started it playing.
        _player.SetCurrentClipProgress(0.5);
        _game.RunFor(3);
        Assert.Equal((1, false), (_ends, _player.IsCompleted));
        _player.Repeat();
        _game.RunFor(4.1);
        Assert.Equal(2, _ends);
    }

    public void Dispose() => _game.Dispose();
}
