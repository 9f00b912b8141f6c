using Avalonia.Controls;
using Avalonia.Layout;

namespace Storylamp.Engine.Controls;

/// <summary>A dot for each panel of a carousel, the shown one marked with the class "on". Nothing for a single panel.</summary>
public sealed class CarouselDots : StackPanel
{
    public CarouselDots()
    {
        Orientation = Orientation.Horizontal;
        HorizontalAlignment = HorizontalAlignment.Center;
    }

    /// <summary>Raised with the place of the dot that was tapped.</summary>
    public event Action<int>? Chosen;

    public void Show(int count, int chosen)
    {
        IsVisible = count > 1;
        while (Children.Count > count)
            Children.RemoveAt(count);
        while (Children.Count < count)
            Children.Add(MakeDot(Children.Count));
        for (var i = 0; i < count; i++)
            Children[i].Classes.Set("on", i == chosen);
    }

    private Button MakeDot(int place)
    {
        var dot = new Button { Classes = { "dot" }, Content = new Border { Classes = { "mark" } } };
        dot.Click += (_, _) => Chosen?.Invoke(place);
        return dot;
    }
}
