using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the windows of the festival have in common.</summary>
internal static class FestivalWindows
{
    public static string OrDefault(this string key, string fallback) => key.Length > 0 ? key : fallback;

    /// <summary>Closes a window whose time is up, and opens the one that fits now.</summary>
    /// <returns>Whether there is nothing to count down any more.</returns>
    public static bool CloseWhenOver(this UIWindowMediator window, TimeSpan timeLeft, IFacade facade)
    {
        if (!facade.GetCurrentClosableWindowStackProxy().ContainsWindow(window))
            return true;
        if (facade.GetNovelFestivalProxy().IsFestivalActive() && timeLeft > TimeSpan.Zero)
            return false;
        // When the festival is over, this opens none.
        window.Close(() => facade.SendNotification(OpenNovelFestivalInfoCommand.Name));
        return true;
    }
}
