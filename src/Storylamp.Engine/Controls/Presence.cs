using Avalonia;
using Avalonia.VisualTree;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Tells when a visual begins and ceases to be shown: it is on a stage, and neither it nor anything around it is hidden.
/// </summary>
public sealed class Presence
{
    private readonly Visual _visual;
    private readonly Action _onShown;
    private readonly Action _onHidden;
    private readonly List<Visual> _chain = [];

    private Presence(Visual visual, Action onShown, Action onHidden)
    {
        _visual = visual;
        _onShown = onShown;
        _onHidden = onHidden;
        visual.AttachedToVisualTree += (_, _) => Follow();
        visual.DetachedFromVisualTree += (_, _) => Unfollow();
        if (visual.IsAttachedToVisualTree())
            Follow();
    }

    public bool IsShown { get; private set; }

    /// <summary>Calls back from now on; at once when the visual is shown already.</summary>
    public static Presence Watch(Visual visual, Action onShown, Action onHidden) => new(visual, onShown, onHidden);

    private void Follow()
    {
        _chain.AddRange(_visual.GetSelfAndVisualAncestors());
        foreach (var link in _chain)
            link.PropertyChanged += OnPropertyChanged;
        Refresh();
    }

    private void Unfollow()
    {
        foreach (var link in _chain)
            link.PropertyChanged -= OnPropertyChanged;
        _chain.Clear();
        Refresh();
    }

    private void OnPropertyChanged(object? sender, AvaloniaPropertyChangedEventArgs change)
    {
        if (change.Property == Visual.IsVisibleProperty)
            Refresh();
    }

    private void Refresh()
    {
        var isShown = _chain.Count > 0 && _chain.TrueForAll(link => link.IsVisible);
        if (isShown == IsShown)
            return;
        IsShown = isShown;
        (isShown ? _onShown : _onHidden)();
    }
}
