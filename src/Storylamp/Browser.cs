using System.ComponentModel;
using System.Diagnostics;
using Avalonia.Platform.Storage;
using Storylamp.Game.Core;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp;

/// <summary>Shows pages in the player's browser; where there is none, the player is told the address.</summary>
internal sealed class Browser(ILauncher launcher, IFacade facade)
{
    // A browser may run until the player closes it; one that cannot start says so at once.
    private static readonly TimeSpan TimeToFail = TimeSpan.FromSeconds(5);

    public async Task Open(Uri page)
    {
        var isOpen = OperatingSystem.IsLinux() ? await OpenOnLinux(page) : await launcher.LaunchUriAsync(page);
        if (!isOpen)
            facade.GetCustomMessageWindowMediator().ShowMessage(
                "#page_no_browser".ToLocalized(facade) + "\n\n" + page.AbsoluteUri,
                "#button_ok".ToLocalized(facade), header: "#page_no_browser_title".ToLocalized(facade));
    }

    /// <summary>The launcher reports success on Linux even when there is no browser.</summary>
    private static async Task<bool> OpenOnLinux(Uri page)
    {
        try
        {
            using var opener = Process.Start("xdg-open", [page.AbsoluteUri]);
            await Task.WhenAny(opener.WaitForExitAsync(), Task.Delay(TimeToFail));
            return !opener.HasExited || opener.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
