using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.Ui;

/// <summary>A row of a list that can be tapped: an icon, what it is about, and what stands at its end.</summary>
public sealed class ListRow : Button
{
    public static readonly StyledProperty<Geometry?> IconProperty = AvaloniaProperty.Register<ListRow, Geometry?>(nameof(Icon));

    public static readonly StyledProperty<IBrush?> IconBrushProperty = AvaloniaProperty.Register<ListRow, IBrush?>(nameof(IconBrush));

    public static readonly StyledProperty<object?> EndProperty = AvaloniaProperty.Register<ListRow, object?>(nameof(End));

    public static readonly StyledProperty<Geometry?> EndIconProperty = AvaloniaProperty.Register<ListRow, Geometry?>(nameof(EndIcon));

    public Geometry? Icon
    {
        get => GetValue(IconProperty);
        set => SetValue(IconProperty, value);
    }

    public IBrush? IconBrush
    {
        get => GetValue(IconBrushProperty);
        set => SetValue(IconBrushProperty, value);
    }

    /// <summary>What is chosen now, or a switch.</summary>
    public object? End
    {
        get => GetValue(EndProperty);
        set => SetValue(EndProperty, value);
    }

    /// <summary>Says where a tap leads: further in, or out to the browser. Null for a row that leads nowhere.</summary>
    public Geometry? EndIcon
    {
        get => GetValue(EndIconProperty);
        set => SetValue(EndIconProperty, value);
    }

    protected override AutomationPeer OnCreateAutomationPeer() => new SpokenRow(this);

    /// <summary>Says what is chosen, too.</summary>
    private sealed class SpokenRow(ListRow row) : ButtonAutomationPeer(row)
    {
        protected override string? GetNameCore() =>
            row.End is TextBlock { Text.Length: > 0 } end ? $"{base.GetNameCore()}: {end.Text}" : base.GetNameCore();
    }
}
