using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Of the windows that fill the screen over the lobby, only the top one is drawn; the lobby itself when there is none.</summary>
public sealed class FullScreenLobbyWindowsStackMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "FullScreenLobbyWindowsStackMediator";

    private readonly ExtendedStack<UIWindowMediator> _fullScreenWindowsStack = new();
    private readonly LobbyWindowMediator _lobbyWindow = facade.GetLobbyWindowMediator();

    public override IReadOnlyList<string> ListNotificationInterests() =>
        [UIWindowMediator.OnFullScreenUIWindowShown, UIWindowMediator.OnFullScreenUIWindowHidden];

    public bool HasAnyWindowsOpened() => _fullScreenWindowsStack.Count > 0;

    public override void HandleNotification(INotification notification)
    {
        if (notification.body is not UIWindowMediator window)
            return;
        if (notification.name == UIWindowMediator.OnFullScreenUIWindowShown)
            Push(window);
        else if (_fullScreenWindowsStack.Remove(window))
            _fullScreenWindowsStack.Peek()?.SetWindowActive(true);
        if (HasAnyWindowsOpened())
            _lobbyWindow.Hide();
        else
            _lobbyWindow.Show();
    }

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
        _fullScreenWindowsStack.Peek()?.SetWindowActive(false);
        _fullScreenWindowsStack.Push(window);
    }
}
