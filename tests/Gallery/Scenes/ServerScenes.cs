using Storylamp.Game.Core;
using Storylamp.Game.Server;

namespace Storylamp.Gallery.Scenes;

public static class ServerScenes
{
    public static Task ForcedUpdate(IFacade facade) => new ForceGameUpdateBroadcastHandler(facade)
        .HandleBroadcastAsync(new BackendDtoClientSideBroadcast { payload = """{ "newVersion": "2.0.0" }""" });
}
