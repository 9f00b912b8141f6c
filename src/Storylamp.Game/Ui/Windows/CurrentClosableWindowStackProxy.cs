namespace Storylamp.Game.Ui;

/// <summary>The closable windows that are open, in the order in which they were opened. "Back" closes the top one.</summary>
public sealed class CurrentClosableWindowStackProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "CurrentClosableWindowStackProxy";
    public const string ClosableWindowStackChanged = "ClosableWindowStackChanged";

    public ExtendedStack<UIWindowMediator> WindowStack { get; } = new();

    public bool HasSomeWindow => WindowStack.Count > 0;

    /// <summary>Puts the window on top; when it is there already, nothing changes.</summary>
    public void AddWindowToStack(UIWindowMediator window)
    {
        if (IsTopStackWindow(window))
            return;
        WindowStack.Push(window);
        SendNotification(ClosableWindowStackChanged);
    }

    /// <summary>Takes the top window off, unless it cannot close now.</summary>
    public UIWindowMediator? PopAndReturnTopWindow()
    {
        if (WindowStack.Peek()?.CanCloseNow() != true)
            return null;
        var top = WindowStack.Pop();
        SendNotification(ClosableWindowStackChanged);
        return top;
    }

    public void RemoveWindowFromStack(UIWindowMediator window)
    {
        if (WindowStack.Remove(window))
            SendNotification(ClosableWindowStackChanged);
    }

    /// <summary>The window of that mediator if it is open. One that was never asked for isn't made for this.</summary>
    public UIWindowMediator? Find(string mediatorName) => WindowStack.FirstOrDefault(window => window.mediatorName == mediatorName);

    public bool ContainsWindow(UIWindowMediator window) => WindowStack.Contains(window);

    public UIWindowMediator? GetTopStackWindow() => WindowStack.Peek();

    public UIWindowMediator? GetTopStackWindowOrNull() => WindowStack.Peek();

    public bool IsTopStackWindow(UIWindowMediator window) => WindowStack.Peek() == window;
}
