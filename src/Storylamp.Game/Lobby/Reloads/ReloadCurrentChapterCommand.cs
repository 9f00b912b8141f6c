/*
 * Unloads the running story and then asks to play the same book again. Execute starts Reload on
 * the host's loop, and Reload sends each step as a notification with a frame between them, so the
 * steps keep their order but never share a frame.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Loads the chapter once more. With the body true, everything is downloaded again.</summary>
public sealed class ReloadCurrentChapterCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ReloadCurrentChapterCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        // A body that is null or not a bool counts as false and keeps the cache.
        var clearCache = notification.body as bool? ?? false;
        facade.host.Loop.Start(() => Reload(clearCache));
    }

    private async Task Reload(bool clearCache)
    {
        var loop = facade.host.Loop;
        // Read before the unload is sent, so the id cannot depend on what unloading leaves behind.
        var bookId = FindBook();
        SendNotification(UnloadStoryCommand.UnloadStory);
        await loop.NextFrame();
        facade.GetCustomMessageWindowMediator().ForceHideWindow();
        await loop.NextFrame();
        if (clearCache)
        {
            SendNotification(ClearBundlesCacheCommand.ClearBundlesCache);
            await loop.NextFrame();
        }
        SendNotification(
            TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = bookId, cancelInterstitialShowing = true });
    }

    private string FindBook()
    {
        // The chapter being played wins over the previewed one; with neither manifest the last
        // played id from the progress is used.
        var chapter = facade.FindCurrentChapterManifestProxy()?.manifest ?? facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest;
        return chapter?.GetFullId() ?? facade.GetPlayerPlaythroughProgressProxy().GetLastPlayedBookId();
    }
}
