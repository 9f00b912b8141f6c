using Avalonia;
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>The pages that lie over the settings. What a page covers is not drawn.</summary>
internal sealed class EmbeddedWindowStack(SettingsWindow window, IFacade facade)
{
    private readonly ExtendedStack<EmbeddedWindow> _stack = new();
    private bool _windowIsShowingNow;

    /// <summary>Raised when the pages have come or gone, and the order of the windows must follow.</summary>
    public event Action? Changed;

    public int Count => _stack.Count;

    private CurrentClosableWindowStackProxy closableWindows => facade.GetCurrentClosableWindowStackProxy();

    private Control top => _stack.Peek()?.page ?? window.SettingsPanel;

    /// <summary>Slides a page in. Nothing happens while another one is on its way, or when it is there already.</summary>
    public void Add(CommonClosableWindow page, bool instantly = false)
    {
        if (_windowIsShowingNow || top == page)
            return;
        var covered = top;
        var embedded = new EmbeddedWindow(page, () => CloseTop(withAnimation: true), facade);
        _stack.Push(embedded);
        closableWindows.AddWindowToStack(embedded);
        window.SetBackButtonActive(true);
        ((Control)page.Parent!).PutOnTop();
        page.Opacity = 1;
        _windowIsShowingNow = true;
        if (instantly)
        {
            page.SlideInWithoutAnimation();
            OnShown();
        }
        else
        {
            page.SlideIn(OnShown, new Vector(-1, 0));
        }
        Changed?.Invoke();

        void OnShown()
        {
            _windowIsShowingNow = false;
            covered.Opacity = 0;
        }
    }

    /// <summary>Slides the top page out, if there is one.</summary>
    public void CloseTop(bool withAnimation)
    {
        var closed = _stack.Pop();
        _windowIsShowingNow = false;
        top.Opacity = 1;
        window.SetBackButtonActive(Count > 0);
        if (closed == null)
            return;
        closableWindows.RemoveWindowFromStack(closed);
        closed.page.SlideOut(() => Changed?.Invoke(), new Vector(1, 0), withAnimation);
    }

    public void Clear()
    {
        while (Count > 0)
            CloseTop(withAnimation: false);
    }
}
