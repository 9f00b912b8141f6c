/*
 * Plays one simulated rewarded video to a chosen end and compares the reports that reach the
 * host's events, in their order. The three cases share one script and differ in the button tapped
 * on the ad. Each expected list ends with a second onAdLoaded, because the script loads the next
 * video afterwards.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Ads;

public sealed class AdReportsTests
{
    [AvaloniaTheory]
    [InlineData("finish", "onAdLoaded onAdOpened onAdRewarded onAdClosed onAdLoaded")]
    [InlineData("skip", "onAdLoaded onAdOpened onAdClosed onAdLoaded")]
    [InlineData("fail", "onAdLoaded onAdOpened onAdShowFailed onAdLoaded")]
    public void The_publisher_learns_what_became_of_a_video(string end, string reports)
    {
        using var game = new TestGame();
        game.Screen.Update();
        var platform = SimulatedPlatform.Create(game.Host);
        var module = new QeltAdMediation(platform.Ads, platform.Session);
        module.StartModule();
        // Starting twice must not double the reports: the expected lists hold a single entry for
        // each thing that happened.
        module.StartModule();
        var video = platform.Ads.CreateRewardedVideo();
        video.Load();
        game.RunFor(0.5);
        video.Show("GiftBox");
        game.RunFor(end == "finish" ? 9 : 1);
        game.Screen.Tap("simulated_ad/" + end);
        game.RunFor(0.1);
        video.Load();
        game.RunFor(0.5);
        var events = game.Host.Events.Recent;
        Assert.Equal(reports, string.Join(' ', events.Select(report => report.name)));
        Assert.All(events, report => Assert.Equal("simulated", report.parameters["adNetwork"]));
        // One report names the placement, and just when the video was finished; after a skip or a
        // failure none does.
        Assert.Equal(end == "finish" ? ["GiftBox"] : [], events.Where(report => report.parameters.ContainsKey("placement"))
            .Select(report => report.parameters["placement"]));
    }
}
