using Avalonia.Controls;
using Storylamp.Game.Lobby;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>One icon of the promotions panel, or the window whose icons the panel shows. Its owner makes one and keeps it.</summary>
public sealed class ActivePromotionDataVO
{
    /// <summary>Usually the name of the mediator that shows the icon.</summary>
    public string promotionId = "";

    /// <summary>Of icons with equal priorities, the one that began earlier stands higher.</summary>
    public DateTime startTime;

    /// <summary>The panel puts it into its column, moves it, and shows and hides it.</summary>
    public Control? icon;

    public PromoPanelLayout layout;

    /// <summary>Told each time the icons are arranged: whether this one has just come into sight.</summary>
    public Action<bool>? onShown;

    /// <summary>
    /// Tells by a window's mediator name whether the icon is shown over that window; by default over the lobby alone. An icon
    /// that is to be alone is always shown.
    /// </summary>
    public Func<string, bool> windowFilterPredicate = window => window == LobbyWindowMediator.Name;

    /// <summary>For what a reader may want at any moment, too.</summary>
    public static bool IsLobbyOrChapter(string window) => window is LobbyWindowMediator.Name or StoryMenuHidingMediator.Name;
}
