/*
 * Remembers which clip would be playing, without making a sound.
 */
using Storylamp.Engine.Audio;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentAudioPlayer(string name, IFacade facade) : Mediator(name, facade), IAudioPlayer
{
    private readonly HashSet<string> _clips = [];

    /// <summary>What plays now; null for silence.</summary>
    public string? Playing { get; private set; }

    public void AddAudioClip(AudioClip clip) => _clips.Add(clip.Name);

    public void Clear() => _clips.Clear();

    /// <summary>
    /// The change is immediate: both fades and the loop flag are ignored.
    /// </summary>
    public void ChangeClip(string clipName, float? fadeOutDuration, float? fadeInDuration, bool loop)
    {
        // Fails the test if the story plays a clip that was not added since the last Clear.
        Assert.Contains(clipName, _clips);
        Playing = clipName;
    }

    public void StopAndClear(bool fadeOut)
    {
        Playing = null;
        Clear();
    }
}
