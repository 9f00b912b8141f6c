/*
 * Plays clips by name out of one bundle, whose loading either of two notices starts on the host's
 * loop. Once it is there, button clicks sound too.
 */
using Storylamp.Engine.Audio;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>The short sounds of the game. They are fetched with the lobby or the first chapter; before that there is silence.</summary>
public sealed class SoundEffectsMediator : Mediator
{
    public const string Name = "SoundEffectsMediator";

    private const string BundleName = "sounds";
    private const string Tap = "tap";

    private Bundle? _sounds;

    public SoundEffectsMediator(IFacade facade)
        : base(Name, facade)
    {
        OnAny(LoadIfNeeded,
            OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted, LoadChapterContentsCommand.OnChapterLoadingCompleted);
    }

    public AudioClip? Find(string sound) => _sounds?.Load<AudioClip>(sound);

    public void Play(string sound)
    {
        if (Find(sound) is { } clip)
            facade.host.Sound.Effects.PlayOnce(clip);
    }

    private async Task Load()
    {
        var sounds = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle(BundleName);
        // Both notices may start a load before the first has ended, as the field is still null
        // then. The later one stops here, or a second handler would play the tap twice for one
        // click.
        if (_sounds != null)
            return;
        _sounds = sounds;
        facade.host.Buttons.onButtonClick += _ => Play(Tap);
    }

    private void LoadIfNeeded()
    {
        if (_sounds == null)
            facade.host.Loop.Start(Load);
    }
}
