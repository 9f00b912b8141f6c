/*
 * Tells of a new novel with fixed texts, not the festival's config, so it opens even when no
 * festival is loaded. Its button leads to a reload of the lobby.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Says that a novel has come out, and loads the lobby anew to have it there.</summary>
public sealed class UINovelReleasedWindowMediator : ClosableWindowMediator<UINovelReleasedWindow>
{
    public const string Name = "UINovelReleasedWindowMediator";

    public UINovelReleasedWindowMediator(UINovelReleasedWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.MainButton.Click += (_, _) =>
        {
            // Takes the window off the stack and hides it directly, without Close, before the
            // reload is asked for.
            facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
            window.IsVisible = false;
            SendNotification(ClearBundlesCacheAndReloadLobbyCommand.ClearBundlesCacheAndReloadLobby);
        };
    }

    public override void Show(Action? onShown = null)
    {
        window.ShowTexts("#festival_released_title", "#festival_released", facade);
        base.Show(onShown);
    }
}
