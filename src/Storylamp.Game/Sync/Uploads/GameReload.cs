using Storylamp.Game.Lobby;
using Storylamp.Game.Server;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>
/// Takes the running game down while other progress takes the place of the player's, so that nothing of the old one is
/// written over it later.
/// </summary>
internal sealed class GameReload(IFacade facade)
{
    /// <summary>Whether the game is loading and waits for the synchronisation; nothing needs to be taken down then.</summary>
    public bool IsGameWaiting { get; set; }

    /// <summary>The book of which the player has a chapter open.</summary>
    public string? OpenBook =>
        facade.GetCurrentGameStateProxy().IsChapter() ? facade.FindCurrentChapterManifestProxy()?.manifest.GetFullId() : null;

    /// <summary>Whether the player is in a chapter of a book that is not among these, and need not be disturbed for them.</summary>
    public bool IsReadingOtherThan(IEnumerable<string> books) => OpenBook is { } open && !books.Contains(open);

    /// <summary>Does the work and starts the game again, whatever came of it.</summary>
    /// <param name="work">Tells whether there is other progress now.</param>
    /// <param name="explanation">What is told to a player whose page has gone without their doing.</param>
    /// <param name="setback">What is told to a player whose choice did not reach the server.</param>
    public async Task<bool> Around(Func<Task<bool>> work, Explanation? explanation = null, Explanation? setback = null)
    {
        var game = facade.GetCurrentGameStateProxy();
        await facade.host.Loop.Until(() => IsGameWaiting || !game.CheckState(CurrentGameStateProxy.Loading));
        if (IsGameWaiting)
            return await work();
        facade.SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        facade.GetCustomMessageWindowMediator().ForceHideWindow();
        facade.GetCommonMessagePanelMediator().ForceHidePanel();
        facade.SendNotification(game.IsChapter() ? UnloadStoryCommand.UnloadStory : UnloadLobbyCommand.UnloadLobby);
        // Over a chapter there may be offers, too: they belong to the old progress.
        while (facade.GetCurrentClosableWindowStackProxy().PopAndReturnTopWindow() is { } window)
            window.Abandon();
        var isDone = false;
        try
        {
            isDone = await facade.GetNetworkClientWrapper().Patience.LimitWhile(work);
            if (isDone && explanation != null)
                ExplainWhenBack(explanation);
            return isDone;
        }
        catch (Exception exception) when (setback != null && NetworkException.IsNoAnswer(exception))
        {
            ExplainWhenBack(setback);
            throw;
        }
        finally
        {
            // Otherwise it is still to be settled which progress goes on, before the player does.
            if (!isDone)
                facade.GetSynchronizeGameProgressProxy().MarkProgressAsNotSynchronized();
            await facade.host.Loop.NextFrame();
            facade.SendNotification(ApplicationEvents.Startup);
        }
    }

    /// <summary>The message lies over whatever comes, so that no tap is for what the player has not seen yet.</summary>
    private void ExplainWhenBack(Explanation explanation)
    {
        var curtain = new NotificationObserver(facade, SplashLoadingWindowMediator.HideSplashEvent);
        curtain.onNotificationReceived += _ => facade.host.Loop.Start(async () =>
        {
            curtain.Dispose();
            await facade.host.Loop.NextFrame();
            var panel = facade.GetCommonMessagePanelMediator();
            if (!explanation.CanBeMissed || !panel.panel.IsVisible)
                panel.ShowClosableLocalizedMessageWithTitle("#warning", explanation.Key);
        });
    }

    /// <summary>Why the game has started again.</summary>
    /// <param name="Key">The text.</param>
    /// <param name="CanBeMissed">Whether it is left out where the player is told something else, such as that they are signed out.</param>
    public sealed record Explanation(string Key, bool CanBeMissed);
}
