using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Lets a column of icons follow the window in front. While it is locked, as during a loading screen, it only remembers for
/// which window it is to be arranged afterwards.
/// </summary>
[DontGenerateFacadeExtension]
public sealed class ActivePromotionsPanelMediator : Mediator
{
    public const string BaseName = "ActivePromotionsPanelMediator";

    /// <summary>Sent with an <see cref="ActivePromotionDataVO"/>, as often as one likes.</summary>
    public const string ShowActivePromotionIcon = "ShowActivePromotionIcon";

    /// <summary>Sent with the promotion's id.</summary>
    public const string HideActivePromotionIcon = "HideActivePromotionIcon";

    /// <summary>Sent by a window that comes to the front, with the name of its mediator.</summary>
    public const string SetActivePromotionIconsLayout = "SetActivePromotionIconsLayout";

    /// <summary>Sent with an <see cref="ActivePromotionDataVO"/>, whose id names the window or icon to show alone until <see cref="ResetLockStatus"/>.</summary>
    public const string ShowLockedSequence = "ShowLockedSequence";

    /// <summary>Sent with whether to arrange the icons again even if it is for the same window.</summary>
    public const string ResetLockStatus = "ResetLockStatus";

    /// <summary>Sent with whether icons are to be seen, and of the type "True" if at once.</summary>
    public const string SetVisibility = "SetVisibility";

    /// <summary>Stands for no window.</summary>
    private const string WindowNone = "-none-";

    private string? _lastRequestedWindow;
    private bool _isLocked = true;

    public ActivePromotionsPanelMediator(ActivePromotionsPanel panel, IFacade facade)
        : base(NameOf(panel.layoutType), facade)
    {
        Panel = panel;
        On<ActivePromotionDataVO>(ShowActivePromotionIcon, panel.AddIcon);
        On<string>(HideActivePromotionIcon, panel.RemoveIcon);
        On<string>(SetActivePromotionIconsLayout, window =>
        {
            if (TrySetWindow(window))
                panel.PutOnTop();
        });
        On(SplashLoadingWindowMediator.HideSplashEvent, () =>
        {
            Reset(isForced: true);
            // The lobby is a new one, which was put over all that outlives it.
            panel.PutOnTop();
        });
        On<double>(LobbyWindowMediator.Scrolled, panel.FollowLobby);
        On(CurrentClosableWindowStackProxy.ClosableWindowStackChanged, FollowWindowStack);
        On<ActivePromotionDataVO>(ShowLockedSequence, ShowLocked);
        On<bool>(ResetLockStatus, Reset);
        On(SetVisibility, notification =>
            SetVisible((bool)notification.body!, bool.TryParse(notification.type, out var isImmediate) && isImmediate));
    }

    public ActivePromotionsPanel Panel { get; }

    public static string NameOf(PromoPanelLayout layout) => BaseName + layout;

    /// <summary>Arranges the icons for a window, now or later.</summary>
    /// <returns>Whether they are arranged for it.</returns>
    private bool TrySetWindow(string window)
    {
        if (_isLocked)
            _lastRequestedWindow = window;
        else
            Panel.SetWindow(window);
        return Panel.CurrentWindow == window;
    }

    private void FollowWindowStack()
    {
        if (facade.FindCurrentChapterManifestProxy() != null)
            return;
        var window = facade.GetCurrentClosableWindowStackProxy().GetTopStackWindowOrNull()?.mediatorName ?? LobbyWindowMediator.Name;
        if (ActivePromotionsPanel.IsArrangedFor(window))
            TrySetWindow(window);
    }

    private void ShowLocked(ActivePromotionDataVO alone)
    {
        // An icon that was alone already gives way, and is no window to come back to.
        if (!_isLocked)
            _lastRequestedWindow = Panel.CurrentWindow;
        _isLocked = true;
        // A window, such as a loading screen, covers the stage at once; no icon may still slide over it.
        if (alone.promotionId.Length > 0)
            Panel.SetWindow(alone.promotionId, isImmediate: alone.icon == null, onShown: () => alone.onShown?.Invoke(true));
    }

    private void Reset(bool isForced)
    {
        // Whoever locked it may say twice that this is over.
        if (!_isLocked)
            return;
        _isLocked = false;
        if (isForced || _lastRequestedWindow != Panel.CurrentWindow)
            Panel.SetWindow(_lastRequestedWindow);
        _lastRequestedWindow = WindowNone;
    }

    private void SetVisible(bool isVisible, bool isImmediate)
    {
        var window = isVisible ? Panel.CurrentWindow : WindowNone;
        if (!_isLocked)
        {
            Panel.SetWindow(window, isImmediate);
            return;
        }
        _lastRequestedWindow = window;
        Panel.PutOnTop();
    }
}
