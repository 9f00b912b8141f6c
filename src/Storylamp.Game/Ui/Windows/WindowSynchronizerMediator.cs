namespace Storylamp.Game.Ui;

/// <summary>Lets a window refuse "back" and repeated requests while one of its own animations runs.</summary>
public sealed class WindowSynchronizerMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "SynchronizerMediator";

    private readonly Dictionary<UIWindowMediator, bool> _locks = [];

    /// <summary>Makes the window known, unlocked; nothing changes when it is known already.</summary>
    public void Add(UIWindowMediator window) => _locks.TryAdd(window, false);

    public void AddAndLock(UIWindowMediator window) => _locks[window] = true;

    public void LockUIWindowMediator(UIWindowMediator window) => SetLock(window, true);

    public void UnLockUIWindowMediator(UIWindowMediator window) => SetLock(window, false);

    public bool IsLockedUIWindowMediator(UIWindowMediator window) => _locks.GetValueOrDefault(window);

    private void SetLock(UIWindowMediator window, bool isLocked)
    {
        if (_locks.ContainsKey(window))
            _locks[window] = isLocked;
    }
}
