/*
 * Takes the player from a chapter to the lobby: it marks the story as unloading, shows the splash,
 * uploads the state, then unloads the story and starts the lobby. The work runs as a task on the
 * host's loop, so the game goes on during the upload, and Leave must check afterwards that its
 * chapter is still the current one. StoryEndedProxy carries the mark that keeps a second call from
 * doing the same work again.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Books;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Story;

/// <summary>Leaves the chapter for the lobby. The body tells whether it was played to its end.</summary>
public sealed class EndChapterCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string UnloadStoryAndGoToLobby = "UnloadStoryAndGoToLobby";

    public override string executeOnNotification => UnloadStoryAndGoToLobby;

    public override void Execute(INotification notification)
    {
        var hasPlayedToTheEnd = (bool)notification.body!;
        facade.host.Loop.Start(() => Leave(hasPlayedToTheEnd));
    }

    private async Task Leave(bool hasPlayedToTheEnd)
    {
        facade.host.Crash.Log(nameof(EndChapterCommand));
        facade.GetLobbySourceProxy().currentSource = LobbySourceProxy.Source.Book;
        // Comes before the first await, so a second request that arrives during the upload meets
        // the mark and throws.
        MarkAsUnloading();
        facade.GetNetworkClientWrapper().Patience.Limit();
        facade.RemoveProxyIfExists(AdBannerProxy.Name);
        var chapter = facade.GetCurrentChapterManifestProxy();
        var bookId = chapter.manifest.GetFullId();
        // A finished chapter needs no saved place. It is deleted before the synchronization, so
        // the state that is sent no longer has it.
        if (hasPlayedToTheEnd)
            BookProgressUtility.DeleteStoryStateFor(facade, bookId);
        SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important(bookId));
        await Upload();
        // The upload may have let other code unload or replace the chapter. The proxies are
        // compared as well as looked up by name, because a newly opened chapter would have one of
        // the same name; going on would then unload the wrong story.
        if (!facade.HasProxy(CurrentChapterManifestProxy.Name) || facade.GetCurrentChapterManifestProxy() != chapter)
        {
            Ovrix.LogWarning("Current state is chapter yet it's unloaded; probably synchronization error");
            return;
        }
        SendNotification(UnloadStoryCommand.UnloadStory);
        facade.GetLoadingProgressTrackerProxy().Reset();
        SendNotification(ApplicationEvents.InitializeAndLoadLobby);
        if (hasPlayedToTheEnd)
            facade.GetPiggyBankProxy().AddRewardFor(PiggyBankProxy.RewardType.ChapterFinished);
    }

    private void MarkAsUnloading()
    {
        // The proxy is already there when the chapter was played to its end, and is registered
        // here when the player leaves midway. Its presence alone is therefore no error; only
        // storyIsUnloading tells of an earlier call.
        if (!facade.HasProxy(StoryEndedProxy.Name))
            facade.RegisterProxy(new StoryEndedProxy(facade));
        var ended = facade.GetStoryEndedProxy();
        if (ended.storyIsUnloading)
            throw new IllegalStateException($"Cannot execute command {nameof(EndChapterCommand)} because it was already executed");
        ended.SetStoryUnloading(true);
    }

    /// <summary>The server may be out of reach; the player leaves all the same, and the next upload brings it.</summary>
    private async Task Upload()
    {
        try
        {
            await facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync();
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
        }
    }
}
