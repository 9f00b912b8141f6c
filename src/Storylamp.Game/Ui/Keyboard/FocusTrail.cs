using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Storylamp.Game.Ui;

/// <summary>Remembers what had the focus on the pages that are covered now, so that it returns with them.</summary>
internal sealed class FocusTrail
{
    private readonly List<(Control Page, FocusPlace Focus)> _covered = [];

    public void Leave(Control page, FocusPlace focus)
    {
        _covered.RemoveAll(entry => !entry.Page.IsAttachedToVisualTree());
        _covered.Add((page, focus));
    }

    /// <summary>Whether the page was covered, and what had the focus then. Whatever came after it is forgotten.</summary>
    public bool TryReturn(Control page, out FocusPlace focus)
    {
        var index = _covered.FindLastIndex(entry => entry.Page == page);
        focus = index < 0 ? default : _covered[index].Focus;
        if (index >= 0)
            _covered.RemoveRange(index, _covered.Count - index);
        return index >= 0;
    }
}
