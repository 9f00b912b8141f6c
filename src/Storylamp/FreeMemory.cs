using System.Runtime;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;

namespace Storylamp;

/// <summary>Gives the memory of what has gone back to the system: the game would seem to grow with each chapter.</summary>
internal static class FreeMemory
{
    /// <summary>Twice what a start takes.</summary>
    private const long StartBytes = 128_000_000;

    /// <summary>Lets the start go on without pauses: most of what it makes stays, and would be looked through in vain.</summary>
    public static void WaitForStart()
    {
        try
        {
            GC.TryStartNoGCRegion(StartBytes);
        }
        catch (ArgumentOutOfRangeException)
        {
            // The program may not have as much.
        }
    }

    public static void ReturnAfterUse(IFacade facade)
    {
        var loop = facade.host.Loop;
        // Everything stands still while the chapter's remains are collected; the splash lies over it.
        On(() => loop.Frames(2), Collect, UnloadStoryCommand.UnloadStory);
        // The last picture of what was before has to be drawn over first.
        On(() => loop.RealSeconds(0.5), EndStart,
            LobbyWindowMediator.OnLobbyLoadedEvent, LoadChapterContentsCommand.OnChapterLoadingCompleted);

        void On(Func<Task> wait, Action giveBack, params string[] moments) =>
            new NotificationObserver(facade, moments).onNotificationReceived += _ => loop.Start(async () =>
            {
                await wait();
                await loop.Outside(() =>
                {
                    giveBack();
                    return Task.CompletedTask;
                });
            });
    }

    private static void EndStart()
    {
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
            Collect();
        else
            LinuxMemory.ReturnFreePieces();
    }

    private static void Collect()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        LinuxMemory.ReturnFreePieces();
    }
}
