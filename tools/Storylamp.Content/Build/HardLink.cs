using System.Runtime.InteropServices;

namespace Storylamp.Content.Build;

/// <summary>A second name for a file, which takes no space of its own.</summary>
internal static class HardLink
{
    /// <returns>Whether the file has it; it can't on another disk, or where the disk knows no such names.</returns>
    public static bool TryCreate(string path, string existing) => OperatingSystem.IsWindows()
        ? CreateOnWindows(path, existing, 0)
        : CreateOnUnix(existing, path) == 0;

    [DllImport("libc", EntryPoint = "link")]
    private static extern int CreateOnUnix(
        [MarshalAs(UnmanagedType.LPUTF8Str)] string existing, [MarshalAs(UnmanagedType.LPUTF8Str)] string path);

    [DllImport("kernel32", EntryPoint = "CreateHardLinkW", CharSet = CharSet.Unicode)]
    private static extern bool CreateOnWindows(string path, string existing, nint security);
}
