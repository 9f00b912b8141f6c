/*
 * Passes each call of IAudioPlayer on to a single AudioSourcePlayer, made together with the
 * mediator and run by the host's loop. A subclass only picks the name and the AudioGroup, so a
 * change here reaches all subclasses.
 */
using Storylamp.Engine.Audio;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>Gives the game one of its two players, which live as long as it.</summary>
public abstract class AudioSourcePlayerMediator(string name, AudioGroup group, IFacade facade) : Mediator(name, facade), IAudioPlayer
{
    public AudioSourcePlayer player { get; } = new(new AudioSource(group), facade.host.Loop);

    public void AddAudioClip(AudioClip clip) => player.AddAudioClip(clip);

    public void Clear() => player.Clear();

    public void ChangeClip(string clipName, float? fadeOutDuration, float? fadeInDuration, bool loop) =>
        player.ChangeClip(clipName, fadeOutDuration, fadeInDuration, loop);

    public void StopAndClear(bool fadeOut) => player.StopAndClear(fadeOut);
}
