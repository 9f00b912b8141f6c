/*
 * Keeps the three tab buttons, the lobby and the two tab windows in step. A click or a closed
 * window leads to OnTabChanged, which runs through the tabs, showing the chosen one and hiding or
 * closing the others, then lifts the bar and redraws the badges. The books tab stands for the
 * lobby window itself, while the other two are looked up by mediator name in the closable window
 * stack. The current tab and the counts per tab are the state that these steps share.
 */
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Switches between the books, the rewards and the settings. A tab whose window is closed gives way to the books.</summary>
public sealed class NavigationBarMediator : UIWindowMediator
{
    public const string Name = "NavigationBarMediator";

    private static readonly NavigationTab[] Tabs = [NavigationTab.Books, NavigationTab.Settings, NavigationTab.Rewards];

    private readonly NavigationBar _window;
    private readonly Dictionary<NavigationTab, int> _counts = [];
    /// <summary>
    /// Null before the first tab is chosen and while a switch is under way.
    /// </summary>
    private NavigationTab? _currentState;

    public NavigationBarMediator(NavigationBar window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.SetBottomOffset(facade.GetCommonCanvasMediator().bottomOffset);
        foreach (var tab in Tabs)
            window.TabButton(tab).Click += (_, _) => OnTabClicked(tab);
        On(CurrentClosableWindowStackProxy.ClosableWindowStackChanged, LeaveClosedTab);
    }

    public override void OnRemove() => _window.Destroy();

    public double GetHeight() => _window.BarHeight;

    public void Show()
    {
        _window.IsVisible = true;
        OnTabChanged(NavigationTab.Books);
    }

    public override void Close(Action? onComplete = null)
    {
        _window.IsVisible = false;
        onComplete?.Invoke();
    }

    public void OnTabChanged(NavigationTab tab)
    {
        if (tab == _currentState)
            return;
        // Closing the old window can change the window stack and so call LeaveClosedTab. With no
        // current tab that method does nothing, and cannot start a second switch inside this one.
        _currentState = null;
        foreach (var other in Tabs)
            SetActive(other, other == tab);
        _currentState = tab;
        PutOnTop();
        RefreshBadges();
    }

    /// <summary>Draws the bar over all windows.</summary>
    public void PutOnTop() => _window.PutOnTop();

    /// <summary>Says how much waits for the player behind a tab. Its badge flashes until the player goes there.</summary>
    public void SetBadge(NavigationTab tab, int count)
    {
        // The count is kept, since each change of tab redraws the badges from it.
        _counts[tab] = count;
        RefreshBadges();
    }

    /// <summary>
    /// The button may have checked itself by the time this runs, so a refused click has to set all
    /// three back to the current tab. A click is refused when the top window is neither the
    /// settings nor the rewards window.
    /// </summary>
    private void OnTabClicked(NavigationTab tab)
    {
        // A page that was asked for a moment ago is on its way over the bar, and stays in front.
        if (facade.GetCurrentClosableWindowStackProxy().GetTopStackWindow() is { } page && !Tabs.Any(own => WindowOf(own) == page.mediatorName))
            Array.ForEach(Tabs, other => _window.TabButton(other).IsChecked = other == _currentState);
        else
            OnTabChanged(tab);
    }

    private void SetActive(NavigationTab tab, bool isActive)
    {
        _window.TabButton(tab).IsChecked = isActive;
        if (tab == NavigationTab.Books)
        {
            if (isActive)
                facade.GetLobbyWindowMediator().Show();
            else
                facade.GetLobbyWindowMediator().Hide();
            return;
        }
        if (isActive)
            (facade.GetMediator(WindowOf(tab)) as IOpenableWindow)?.Show();
        else
            FindOpenWindow(tab)?.Close();
    }

    private static string WindowOf(NavigationTab tab) =>
        tab == NavigationTab.Settings ? SettingsWindowMediator.Name : UIAchievementsWindowMediator.Name;

    /// <summary>
    /// Null when the window is not on the stack, even if its mediator is still registered.
    /// </summary>
    private UIWindowMediator? FindOpenWindow(NavigationTab tab) => facade.GetCurrentClosableWindowStackProxy().Find(WindowOf(tab));

    private void RefreshBadges()
    {
        foreach (var (tab, count) in _counts)
        {
            // With 3 waiting behind the rewards, the badge flashes while the player is at the
            // books and stays still once the rewards tab is current.
            _window.Badge(tab)?.ShowCount(count, isFlashing: tab != _currentState);
            var label = $"#lobby_tab_{tab}".ToLowerInvariant().ToLocalized(facade);
            _window.TabButton(tab).SetSpokenName(label, count > 0 ? "New".ToAmount(facade, count) : "");
        }
    }

    private void LeaveClosedTab()
    {
        // The books are left out because the lobby is not looked up on the stack; without that
        // test they would count as closed.
        if (_currentState is { } tab && tab != NavigationTab.Books && FindOpenWindow(tab) == null)
            OnTabChanged(NavigationTab.Books);
    }
}
