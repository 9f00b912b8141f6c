using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Of the windows that fill the screen over the lobby, only the top one is drawn; the lobby itself when there is none.</summary>
public sealed class FullScreenLobbyWindowsStackMediator : Mediator
{
    public const string Name = "FullScreenLobbyWindowsStackMediator";

    private readonly ExtendedStack<UIWindowMediator> _fullScreenWindowsStack = new();
    private readonly LobbyWindowMediator _lobbyWindow;

    public FullScreenLobbyWindowsStackMediator(IFacade facade)
        : base(Name, facade)
    {
        _lobbyWindow = facade.GetLobbyWindowMediator();
        On<UIWindowMediator>(UIWindowMediator.OnFullScreenUIWindowShown, OnShown);
        On<UIWindowMediator>(UIWindowMediator.OnFullScreenUIWindowHidden, OnHidden);
    }

    public bool HasAnyWindowsOpened() => _fullScreenWindowsStack.Count > 0;

    public override void OnRemove()
    {
        foreach (var window in _fullScreenWindowsStack)
            window.SetWindowActive(false);
        _fullScreenWindowsStack.Clear();
    }

    private void Push(UIWindowMediator window)
    {
        if (_fullScreenWindowsStack.Contains(window))
            return;
        // One that slides in is told of when it has arrived; by then the player may have opened another one.
        var opened = facade.GetCurrentClosableWindowStackProxy().WindowStack.Stack;
        var later = _fullScreenWindowsStack.Stack.FindIndex(other => opened.Contains(window) && opened.IndexOf(other) > opened.IndexOf(window));
        if (later >= 0)
        {
            _fullScreenWindowsStack.Stack.Insert(later, window);
            window.SetWindowActive(false);
            return;
        }
        _fullScreenWindowsStack.Peek()?.SetWindowActive(false);
        _fullScreenWindowsStack.Push(window);
    }

    private void OnShown(UIWindowMediator window)
    {
        Push(window);
        RefreshLobby();
    }

    private void OnHidden(UIWindowMediator window)
    {
        if (_fullScreenWindowsStack.Remove(window))
            _fullScreenWindowsStack.Peek()?.SetWindowActive(true);
        RefreshLobby();
    }

    private void RefreshLobby()
    {
        if (HasAnyWindowsOpened())
            _lobbyWindow.Hide();
        else
            _lobbyWindow.Show();
    }
}
