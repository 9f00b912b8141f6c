using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Economy;

/// <summary>Gives a game in a test everything that the player's money needs.</summary>
internal static class EconomyGame
{
    public static TestGame WithEconomy(this TestGame game, params (string key, string value)[] remoteConfig)
    {
        var facade = game.StartServerTime().Facade;
        facade.RegisterProxy(new EnvironmentProxy(facade));
        facade.RegisterProxy(new RemoteConfigProxy(facade, new FixedRemoteConfig(remoteConfig)));
        facade.RegisterMediator(new RemoteConfigControllerMediator(facade));
        facade.GetRemoteConfigControllerMediator().SetDefaults();
        game.Run(facade.GetRemoteConfigControllerMediator().InitializeAsync);
        facade.RegisterProxy(new GameStateMetadataProxy(facade));
        facade.RegisterProxy(new PlayerPlaythroughProgressProxy(facade));
        facade.RegisterMediator(new SubscriptionsMediator(facade));
        facade.RegisterProxy(new PremiumSubscriptionProxy(facade));
        facade.RegisterProxy(new CurrencyTrackingProxy(facade));
        facade.RegisterProxy(new KeysRestorationProxy(facade));
        facade.RegisterProxy(new PlayerMonetaryDataProxy(facade));
        facade.RegisterProxy(new EventTicketProxy(facade));
        facade.RegisterProxy(new BookPassesStorageProxy(facade));
        facade.RegisterProxy(new CouponStorageProxy(facade));
        facade.RegisterProxy(new DiscountsProxy(facade));
        facade.RegisterProxy(new NeverendingSaleProxy(facade));
        facade.RegisterCommand(new LaunchKeysRestorationProcessCommand(facade));
        facade.RegisterCommand(new CheckIfKeysRestoredCommand(facade));
        return game;
    }

    private sealed class FixedRemoteConfig((string key, string value)[] values) : IRemoteConfigService
    {
        public Task<IReadOnlyDictionary<string, string>> FetchAsync() =>
            Task.FromResult<IReadOnlyDictionary<string, string>>(values.ToDictionary(pair => pair.key, pair => pair.value));
    }
}
