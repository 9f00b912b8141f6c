using System.Runtime.InteropServices;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;

namespace Storylamp;

/// <summary>
/// Keeps the C library of Linux from holding on to the memory of pictures that have gone: the game would seem to grow
/// with each chapter.
/// </summary>
internal static class LinuxMemory
{
    private const int TrimThreshold = -1;
    private const int MapThreshold = -3;

    /// <summary>More than the window's own pictures, which come anew with each frame, and less than those of a story.</summary>
    private const int LargeBytes = 4_000_000;

    private static readonly bool IsKnown = OperatingSystem.IsLinux()
        && NativeLibrary.TryLoad("libc.so.6", out var library)
        && NativeLibrary.TryGetExport(library, "malloc_trim", out _);

    /// <summary>Large pieces go back to the system as soon as they are free.</summary>
    public static void ReturnLargePieces()
    {
        if (!IsKnown)
            return;
        SetOption(MapThreshold, LargeBytes);
        SetOption(TrimThreshold, LargeBytes);
    }

    /// <summary>Gives the free memory back whenever a lobby or a chapter has taken the place of what was shown before.</summary>
    public static void ReturnAfterLoading(IFacade facade)
    {
        if (!IsKnown)
            return;
        var observer = new NotificationObserver(facade, LobbyWindowMediator.OnLobbyLoadedEvent, LoadChapterContentsCommand.OnChapterLoadingCompleted);
        observer.onNotificationReceived += _ => facade.host.Loop.Start(async () =>
        {
            // The last picture of what was before has to be drawn over first.
            await facade.host.Loop.RealSeconds(0.5);
            await facade.host.Loop.Outside(() => Task.FromResult(Trim(0)));
        });
    }

    [DllImport("libc.so.6", EntryPoint = "mallopt")]
    private static extern int SetOption(int option, int value);

    [DllImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static extern int Trim(nuint kept);
}
