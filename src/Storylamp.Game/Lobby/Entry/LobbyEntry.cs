/*
 * Brings the loaded lobby on screen in a fixed order: top menu, lobby window, navigation bar, then
 * a book preview that was left pending, and last the announcements, the language hint and a
 * synchronization request. Between these, Show gives single entry steps their turn through the
 * steps proxy. An opened preview leaves out the sale window and the announcement that goes with
 * it.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.Lobby;

/// <summary>Shows the loaded lobby to the player.</summary>
internal sealed class LobbyEntry(IFacade facade)
{
    public const string AnalyticsLobbyLoaded = "AnalyticsLobbyLoaded";

    private const string LanguageHintKey = "language_hint";

    public void Show()
    {
        var steps = facade.GetLobbyEntryStepsProxy();
        // The same step at both ends lets just that one run. Each Run makes a fresh entry, so a
        // step that takes this one does not keep the later steps from theirs.
        steps.Run(LobbyEntryStep.Sale3xButton, LobbyEntryStep.Sale3xButton);
        var topMenu = facade.GetTopMenuPanelMediator();
        topMenu.SetPanelActive(true, withTween: false);
        topMenu.SetKeysActive(true);
        topMenu.SetTicketsActive(true);
        facade.GetLobbyWindowMediator().Show();
        facade.FindNavigationBarMediator()?.Show();
        // Must be known before the Sale3xWindow step, which would otherwise come on top of the
        // preview.
        var isPreviewOpen = TryOpenPendingPreview();
        steps.Run(LobbyEntryStep.NovelFestival, LobbyEntryStep.NovelFestival);
        if (!isPreviewOpen)
        {
            steps.Run(LobbyEntryStep.Sale3xWindow, LobbyEntryStep.Sale3xWindow);
            facade.Announce(LobbyShownAfterLaunchOrChapterCommand.Name);
        }
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        facade.Announce(AnalyticsLobbyLoaded);
        facade.Announce(LobbyWindowMediator.OnLobbyLoadedEvent);
        // Stands before the synchronization request so that the seen flag is already set when that
        // goes out.
        HintAtLanguages();
        facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.NotImportant());
    }

    /// <summary>
    /// True only when a preview was asked for. The pending request is removed before the manifest
    /// is checked, so a book without a manifest is dropped and not tried again at the next entry.
    /// </summary>
    private bool TryOpenPendingPreview()
    {
        if (facade.FindPendingBookPreviewProxy() is not { } pending)
            return false;
        var manifest = facade.GetBooksListProxy().GetManifestForBook(pending.fullBookId);
        facade.RemoveProxy(PendingBookPreviewProxy.Name);
        if (manifest == null)
            return false;
        facade.SendNotification(OpenBookPreviewCommand.Name, manifest, OpenBookPreviewCommand.TypeNoAnimation);
        return true;
    }

    /// <summary>
    /// Tells once that the game also speaks the player's language. The device remembers it too, since progress from another one
    /// may not know of it.
    /// </summary>
    private void HintAtLanguages()
    {
        var player = facade.GetPlayerPlaythroughProgressProxy();
        // Either memory is enough to keep quiet: the flag in the progress or the key on the
        // device.
        if (player.playerData.hasSeenLanguageWindow || facade.host.Preferences.Has(LanguageHintKey) || !facade.GetLocalizationProxy().IsCurrentLanguagePreferredToChange())
            return;
        facade.GetCommonMessagePanelMediator().ShowMessageWithTitleFromKey("#change_language_available_message", true, "#warning", null);
        player.SetSeenLanguageWindow();
        facade.host.Preferences.Set(LanguageHintKey, 1);
    }
}
