using Storylamp.Engine.Audio;
using Storylamp.Game.Content;
using Storylamp.Game.Server;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The music of an event, which is fetched when it is wanted. Who cannot fetch it has none.</summary>
/// <param name="bundleName">The bundle that holds the track.</param>
/// <param name="track">What is played, over and over.</param>
/// <param name="facade">The game.</param>
internal sealed class EventMusic(string bundleName, string track, IFacade facade)
{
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
            player.ChangeClip(track, fadeOutDuration: 0, fadeInDuration: 0, loop: true);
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
            var bundle = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle(bundleName);
            if (bundle == null)
                return null;
            using var reader = new AssetBundleReader(bundle, shouldUnloadAssets: false);
            return reader.LoadAsset<AudioClip>(track);
        }
        catch (Exception exception) when (exception is BundleNotFoundException or NetworkException or WebRequestException)
        {
            return null;
        }
    }
}
