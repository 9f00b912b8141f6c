namespace Storylamp.Game.Ads;

/// <summary>Shows an advertisement as soon as the game is in the given state, if one is ready before that state ends.</summary>
public sealed class ShowInterstitialAdCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ShowInterstitialAdCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var config = (Config)notification.body!;
        if (facade.GetInterstitialAdsProxy().IsActive)
            facade.host.Loop.Start(() => ShowWhenReady(config));
    }

    private async Task ShowWhenReady(Config config)
    {
        var (loop, ads, state) = (facade.host.Loop, facade.GetInterstitialAdsProxy(), facade.GetCurrentGameStateProxy());
        await loop.Until(() => state.CheckState(config.gameState));
        await loop.Until(() => ads.IsReady || !state.CheckState(config.gameState));
        if (state.CheckState(config.gameState))
            ads.ShowInterstitial(config.source);
        else
            Ovrix.LogWarning("Cannot show interstitial ad. Current game state is not correct for it: " + state.state);
    }

    public sealed class Config
    {
        public string source = "";

        /// <summary>One of the states of <see cref="CurrentGameStateProxy"/>.</summary>
        public string gameState = "";
    }
}
