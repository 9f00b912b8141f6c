using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Story;

/// <summary>What stories need as long as the game runs. All that one chapter needs comes with the chapter.</summary>
public static class StoryParts
{
    public static IEnumerable<IProxy> MakeProxies(IFacade facade) =>
    [
        new PlayerOverallDataProxy(facade),
        new PremiumContentSaveDataProxy(facade),
    ];

    /// <summary>The features to which a story tells what the player does.</summary>
    public static IEnumerable<IProxy> MakeListeners(IFacade facade) =>
    [
        new PiggyBankProxy(facade),
        new ProgressOfferProxy(facade),
        new SaleBookPriceProxy(facade),
        new GoldenPassProxy(facade),
        new HalloweenProxy(facade),
        new SoftStartProxy(facade),
        new ExclusiveCollectionEventProxy(facade),
        new NovelFestivalProxy(facade),
        new InterstitialAdsProxy(facade),
        new RecommendedBooksProxy(facade),
    ];

    public static IEnumerable<ICommand> MakeCommands(IFacade facade) =>
    [
        new TryPlayingBookCommand(facade),
        new UnlockAndPlayChapterCommand(facade),
        new LoadChapterContentsCommand(facade),
        new UnloadStoryCommand(facade),
        new OnErrorLoadingBookCommand(facade),
        new ReloadCurrentChapterCommand(facade),
        new ResetBookCommand(facade),
        new ResetChapterCommand(facade),
    ];
}
