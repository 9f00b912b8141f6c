/*
 * Fetches one track from its bundle and loops it in the shared music player. Play returns before
 * the track is there; Stop withdraws the wish, which is checked again after the loading, so a late
 * clip stays silent. A missing bundle or a failed request gives null and no music.
 */
using Storylamp.Engine.Audio;
using Storylamp.Game.Content;
using Storylamp.Game.Server;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The music of the first evening. Who cannot fetch it has a quiet evening.</summary>
internal sealed class SoftStartMusic(IFacade facade)
{
    private const string Track = "first_evening";
    private const string BundleName = "music/" + Track;

    /// <summary>
    /// True from Play until Stop. It also keeps Stop from silencing other music when Play was not
    /// called.
    /// </summary>
    private bool _isWanted;

    public void Play()
    {
        _isWanted = true;
        facade.host.Loop.Start(async () =>
        {
            if (await FindClip() is not { } clip || !_isWanted)
                return;
            var player = facade.GetMusicPlayerMediator().player;
            player.Clear();
            player.AddAudioClip(clip);
            player.ChangeClip(Track, fadeOutDuration: 0, fadeInDuration: 0, loop: true);
        });
    }

    public void Stop()
    {
        if (!_isWanted)
            return;
        _isWanted = false;
        facade.GetMusicPlayerMediator().player.StopAndClear(fadeOut: true);
    }

    private async Task<AudioClip?> FindClip()
    {
        try
        {
            var bundle = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle(BundleName);
            if (bundle == null)
                return null;
            // The clip outlives the reader, which is disposed on return, so its assets must not be
            // unloaded with it.
            using var reader = new AssetBundleReader(bundle, shouldUnloadAssets: false);
            return reader.LoadAsset<AudioClip>(Track);
        }
        catch (Exception exception) when (exception is BundleNotFoundException or NetworkException or WebRequestException)
        {
            return null;
        }
    }
}
