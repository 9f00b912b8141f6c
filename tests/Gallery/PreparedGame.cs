using Storylamp.Game.Ads;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>
/// Gives a scene or a test all parts of the game, as the game itself makes them, but starts nothing: no server is asked, and
/// the operator's values are the given ones. What the caller has registered before stays.
/// </summary>
public static class PreparedGame
{
    private static readonly string[] Kept =
    [
        nameof(NetworkClientWrapper), ConfigServerDataProxy.Name, TimeServerProxy.Name, CurrentClosableWindowStackProxy.Name,
    ];

    public static async Task Register(IFacade facade, params (string key, string value)[] remoteConfig)
    {
        var isFirst = !facade.HasProxy(PlayerMonetaryDataProxy.Name);
        var kept = isFirst ? Kept.Where(facade.HasProxy).Select(name => facade.GetProxy(name)!).ToList() : [];
        var values = new FixedRemoteConfig(remoteConfig);
        var platform = SimulatedPlatform.Create(facade.host);
        var parts = new GameParts(facade, platform, new VelvetineNetworkConfiguration(), values);
        if (isFirst)
        {
            facade.RemoveMediatorIfExists(CommonCanvasMediator.Name);
            facade.RemoveMediatorIfExists(WindowSynchronizerMediator.Name);
            parts.RegisterFirst(SystemLanguage.English);
            parts.RegisterFoundation();
            parts.RegisterServerData();
            facade.GetTimeServerProxy().SetStartupTime(facade.host.Loop.Clock.GetUtcNow().UtcDateTime);
            kept.ForEach(facade.RegisterProxy);
        }
        else
        {
            facade.RegisterProxy(new RemoteConfigProxy(facade, values));
            facade.RemoveMediator(RemoteConfigControllerMediator.Name);
            facade.RegisterMediator(new RemoteConfigControllerMediator(facade));
        }
        facade.GetRemoteConfigControllerMediator().SetDefaults();
        await facade.GetRemoteConfigControllerMediator().InitializeAsync();
        if (!isFirst)
            return;
        parts.RegisterMediators();
        parts.RegisterCommands();
        // It would look for messages of the server.
        facade.RemoveCommand(new InitializeAdBannerCommand(platform.Ads, facade));
        parts.RegisterPlayer();
        parts.RegisterFeatures();
        kept.ForEach(facade.RegisterProxy);
    }

    /// <summary>Puts a mediator in the place of the game's own.</summary>
    public static void Replace(this IFacade facade, IMediator mediator)
    {
        facade.RemoveMediatorIfExists(mediator.mediatorName);
        facade.RegisterMediator(mediator);
    }

    private sealed class FixedRemoteConfig((string key, string value)[] values) : IRemoteConfigService
    {
        public Task<IReadOnlyDictionary<string, string>> FetchAsync() =>
            Task.FromResult<IReadOnlyDictionary<string, string>>(values.ToDictionary(pair => pair.key, pair => pair.value));
    }
}
