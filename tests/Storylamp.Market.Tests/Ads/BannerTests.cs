/*
 * Checks when a chapter's banner is shown and when its proxy has to be gone. Both tests begin with
 * WithBanner, which opens a chapter, starts the simulated network and sends the command that
 * registers the proxy. One then covers the banner with a message and ends it by a purchase, and
 * the other unloads the story.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ads;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ads;

public sealed class BannerTests
{
    [AvaloniaFact]
    public void A_banner_leaves_the_top_of_the_screen_to_all_others_and_ends_with_the_first_purchase()
    {
        using var game = WithBanner();
        var banner = game.Facade.GetAdBannerProxy();

        game.Facade.GetStoryMenuHidingMediator().SetAllInactive();
        game.RunFor(0.1);
        Assert.True(banner.isShown);
        Assert.Contains("Simulated advertisement", game.Screen.Texts);

        game.Run(() => Gallery.Scenes.MessageWindows.LoadPanel(game.Facade));
        game.Facade.GetCommonMessagePanelMediator().ShowMessage("Hello", isCloseButtonActive: true, addToStack: true);
        game.Facade.SendNotification(AdBannerProxy.RefreshAdBannerVisibility);
        // Read without running the game in between, so the notification must have its effect at
        // once.
        Assert.False(banner.isShown);

        game.Facade.GetPlayerPlaythroughProgressProxy().SetBoughtSomething();
        // The command that brought the banner is sent again: for a player who has bought something
        // it must leave no proxy behind.
        game.Facade.SendNotification(InitializeAdBannerCommand.Name);
        Assert.False(game.Facade.HasProxy(AdBannerProxy.Name));
    }

    [AvaloniaFact]
    public void No_banner_outlives_its_chapter_whatever_takes_that_apart()
    {
        using var game = WithBanner();
        game.Facade.RegisterCommand(new UnloadStoryCommand(game.Facade));
        game.Facade.SendNotification(UnloadStoryCommand.UnloadStory);
        Assert.False(game.Facade.HasProxy(AdBannerProxy.Name));
    }

    private static TestGame WithBanner()
    {
        var game = OpenChapter.Start();
        var network = SimulatedPlatform.Create(game.Host).Ads;
        // The network is running and the setting overridden before the command is sent, since the
        // command is what decides about the banner. The caller owns the returned game and disposes
        // it.
        network.Start();
        game.RunFor(0.1);
        game.Facade.GetRemoteConfigControllerMediator().SetOverride("banner_enabled", "true");
        game.Facade.RegisterProxy(new BroadcastsProxy(game.Facade));
        game.Facade.RegisterCommand(new InitializeAdBannerCommand(network, game.Facade));
        game.Facade.SendNotification(InitializeAdBannerCommand.Name);
        return game;
    }
}
