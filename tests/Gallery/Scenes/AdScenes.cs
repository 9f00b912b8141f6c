using Storylamp.Game.Core;
using Storylamp.Game.Platform;

namespace Storylamp.Gallery.Scenes;

public static class AdScenes
{
    public static async Task Video(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        var video = SimulatedPlatform.Create(facade.host).Ads.CreateRewardedVideo();
        video.Load();
        await facade.host.Loop.Until(() => video.IsReady);
        video.Show("");
    }
}
