using Storylamp.Engine.Audio;

namespace Storylamp.Game.Story;

/// <summary>The recorded calls of the chapter; registered only when it has some.</summary>
public sealed class LoadedAudioCallsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "LoadedAudioCallsProxy";

    private readonly Dictionary<string, AudioClip> _clips = [];

    public void AddAudioClipName(AudioClip clip, string bundleName) => _clips.Add(bundleName, clip);

    public AudioClip? GetAudioClipByBundleName(string bundleName) => _clips.GetValueOrDefault(bundleName);
}
