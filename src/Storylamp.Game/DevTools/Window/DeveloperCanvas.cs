using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Storylamp.Game.DevTools;

/// <summary>Lies above all that the player sees, and lets taps through where it shows nothing.</summary>
public sealed class DeveloperCanvas : Panel
{
    private const double RightOfBackButton = 200;

    public DeveloperCanvas(double topOffset)
    {
        ZIndex = 1000;
        ribbons.Margin = new Thickness(RightOfBackButton, topOffset, 0, 0);
        Children.Add(ribbons);
    }

    /// <summary>Read-outs under one another at the top edge.</summary>
    public StackPanel ribbons { get; } = new()
    {
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Top,
        IsHitTestVisible = false,
    };
}
