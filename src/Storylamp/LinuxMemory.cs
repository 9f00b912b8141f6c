using System.Runtime.InteropServices;

namespace Storylamp;

/// <summary>Keeps the C library of Linux from holding on to the memory of pictures that have gone.</summary>
internal static class LinuxMemory
{
    private const int TrimThreshold = -1;
    private const int MapThreshold = -3;
    private const int HeapCount = -8;

    /// <summary>More than the window's own pictures, which come anew with each frame, and less than those of a story.</summary>
    private const int LargeBytes = 4_000_000;

    private static readonly bool IsKnown = OperatingSystem.IsLinux()
        && NativeLibrary.TryLoad("libc.so.6", out var library)
        && NativeLibrary.TryGetExport(library, "malloc_trim", out _);

    /// <summary>Large pieces go back to the system as soon as they are free, and threads share what is left over.</summary>
    public static void Spare()
    {
        if (!IsKnown)
            return;
        SetOption(MapThreshold, LargeBytes);
        SetOption(TrimThreshold, LargeBytes);
        SetOption(HeapCount, 2);
    }

    /// <summary>Gives back all that is free at the moment.</summary>
    public static void ReturnFreePieces()
    {
        if (IsKnown)
            Trim(0);
    }

    [DllImport("libc.so.6", EntryPoint = "mallopt")]
    private static extern int SetOption(int option, int value);

    [DllImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static extern int Trim(nuint kept);
}
