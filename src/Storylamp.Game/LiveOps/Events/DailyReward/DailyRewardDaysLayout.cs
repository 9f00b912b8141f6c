using Avalonia.Controls;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The strip of rewards, which stands so that a given one is in the middle, as far as the strip reaches.</summary>
public sealed class DailyRewardDaysLayout : Panel
{
    private const double ElementWidth = 240;
    private const double ElementSpacing = 20;
    private const double Offset = 60;

    private readonly StackPanel _strip = new() { Orientation = Avalonia.Layout.Orientation.Horizontal, Spacing = ElementSpacing };

    public DailyRewardDaysLayout()
    {
        ClipToBounds = true;
        Children.Add(new Canvas { Children = { _strip } });
        foreach (var _ in DailyRewardProxy.DailyRewards)
            _strip.Children.Add(new DailyAwardElement());
    }

    public IEnumerable<DailyAwardElement> elements => _strip.Children.OfType<DailyAwardElement>();

    public void SetToElement(int index) => Pose.Of(_strip).X = Width / 2 + GetXForElement(index);

    /// <summary>Where the strip begins, from the middle of what is seen.</summary>
    private double GetXForElement(int index)
    {
        const double step = ElementWidth + ElementSpacing;
        var last = Width / 2 - (_strip.Children.Count - 1) * step - ElementWidth - Offset;
        return Math.Clamp(-index * step - ElementWidth / 2, last, Offset - Width / 2);
    }
}
