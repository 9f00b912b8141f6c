using Storylamp.Engine.Audio;

namespace Storylamp.Game.Platform;

/// <summary>The music switch. The player's choice is remembered; an advertisement may silence the music for its own time.</summary>
public sealed class MusicMixerGroupMediator : Mediator
{
    public const string Name = "MusicMixerGroupMediator";
    public const string MusicDecibelsPrefsKey = "MusicDecibels";

    private const float EnabledVolume = 0;
    private const float DisabledVolume = -80;

    public MusicMixerGroupMediator(AudioGroup mixerGroup, IFacade facade)
        : base(Name, facade)
    {
        this.mixerGroup = mixerGroup;
        isMusicEnabled = facade.host.Preferences.GetInt(MusicDecibelsPrefsKey, fallback: 1) == 1;
        Unmute();
    }

    public AudioGroup mixerGroup { get; }

    public bool isMusicEnabled { get; private set; }

    public void SetMusicEnabled(bool enabled)
    {
        isMusicEnabled = enabled;
        Unmute();
        facade.host.Preferences.Set(MusicDecibelsPrefsKey, enabled ? 1 : 0);
    }

    public float GetVolume(bool enabled) => enabled ? EnabledVolume : DisabledVolume;

    /// <summary>Silences the music until <see cref="Unmute"/>, whatever the player has chosen.</summary>
    public void Mute() => mixerGroup.Decibels = DisabledVolume;

    public void Unmute() => mixerGroup.Decibels = GetVolume(isMusicEnabled);
}
