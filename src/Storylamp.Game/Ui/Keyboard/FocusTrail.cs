using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Storylamp.Game.Ui;

/// <summary>Remembers what had the focus on the pages that are covered now, so that it returns with them.</summary>
internal sealed class FocusTrail
{
    private readonly List<(Control Page, Control? Focused, NavigationMethod Method)> _covered = [];

    public void Leave(Control page, Control? focused, NavigationMethod method)
    {
        _covered.RemoveAll(entry => !entry.Page.IsAttachedToVisualTree());
        _covered.Add((page, focused, method));
    }

    /// <summary>What had the focus when the page was covered, if it was. Whatever came after it is forgotten.</summary>
    public (Control? Focused, NavigationMethod Method) Return(Control page)
    {
        var index = _covered.FindLastIndex(entry => entry.Page == page);
        if (index < 0)
            return default;
        var (_, focused, method) = _covered[index];
        _covered.RemoveRange(index, _covered.Count - index);
        return (focused, method);
    }
}
