using Storylamp.Engine.Audio;

namespace Storylamp.Game.Story;

/// <summary>Plays one clip at a time out of those it knows: the mediators "MusicPlayerMediator" and "AudioCallsPlayerMediator".</summary>
public interface IAudioPlayer
{
    const string MusicMediatorName = "MusicPlayerMediator";
    const string CallsMediatorName = "AudioCallsPlayerMediator";

    void AddAudioClip(AudioClip clip);

    /// <summary>Forgets the clips; what plays plays on.</summary>
    void Clear();

    /// <param name="clipName">Case does not matter.</param>
    /// <param name="fadeOutDuration">In seconds; null for the usual one.</param>
    /// <param name="fadeInDuration">In seconds; null for the usual one.</param>
    /// <param name="loop">Whether it begins again at its end.</param>
    void ChangeClip(string clipName, float? fadeOutDuration, float? fadeInDuration, bool loop);

    void StopAndClear(bool fadeOut);
}
